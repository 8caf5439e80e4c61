import { handleOrderRedPacketAction } from '#/account/orders/handleOrderRedPacketAction.tsx'
import { RebateOrderItemListState } from '#/account/orders/RebateOrderItemListState.ts'
import { refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

/** The reward of an outside order shows as taken once it is, and only then. */
simulate('orderRewards', async (play) => {
  const orders = Array.from({ length: 14 }, (_, index) => ({
    orderId: `${index}`,
    platform: 'tb',
    fee: '1',
    bind: 0,
  }))
  await play.begin({
    '/tk/order/list': ({ query: { page } }) => ({ list: orders.slice(page * 10, page * 10 + 10), total: 14 }),
    '/taokemember/user-task-hb-record/hasRecord': () => play.chance(0.2),
    '/tk/order/open/hb'({ query }) {
      const order = orders[query.orderId]
      if (!order || order.bind === 1) return refuse('奖励已领取')
      order.bind = 1
      return { hb: '1' }
    },
  })
  play.world = {
    'another phone takes a reward': () => {
      const order = play.pick(orders.slice(0, 5))
      if (order.bind === 1) return false
      order.bind = 1
    },
  }
  const list = new RebateOrderItemListState({ platform: 'tb', level: 0 })
  play.open('/orderList')
  list.start()
  const taps = {
    'takes a reward'() {
      const order = play.pick(list.orders.items.filter(({ bind }) => bind === 0).slice(0, 3))
      if (!order) return false
      play.say(`  of ${order.orderId}`)
      return handleOrderRedPacketAction(order, true, list)
    },
    'loads more': () => void list.orders.loadMore(),
    'pulls down': () => void list.orders.refreshFromTop(),
  }
  await play.act(25, taps)
  await play.settle()
  // One that was taken without a reply may still be offered: the next try has to show it.
  const findWrong = () =>
    list.orders.items.find(({ orderId, bind }) => orders[Number(orderId)]?.bind !== bind)
  const tryAgain = () => {
    const order = findWrong()
    return order ? handleOrderRedPacketAction(order, true, list) : false
  }
  await play.act(8, { 'tries again': tryAgain }, { answer: (question) => !question.includes('红包') })
  await play.pass(5000)
  play.check(!findWrong(), 'shows a reward in another state than the server has', findWrong())
})
