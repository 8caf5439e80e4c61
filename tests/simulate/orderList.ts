import { MallOrderDetailState } from '#/mall/orders/detail/MallOrderDetailState.ts'
import { mallOrderButtons } from '#/mall/orders/orderActions.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type MallOrder, mallOrderStatus } from '#/services/mall/MallOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { phone } from './kit/phone.ts'
import { type Asked, refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

const { unpaid, unsent, sent, received, cancelled } = mallOrderStatus
const successes = ['订单已取消', '订单已删除', '已确认收货']

/** Orders that are cancelled, received and deleted show as the server has them, in the list and on their pages. */
simulate('orderList', async (play) => {
  const orders = Array.from({ length: 14 }, (_, id) => ({
    id: id + 1,
    status: play.pick<number>([unpaid, sent, cancelled]),
  }))
  let newest = orders.length
  const changes: Asked[] = []
  const change = (from: number, to?: number) => (asked: Asked) => {
    const order = orders.find(({ id }) => id === asked.query.id)
    if (!order || order.status !== from) return refuse('订单状态已变化')
    if (to === undefined) orders.splice(orders.indexOf(order), 1)
    else order.status = to
    changes.push(asked)
    return true
  }
  const wanted = (status?: number) =>
    orders.filter((order) => status === undefined || order.status === status)
  await play.begin({
    '/trade/order/page'({ query: { pageNo, status } }) {
      const all = wanted(status)
      return { total: all.length, list: all.slice(pageNo * 10 - 10, pageNo * 10) }
    },
    '/trade/order/get-detail': ({ query }) => orders.find(({ id }) => id === query.id) ?? null,
    '/trade/order/cancel': change(unpaid, cancelled),
    '/trade/order/receive': change(sent, received),
    '/trade/order/delete': change(cancelled),
  })
  const moveOn = (from: number, to?: number) => () => {
    const order = play.pick(orders.filter(({ status }) => status === from))
    if (!order) return false
    play.say(`  order ${order.id}`)
    if (to === undefined) orders.splice(orders.indexOf(order), 1)
    else order.status = to
  }
  const world = {
    'an order runs out': moveOn(unpaid, cancelled),
    'another phone pays': moveOn(unpaid, unsent),
    'a parcel is sent': moveOn(unsent, sent),
    'another phone has received': moveOn(sent, received),
    'another phone deletes': moveOn(cancelled),
    'another phone orders': () => void orders.unshift({ id: ++newest, status: unpaid }),
  }
  if (play.chance(0.5)) play.world = world
  const closed = play.open('/mallOrderListPage')
  const lists = [undefined, unpaid].map((status) => {
    const list = new PagedListController<MallOrder>(
      (page) => tradeOrderService.fetchTradeOrderPage(page, 10, { status }),
      { keyOf: ({ id }) => id },
    )
    mallOrderNotifier.onChange(closed, (isCertain) => void list.reloadAfter(isCertain))
    void list.refresh()
    return { status, list }
  })
  const listPage = play.page
  const press = (order: MallOrder | null | undefined) => {
    const buttons = order ? mallOrderButtons(order).filter(({ label }) => /取消|删除|收货/.test(label)) : []
    const button = play.pick(buttons)
    if (!order || !button) return false
    play.say(`  ${button.label} ${order.id}`)
    const { page } = play
    return Promise.resolve(button.run(order)).then((isDone) => {
      if (isDone && button.removes && page !== listPage) navigatorContext.close(page)
    })
  }
  const inList = {
    'presses a button': () => press(play.pick(play.pick(lists).list.items)),
    'loads more': () => void play.pick(lists).list.loadMore(),
  }
  for (let visit = 0; visit < 4 && !play.problem; visit++) {
    await play.act(6, inList)
    const order = play.pick(lists[0]?.list.items ?? [])
    if (!order || navigatorContext.top !== listPage) continue
    const left = play.open('/mallOrderDetailPage')
    const detail = new MallOrderDetailState(order.id, play.page, left)
    detail.start()
    await play.act(5, { 'presses a button': () => press(detail.order.value) })
    navigatorContext.close(play.page)
    play.page = listPage
  }
  await play.settle()
  const told = phone.toasts.filter((text) => successes.includes(text)).length
  play.check(told <= changes.length, 'success without a change')
  // A list that could not load after a change without a reply may show what was before, as after changes by others.
  if (!play.isAlone || changes.some(({ isAnswered }) => !isAnswered)) mallOrderNotifier.notify()
  for (const { list } of lists) if (list.failure) void list.retry()
  await play.pass(5000)
  for (const { status, list } of lists) {
    const shown = list.items.map((order) => `${order.id}: ${order.status}`).join()
    const kept = wanted(status).slice(0, list.items.length || 1)
    const real = kept.map((order) => `${order.id}: ${order.status}`).join()
    play.check(shown === real, 'shows other orders than the server has', [shown, real])
  }
})
