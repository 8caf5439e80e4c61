/*
 * Shows the form on which a user picks a kind of problem, describes it, adds screenshots and sends
 * it all. The page holds no data of its own: the tiles, the text box and the uploads all work on
 * one FeedbackState, whose canSubmit enables the button at the bottom. As an observer, the page
 * renders again when that state changes.
 */
import { observer } from 'mobx-react-lite'
import { PictureUploads } from '#/actions/upload/PictureUploads.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { ChoiceTiles } from '#/ui/form/ChoiceTiles.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { FeedbackState, feedbackTypes } from './FeedbackState.ts'
import { FeedbackTextBox } from './FeedbackTextBox.tsx'

export const FeedbackPage = observer(function FeedbackPage() {
  const state = usePageState((closed) => new FeedbackState(closed))
  const close = useClose()

  async function submit() {
    // Anything but an accepted submission ends here with the page still open, so the type, text
    // and pictures are there for another try.
    if (!(await state.submitFeedback())) return
    showToast('反馈成功，感谢您的意见')
    close()
  }

  return (
    <PageFrame
      topBar={<BuildAppBar title="期待您的反馈" />}
      bottomButton={<BottomSafeButton label="提交反馈" enabled={state.canSubmit} onTap={submit} />}
    >
      <div className="h-full overflow-y-auto p-4">
        <SectionTitle title="问题反馈" hint="请选择问题类型，方便快速定位" />
        <ChoiceTiles
          label="问题类型"
          options={feedbackTypes}
          chosen={state.type}
          onChoose={(type) => {
            // Assigning the observable field is enough to move the selection, because the render
            // reads state.type.
            state.type = type
          }}
        />
        <FeedbackTextBox
          text={state.text}
          onChange={(text) => {
            state.text = text
          }}
        />
        <SectionTitle title="上传截图" hint="上传截图，方便快速解决问题，最多4张" />
        <PictureUploads pictures={state.pictures} limit={4} label="上传截图" />
      </div>
    </PageFrame>
  )
})

function SectionTitle({ title, hint }: { title: string; hint: string }) {
  return (
    <header className="mb-3">
      <h2 className="font-semibold text-lg">{title}</h2>
      <p className="mt-1 text-[13px] text-muted">{hint}</p>
    </header>
  )
}
