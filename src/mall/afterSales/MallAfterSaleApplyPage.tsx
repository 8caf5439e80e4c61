/*
 * Hosts the application for a refund. The page state loads the order and builds an
 * `AfterSaleForm`; `DataListView` shows that load and, once there is a form, hands it to
 * `AfterSaleFields`. The bottom bar exists only with a form, and its submit button passes that
 * form to `submit`, which leaves for the list of returns on success.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Button } from '#/ui/form/Button.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { AfterSaleFields } from './AfterSaleFields.tsx'
import type { AfterSaleForm } from './AfterSaleForm.ts'
import { MallAfterSaleApplyPageState } from './MallAfterSaleApplyPageState.ts'

/** The user asks for the money of an article of an order back. */
export const MallAfterSaleApplyPage = observer(function MallAfterSaleApplyPage({
  args,
}: {
  args: ArgumentsOf<'/mallAfterSaleApplyPage'>
}) {
  const replace = useReplace()
  const state = usePageState((closed) => new MallAfterSaleApplyPageState(args, closed))
  // Reading the value here, in the observer, makes the bottom bar appear when the form has loaded.
  const { value: form } = state.form

  // The form reads the picture URLs at the moment of submission, so the button stays disabled
  // while pictures are uploading.
  async function submit(filledIn: AfterSaleForm) {
    // false covers a missing way or reason as well as a request that didn't succeed. The page
    // stays, with the form as filled in.
    if (!(await filledIn.submitAfterSaleApply())) return
    showToast('申请成功')
    // The list takes the place of this page, so going back doesn't lead to a form that has already
    // been sent.
    replace('/mallAfterSaleListPage')
  }

  return (
    <PageFrame
      topBar={<BuildAppBar title="申请售后" />}
      bottomBar={
        form && (
          <BottomBar className="gap-3">
            <Button size="wide" look="outlined" onClick={() => pushNamedRoute('/kefuChatPage')}>
              联系客服
            </Button>
            <Button size="wide" disabled={form.pictures.areUploading} onClick={() => submit(form)}>
              提交
            </Button>
          </BottomBar>
        )
      }
    >
      <DataListView
        controller={state.form}
        loadingCentred
        emptyText="订单中没有该商品"
        contentBuilder={(form) => <AfterSaleFields form={form} />}
      />
    </PageFrame>
  )
})
