/*
 * Offers two ways to one result: a photo through the camera frame, or a picture from the gallery
 * when the camera can't be opened. IdCardPageState tells which of the two to show, and either way
 * the page closes with the picture. Until the camera has answered, only the black page and its bar
 * are visible.
 */
import { observer } from 'mobx-react-lite'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { IdCardCamera } from './IdCardCamera.tsx'
import { IdCardPageState } from './IdCardPageState.ts'

/** Takes a picture of an identity card and closes with it. */
export const IdCardPage = observer(function IdCardPage() {
  const close = useClose()
  // The state gets the signal for the page's closing, on which it stops the camera's tracks.
  const state = usePageState((closed) => new IdCardPageState(closed))

  function saveIdCardPicture(picture: Blob) {
    // A Blob has no name, so it is wrapped in a File with the time in its name.
    close(new File([picture], `image${Date.now()}.png`, { type: picture.type }))
  }

  async function choosePicture() {
    const picture = await pickImageFromSource('gallery')
    // Without a picture the page stays open, and the user can choose again.
    if (picture) close(picture)
  }

  return (
    <PageFrame backgroundColor="#000000" statusBarIconBrightness="light">
      {state.camera && <IdCardCamera camera={state.camera} onCapture={saveIdCardPicture} />}
      {state.isMissing && (
        <div className="grid h-full content-center gap-5 px-4 text-center text-base text-white">
          相机无法打开
          <AppButton label="从相册选择" icon="image" onTap={choosePicture} />
        </div>
      )}
      <div className="absolute inset-x-0 top-0">
        <BuildAppBar color="white" />
      </div>
    </PageFrame>
  )
})
