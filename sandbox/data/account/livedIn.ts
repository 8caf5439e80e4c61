/*
 * Fills an account with a history whose times are counted back from now. Some records are made
 * first because others follow from them: money from the mall and the withdrawals, points from
 * sign-ins, red packets and the mall, messages from the orders. The helpers below make the records
 * that belong to no other module.
 */
import { type Account, blankAccount, type MallRecords, type TaskRedPacket } from '../../accounts/Account.ts'
import { ownCards } from '../../accounts/bankCards.ts'
import { addRelation, relatedGoods } from '../../accounts/relations.ts'
import { signInReward } from '../../accounts/signIns.ts'
import type { Withdrawal } from '../../accounts/withdrawals.ts'
import { avatar } from '../../pictures/addresses.ts'
import { day, hour } from '../../times.ts'
import { pastMeals } from '../activities/freeMeals.ts'
import { takenGiftMoney } from '../activities/giftMoney.ts'
import { pastChat } from '../assistant/pastChat.ts'
import { pastConversations } from '../assistant/pastConversations.ts'
import { ownAfterSales } from '../mall/afterSales.ts'
import { ownCoupons } from '../mall/coupons.ts'
import { ownMallOrders } from '../mall/orders.ts'
import { findSpus, spuOf } from '../mall/spus.ts'
import { moneyRecords, pointRecords } from '../mall/walletRecords.ts'
import { findGoods, type Platform } from '../platforms/goods.ts'
import { watchedGoods, watchedPurchases } from '../platforms/watchedPrices.ts'
import { invitedFans } from '../team/fans.ts'
import { ownAddresses } from './addresses.ts'
import { receivedMessages } from './messages.ts'
import { placedOrders } from './orders.ts'

/** What an account holds after a year of shopping. */
export function livedIn(mobile = someNumber()): Partial<Account> {
  // These five are made once and passed on, so that ledgers and messages speak of the very records
  // the account holds; a second call would give other times.
  const orders = placedOrders()
  const signIns = pastSignIns()
  const redPackets = boughtRedPackets()
  const mall = mallRecords()
  const withdrawals = pastWithdrawals()
  return {
    mobile,
    nickname: '南风',
    avatar: avatar(3),
    money: moneyRecords({ mall, withdrawals }),
    orders,
    fans: invitedFans(),
    redPackets,
    giftMoney: takenGiftMoney(),
    signIns,
    withdrawals,
    cards: ownCards(mobile),
    freeMeals: pastMeals(),
    points: pointRecords({ signIns, redPackets, mall }),
    coupons: ownCoupons(),
    messages: receivedMessages(orders),
    chat: pastChat(),
    conversations: pastConversations(),
    relations: relations(),
    mall,
    priceAlerts: watchedGoods(),
    purchases: watchedPurchases(),
    wechatNotify: true,
    searches: ['跑鞋', '儿童保温杯 316不锈钢 大容量 带吸管', '每日坚果', '四件套'],
  }
}

/**
 * Padding keeps eleven digits: 4217 becomes 13900004217.
 */
const someNumber = () => `139${String(Math.floor(Math.random() * 100_000_000)).padStart(8, '0')}`

/**
 * Must ascend, because the search for the end of a run takes the first larger number.
 */
const missedDays = [4, 9, 10, 17, 23]

/** A month until yesterday; on some days the user has forgotten it. */
function pastSignIns() {
  return Array.from({ length: 31 }, (_, index) => index + 1)
    .filter((daysAgo) => !missedDays.includes(daysAgo))
    .map((daysAgo) => {
      // Finds the missed day just before the run, to count the sign-ins that came earlier in it.
      // One day ago the last miss is day 4, so 4 - 1 - 1 = 2 days went before; three days ago it
      // is 0. Day 32 lies just outside the month and bounds the oldest run.
      const lastMissed = missedDays.find((missed) => missed > daysAgo) ?? 32
      return { createTime: Date.now() - daysAgo * day, point: signInReward(lastMissed - daysAgo - 1) }
    })
}

/** One every twelve days; each can be used for thirty. */
function boughtRedPackets(): TaskRedPacket[] {
  return [200, 200, 50].map((price, index) => {
    // Made 10, 22 and 34 days ago, so the last has been out of date for four days. Ids fall with
    // age, from 3 to 1.
    const createTime = Date.now() - (10 + index * 12) * day
    return { id: 3 - index, price, createTime, expired: createTime + 30 * day }
  })
}

/** One a month; the bank has sent back that of 20.44 yuan. */
function pastWithdrawals(): Withdrawal[] {
  // The times lie 3, 34, 65 and 96 days back. Types and prices are matched by place, so both lists
  // must keep the same length and order.
  return [6, 5, 2, 1].map((type, index) => ({
    id: 4 - index,
    type,
    price: [1000, 2044, 1250, 1100][index] ?? 0,
    createTime: Date.now() - (index * 31 + 3) * day,
  }))
}

const platforms: Platform[] = ['tb', 'jd', 'pdd', 'dy', 'vip', 'idleFish']

/** Goods of every platform in turn: four of each are favourites, eleven have been looked at. */
function relations() {
  // A blank account serves only to collect the relations through `addRelation`; nothing else of it
  // is kept.
  const account = blankAccount(0)
  for (let row = 10; row >= 0; row--) {
    for (const [column, platform] of [...platforms.entries()].reverse()) {
      // Both loops run backwards, so the oldest are added first: from 10 × 6 + 5 + 1 = 66 down to
      // 1, which for goods looked at means 198 to 3 hours ago.
      const hoursAgo = row * platforms.length + column + 1
      // Looked-at goods come from places 20 to 30 and favourites from 3 to 6, so the two don't
      // overlap. A platform with fewer goods yields undefined, which is skipped.
      const [seen, kept] = [20, 3].map((from) => findGoods(platform)[from + row])
      if (seen) addRelation(account, 'foot', relatedGoods(seen), Date.now() - hoursAgo * 3 * hour)
      if (kept && row < 4)
        addRelation(account, 'collect', relatedGoods(kept), Date.now() - hoursAgo * 50 * hour)
    }
  }
  return account.relations
}

function mallRecords(): MallRecords {
  // The slices below cut from one list, so favourites and browsed goods overlap.
  const spus = findSpus({})
  return {
    favorites: spus.slice(20, 37).map(({ id }) => id),
    browsed: spus.slice(5, 42).map(({ id }, index) => ({ id: 100 - index, spuId: id })),
    cart: [...spus.slice(0, 3), ...spus.filter(({ id }) => spuOf(id)?.stock === 0).slice(0, 1)].map(
      ({ id }, index) => {
        const skus = spuOf(id)?.skus ?? []
        // Prefers a sku in stock; a sold-out product falls back to its first, which puts a line
        // that can't be bought into the cart.
        const sku = skus.find(({ stock }) => stock > 0) ?? skus[0]
        // Counts rise with the place, and only the first line is unselected.
        return { id: index + 1, skuId: sku?.id ?? 0, count: index + 1, selected: index > 0 }
      },
    ),
    orders: ownMallOrders(),
    afterSales: ownAfterSales(),
    comments: [],
    addresses: ownAddresses(),
  }
}
