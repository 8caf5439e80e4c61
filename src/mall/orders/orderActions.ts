/*
 * Holds the table of what a user can do with an order and picks the entries that fit a given one.
 * Each entry pairs a test on the order with what its button runs. Some open another page, while
 * those built by `change` ask, send a request and report the result. Their return value tells the
 * caller whether the order has changed.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { isGroupOrder, type MallOrder, mallOrderStatus } from '#/services/mall/MallOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import type { ButtonLook } from '#/ui/form/Button.tsx'
import { showToast } from '#/ui/showToast.tsx'

/** Something that the user can do with an order, such as pay or confirm its receipt. */
interface OrderAction {
  label: string
  look: ButtonLook
  /**
   * Called apart from its entry, so it must depend on nothing but the order.
   */
  fits: (order: MallOrder) => boolean
  /** Returns true when it has changed the order. */
  run: (order: MallOrder) => unknown
  /** It deletes the order. */
  removes?: true
}

/** In the order in which their buttons stand. */
const actions: OrderAction[] = [
  { label: '拼团详情', look: 'filled', fits: isGroupOrder, run: openGroup },
  {
    label: '确认收货',
    look: 'filled',
    fits: ({ status }) => status === mallOrderStatus.sent,
    run: change(tradeOrderService.receiveTradeOrder, '确定确认收货吗？', '已确认收货', '操作失败'),
  },
  {
    label: '查看物流',
    look: 'grey',
    // Either detail is enough, so an order with a carrier but no number still gets the button.
    fits: ({ logisticsName, logisticsNo }) => logisticsName !== '' || logisticsNo !== '',
    run: ({ id }) => void pushNamedRoute('/mallExpressLogPage', { id }),
  },
  {
    label: '取消订单',
    look: 'grey',
    fits: ({ status }) => status === mallOrderStatus.unpaid,
    run: change(tradeOrderService.cancelTradeOrder, '确定取消订单吗？', '订单已取消', '取消失败'),
  },
  { label: '去支付', look: 'filled', fits: ({ status }) => status === mallOrderStatus.unpaid, run: pay },
  {
    label: '去评价',
    look: 'filled',
    fits: ({ status, commentStatus }) => status === mallOrderStatus.received && !commentStatus,
    run: ({ id }) => void pushNamedRoute('/mallCommentAddPage', { id }),
  },
  {
    label: '删除订单',
    look: 'warning',
    fits: ({ status }) => status === mallOrderStatus.cancelled,
    run: change(tradeOrderService.deleteTradeOrder, '确定删除订单吗？', '订单已删除', '删除失败'),
    removes: true,
  },
]

/**
 * Filtering keeps the order of the table. An unpaid order that isn't a group order and has no
 * carrier details gets cancel first, then pay.
 */
export function mallOrderButtons(order: MallOrder): OrderAction[] {
  return actions.filter(({ fits }) => fits(order))
}

/** Makes an action that asks the user to confirm it, sends the request and shows the result. */
function change(request: (id: number) => Promise<unknown>, question: string, done: string, failed: string) {
  // Only the id reaches the request, which is called without its service and so must not rely on
  // `this`.
  return async ({ id }: MallOrder) => {
    // False both when the user declines and when the request fails, so a caller acts on true
    // alone. The toast comes after the request and never announces a change that failed.
    if (!(await showTipConfirmDialog(question, { title: '提示', spends: true }))) return false
    if (!(await askServer(() => request(id), { beforeReason: failed }))) return false
    showToast(done)
    return true
  }
}

/**
 * Opens the cashier only for a positive payment id, and tells it whether this is a group order.
 */
function pay(order: MallOrder) {
  const { payOrderId } = order
  if (payOrderId > 0)
    void pushNamedRoute('/mallCashierPage', { payOrderId, isCombination: isGroupOrder(order) })
}

/**
 * The group's own record comes first, and the activity is used only without one. With neither id
 * there is no page to open, so a toast asks the user to try later.
 */
function openGroup({ combinationRecordId: id, combinationActivityId: activityId }: MallOrder) {
  if (id > 0) void pushNamedRoute('/mallGrouponDetailPage', { id })
  else if (activityId > 0) void pushNamedRoute('/mallGrouponDetailPage', { activityId })
  else showToast('拼团信息尚未生成，请稍后再试')
}
