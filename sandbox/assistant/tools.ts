/*
 * Makes the assistant's answers out of what the asking account holds. Each tool receives the whole
 * request, picks the records it needs and returns a sentence, in most cases with a card whose
 * `cardType` tells what its fields mean. Long lists are cut from the front, so the order in which
 * the account keeps its records decides what is shown. One tool writes its card into the text
 * itself, as a JSON block.
 */
import { earningsOf } from '../accounts/earnings.ts'
import { mealStatus } from '../accounts/freeMeals.ts'
import { balanceOf } from '../accounts/ledgers.ts'
import { runOf } from '../accounts/signIns.ts'
import { shopReply } from '../areas/activities/baodan.ts'
import { orderPlatforms } from '../data/account/orders.ts'
import { mealShopsAround } from '../data/activities/freeMeals.ts'
import { outsideActivities } from '../data/activities/outsideActivities.ts'
import { skuOf } from '../data/mall/spus.ts'
import { dayOf, timeText } from '../times.ts'
import type { Answered, Asked } from './Asked.ts'

type Tool = (asked: Asked) => Answered

/** What each kind of card is made from, by the name of the kind. Amounts of the mall are in fen. */
export const tools = {
  coupon({ account: { coupons } }) {
    const having = (wanted: number) => coupons.filter(({ status }) => status === wanted).length
    // Counted over all coupons, while the card carries ten at most. Status 1 is unused, 2 used and
    // 3 expired.
    const counts = { unusedCount: having(1), usedCount: having(2), expiredCount: having(3) }
    return {
      content: `您现在有 ${counts.unusedCount} 张优惠券可用，下单时会自动抵扣。`,
      toolData: { cardType: 'coupon', data: coupons.slice(0, 10), ...counts },
    }
  },

  signin({ account: { signIns } }) {
    // `totalDay` changes its meaning here: from `runOf` it is the length of the run and goes out
    // as `continuousDay`, while the card's own `totalDay` counts all sign-ins. The points of today
    // are read from the first record, so the newest must stand first.
    const { hasSigned, totalDay } = runOf(signIns.map(({ createTime }) => createTime))
    return {
      content: hasSigned ? '今天已经签到过啦，明天再来！' : '今天还没有签到，现在去就能领积分。',
      toolData: {
        cardType: 'signin',
        signedToday: hasSigned,
        continuousDay: totalDay,
        totalDay: signIns.length,
        point: hasSigned ? signIns[0]?.point : 0,
      },
    }
  },

  task({ account: { tasksDone } }) {
    // Only what was done on the current day counts, so every task is open again the next day.
    const today = tasksDone.filter(({ createTime }) => dayOf(createTime) === dayOf(Date.now()))
    const data = [5, 10, 10, 15, 20].map((point, index) => {
      // A task's id is its place in the list plus one, so moving an entry changes which records
      // belong to it. Status 0 is open, 1 done and 2 claimed: the third task, done and claimed
      // today, becomes id 3, 10 points, status 2.
      const done = today.find(({ id }) => id === index + 1)
      return { id: index + 1, point, status: done ? (done.isClaimed ? 2 : 1) : 0 }
    })
    return { content: '今天的任务都在这里，做完记得领积分：', toolData: { cardType: 'task', data } }
  },

  account({ account }) {
    // `balanceOf` needs no more than a list of money, so the totals come from filtered lists.
    // Expenses are negative records; the minus sign makes their total positive.
    const { money } = account
    return {
      content: '这是您的钱包：',
      toolData: {
        cardType: 'account',
        balance: balanceOf(account),
        freezePrice: 0,
        totalRecharge: balanceOf({ money: money.filter(({ recharge }) => recharge) }),
        totalExpense: -balanceOf({ money: money.filter(({ price }) => price < 0) }),
      },
    }
  },

  brokerageAccount({ account }) {
    const { available: brokeragePrice, frozen: frozenPrice } = earningsOf(account)
    // Shares its `cardType` with the wallet's card; only the fields tell the two apart.
    const card = { cardType: 'account', brokeragePrice, frozenPrice, inviteCode: account.inviteCode }
    return { content: '这是您的佣金账户：', toolData: card }
  },

  taoke_order({ account: { orders } }) {
    // The level is checked before the cut, so orders of other levels don't use up the ten places.
    // The fee leaves in yuan: 350 becomes 3.5.
    const data = orders
      .filter(({ level }) => level === 0)
      .slice(0, 10)
      .map(({ platform, fee, orderId, title }) => ({
        orderId,
        title,
        fee: fee / 100,
        platformName: orderPlatforms.find((shop) => shop.platform === platform)?.title,
      }))
    return { content: '最近的返利订单帮您整理好了：', toolData: { cardType: 'taoke_order', data } }
  },

  order({ account: { mall } }) {
    const data = mall.orders
      .slice(0, 10)
      .map(({ id, no, status, payPrice }) => ({ id, no, status, payPrice }))
    // Counts all orders, not just the ten on the card.
    const total = mall.orders.length
    return { content: `您在自营商城一共有 ${total} 笔订单。`, toolData: { cardType: 'order', total, data } }
  },

  ride: () => ({
    content: '这些打车活动今天都能用：',
    toolData: {
      cardType: 'ride',
      data: outsideActivities['/app/didi/enabled-list'].map(({ activityId, outImageLink }) => ({
        activityId,
        bgImage: outImageLink,
      })),
    },
  }),

  // Without a position the search starts from Beijing, at the same coordinates as in the list of
  // cities.
  baodan({ account, context, longitude = 116.4, latitude = 39.9 }) {
    const data = mealShopsAround(longitude, latitude)
      .slice(0, 8)
      .map((shop) => shopReply(context, shop, account))
    return {
      content:
        data.length > 0 ? '附近的霸王餐还有名额，先报名再下单：' : '附近暂时没有霸王餐，晚点再来看看吧。',
      toolData: { cardType: 'baodan', data },
    }
  },

  baodan_record({ account: { freeMeals } }) {
    // `mealStatus` is the index into this list, so the order of the names must match its numbers.
    const states = ['待下单', '已下单', '已取消', '已完成']
    const data = freeMeals.map((signup) => ({
      poiName: signup.poiName,
      statusName: states[mealStatus(signup)],
      maxCommission: (signup.userMaxCommission ?? 0) / 100,
      applyTime: timeText(signup.applyTime),
      expireTime: timeText(signup.expireTime),
    }))
    return { content: '您报名过的霸王餐：', toolData: { cardType: 'baodan_record', data } }
  },

  cart({ account: { mall } }) {
    const data = mall.cart.map(({ skuId, count }) => {
      // A sku that can't be found leaves a row with its count only, instead of failing the whole
      // card.
      const { spu, sku } = skuOf(skuId) ?? {}
      const properties = sku?.properties.map(({ valueName }) => valueName).join(' ')
      return { spuId: spu?.id, name: spu?.name, picUrl: spu?.picUrl, count, price: sku?.price, properties }
    })
    return { content: '购物车里的商品帮您看过了，这些下单有返现：', toolData: { cardType: 'cart', data } }
  },

  aftersale({ account: { mall } }) {
    const data = mall.afterSales.map(({ id, orderItemId, way, refundPrice, applyReason, steps }) => {
      // A return knows only the id of the order item, so the items of all orders are searched. If
      // none fits, sku 0 is looked up and the name may stay undefined.
      const item = mall.orders.flatMap(({ items }) => items).find((one) => one.id === orderItemId)
      return {
        id,
        refundPrice,
        applyReason,
        createTime: steps[0]?.time,
        wayName: way === 10 ? '仅退款' : '退货退款',
        spuName: skuOf(item?.skuId ?? 0)?.spu.name,
      }
    })
    return { content: '您的售后进度：', toolData: { cardType: 'aftersale', data } }
  },

  brokerage({ account: { orders } }) {
    // Takes orders of every level, and passes `fee` on undivided, unlike `taoke_order`.
    const data = orders.slice(0, 8).map(({ orderId, title, platform, fee, payPrice, createTime }) => ({
      orderId,
      title,
      fee,
      payPrice,
      createTime: timeText(createTime),
      platformName: orderPlatforms.find((shop) => shop.platform === platform)?.title,
    }))
    return { content: '最近的佣金明细：', toolData: { cardType: 'brokerage', data } }
  },

  favorite({ account: { mall } }) {
    // Favourites are kept as bare ids, so the times are made up: the first is one day old, the
    // third three days.
    const data = mall.favorites.map((spuId, index) => ({
      spuId,
      createTime: Date.now() - (index + 1) * 86_400_000,
    }))
    return { content: '您收藏的商品都在这里：', toolData: { cardType: 'favorite', data } }
  },

  price_alert({ account: { priceAlerts } }) {
    // A price equal to the wanted one counts as reached: 99 against 99 gives status 1.
    const data = priceAlerts.map(({ goodsImg, goodsTitle, alertPrice, currentPrice }) => ({
      img: goodsImg,
      title: goodsTitle,
      alertPrice,
      currentPrice,
      priceStatus: currentPrice <= alertPrice ? 1 : 0,
    }))
    return {
      content: '您关注的商品，我每天都在帮您盯着价格：',
      toolData: { cardType: 'price_alert', total: data.length, data },
    }
  },

  platform_action() {
    const platforms = [
      ['美团', 'meituan'],
      ['京东外卖', 'jd_takeout'],
      ['淘宝', 'taobao'],
      ['唯品会', 'vipshop'],
      ['京东', 'jd'],
    ].map(([name, icon]) => ({ name, icon }))
    // The fence marks where the card begins and ends within the text.
    const block = JSON.stringify({ type: 'platform_action', platforms })
    return { content: `这些平台下单都有返利：\n\`\`\`json\n${block}\n\`\`\`\n想先看哪一家？` }
  },
} satisfies Record<string, Tool>
