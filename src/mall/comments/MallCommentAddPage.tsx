/*
 * Shows one form for each article still to be commented on and sends them with a single button.
 * MallCommentAddPageState loads the forms and does the sending; the page follows it as an observer
 * and closes itself once the submission has succeeded. The button is there only when the forms are
 * ready, and it is disabled while pictures are uploading.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Button } from '#/ui/form/Button.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { BuildCommentItemForm } from './BuildCommentItemForm.tsx'
import { MallCommentAddPageState } from './MallCommentAddPageState.ts'

/** The buyer of an order says what they think of its goods. */
export const MallCommentAddPage = observer(function MallCommentAddPage({
  args,
}: {
  args: ArgumentsOf<'/mallCommentAddPage'>
}) {
  // Without an id the state gets 0, for which it reports the missing order and fetches nothing.
  const state = usePageState((closed) => new MallCommentAddPageState(args.id ?? 0, closed))
  const close = useClose()
  const { forms, isUploading } = state

  async function submit() {
    // On false the page stays open with the forms whose comments have not been accepted, so the
    // user can send again.
    if (!(await state.submitOrderComments())) return
    showToast('评价成功')
    close()
  }

  return (
    <PageFrame
      topBar={<BuildAppBar title="评价" />}
      bottomBar={
        forms.status === 'ready' && (
          <BottomBar className="">
            <Button size="wide" disabled={isUploading} onClick={submit}>
              发布
            </Button>
          </BottomBar>
        )
      }
    >
      <DataListView
        controller={forms}
        loadingCentred
        emptyText="暂无待评价商品"
        contentBuilder={(unsent) => (
          <div className="h-full overflow-y-auto py-2">
            {unsent.map((form) => (
              <BuildCommentItemForm key={form.item.id} form={form} />
            ))}
          </div>
        )}
      />
    </PageFrame>
  )
})
