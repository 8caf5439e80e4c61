/*
 * Shows the third step, the face check, as a button with two tips below it. A tap hands the start
 * of the check to ensureLoggedIn as a function, and the outcome comes back as faceDone of the
 * shared state, which sets the step's mark, the colour of the picture and the caption.
 */
import { observer } from 'mobx-react-lite'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { ShopIdentityVerifyState } from './ShopIdentityVerifyState.ts'
import { Step } from './Step.tsx'

export const FaceStep = observer(function FaceStep({ state }: { state: ShopIdentityVerifyState }) {
  const { faceDone } = state
  const title = (
    <>
      3.
      <AssetPicture name="share/shield" width={18} />
      人脸核验
    </>
  )
  // The button stays active when the check is done, so a tap can start it again.
  return (
    <Step title={title} isDone={faceDone}>
      <button
        type="button"
        className="mx-auto flex flex-col items-center gap-2 p-2 active:opacity-60"
        onClick={() => void ensureLoggedIn(() => state.startFaceCheck())}
      >
        <AssetPicture
          name="assets/svg/face.svg"
          width={72}
          colour={faceDone ? 'var(--success)' : 'var(--muted)'}
        />
        {faceDone ? '已核验' : '点击识别'}
      </button>
      <p className="mt-2 text-muted text-xs leading-5">
        1.将眼镜摘下，卸妆后再进行人脸核验
        <br />
        2.移动到光线充足的地方进行人脸核验
      </p>
    </Step>
  )
})
