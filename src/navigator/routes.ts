import type { ReactNode } from 'react'
import * as v from 'valibot'
import { parseJson } from '#/lib/json.ts'
import {
  asSent,
  code,
  count,
  fen,
  flag,
  id,
  listOf,
  maybe,
  needed,
  number,
  type Read,
  record,
  type Schema,
  text,
  time,
  yuan,
} from '#/net/schema.ts'
import type { ShopMemberGroup } from '#/store/memberships.ts'
import type { PageProperty } from '#/store/template.ts'
import type { RouteArguments } from './Entry.ts'

/** Functions, views and values that never stand in an address. */
const inMemory = <Value>() => v.any() as Schema<Value | undefined>
const word = maybe(text)
const choice = maybe(flag)

const nothing = record({})

/** Whether the page has an arrow back. Without it, some pages have one. */
const arrow = { showArrowBack: choice }

/** What a search begins with: a word, or goods of which it shall find more. */
const searched = { keyword: word, itemName: word, item_title: word, originContent: word }

const serverPage = record({
  id: needed(asSent),
  ...arrow,
  ...searched,
  /** The settings of the page, where they are known already. */
  pageProperty: inMemory<PageProperty>(),
})

/** `initialMessage` is asked at once. */
const assistantPage = record({ initialMessage: word })

const searchPage = record({
  ...arrow,
  autoFocus: choice,
  /** The page offers cities, and closes with the one that was chosen as its `keyword`. */
  isLocation: choice,
  cityList: maybe(listOf(record({ name: needed(text) }))),
  /** The page closes with the word in place of searching for it. */
  fromCustomSearch: choice,
})

const webPage = record({
  url: needed(text),
  title: word,
  showTitle: choice,
  /** In place of the title bar. */
  appBar: inMemory<ReactNode>(),
  color: word,
  check: choice,
  /** False: links inside the page open no outside apps. */
  overrideUrl: choice,
  onlyShowArrowBack: choice,
})

/**
 * Goods of an outside platform as a card or a link has them: what is known of them shows at once. Each source
 * names their id its own way.
 */
const goods = record({
  /** The operator's page that shows them, where it is not the usual one. */
  detailId: number,
})

/** Whom the user helps to a membership, unless it is for themselves. An address has this as JSON. */
const otherUser = maybe(
  v.pipe(
    v.unknown(),
    v.transform((value) => (typeof value === 'string' ? parseJson(value) : value)),
    record({ uid: needed(number), showName: text }),
  ),
)

/** Memberships to buy. `index`: the package that shows first. */
const membershipOffer = record({ index: number, user: otherUser })

const sharedGoods = record({
  platform: needed(text),
  title: word,
  dtitle: word,
  img: word,
  startPrice: word,
  endPrice: word,
  sales: word,
  feePlatform: yuan,
  /** What leads a friend to the goods: a text to copy or an address, and a link. */
  klUrl: word,
  shortUrl: word,
})

/** What a list knows of goods shows at once. */
const seenGoods = { name: word, picUrl: word }

/** Goods of the mall, at their usual price or in an activity of the `type` "seckill", "combination" or "point". */
const mallGoods = record({
  id: number,
  activityId: number,
  type: word,
  ...seenGoods,
})

/** What is paid: a mall order, one of a group with `isCombination`, or with the `orderType` "recharge" money for the wallet. */
const payment = {
  payOrderId: id,
  orderType: word,
  isCombination: choice,
}

/** What is to be ordered; at most one of the activities. */
const mallOrder = record({
  items: listOf(
    record({
      skuId: needed(number),
      spuId: number,
      count: needed(number),
      cartId: number,
      categoryId: number,
      picUrl: word,
      spuName: word,
      price: maybe(fen),
      /** The values that make the specification. */
      skuText: word,
    }),
  ),
  seckillActivityId: number,
  combinationActivityId: number,
  /** The group that the user joins. */
  combinationHeadId: number,
  pointActivityId: number,
})

/** The address that is changed; none for a new one. */
const addressToEdit = record({
  id: number,
  name: word,
  mobile: word,
  areaId: number,
  areaName: word,
  detailAddress: word,
  defaultStatus: choice,
})

/** A shop with free meals, as `poi` or by itself, and the one of its activities that was chosen. */
const freeMeal = record({ poi: maybe(record({})), activity: maybe(record({})), meituanPvId: text })

/** What is known of a sign-up for a free meal. */
const mealSignup = record({
  userEventId: text,
  mobile: text,
  poiName: text,
  poiPicture: text,
  planActivityType: text,
  userMaxCommission: maybe(fen),
  userRatio: number,
  expireTime: time,
})

/** A store where orders are collected. Without its name it is looked up. */
const pickUpStore = record({
  id: number,
  name: word,
  phone: word,
  areaName: word,
  detailAddress: word,
  latitude: number,
  longitude: number,
  status: number,
  openingTime: word,
  closingTime: word,
})

/**
 * Every page by its name, with what it is opened with. Our own code is checked against this table by its
 * types; the address bar and the server's links are read by it.
 */
export const routes = {
  '/': nothing,
  '/index': nothing,
  '/customHomePage': nothing,
  '/customDirPage': serverPage,
  '/customDirKeepAlivePage': serverPage,
  '/mePage': nothing,
  '/listTb': nothing,
  '/listJd': nothing,
  '/listPdd': nothing,
  '/listDy': nothing,
  '/listVipShop': nothing,
  '/listIf': nothing,
  '/listRanking': record(arrow),
  '/listRankingKeepAlivePage': nothing,
  '/listJdRanking': record(arrow),
  '/listJdRankingKeepAlivePage': nothing,
  '/listTop': nothing,
  '/listTopKeepAlivePage': nothing,
  '/listBrandSale': record(arrow),
  '/listBigCoupon': nothing,
  '/listInspectGoods': nothing,
  '/listMini': nothing,
  '/listNine': record({ cacnt: number, itype: number, crr: number }),
  '/listPickLeak': nothing,
  '/kuCustomPage': record({ link: word }),
  '/listDdq': nothing,
  '/listDyLocal': record(arrow),
  '/magicCubePage': nothing,
  '/basicHome': nothing,
  '/basicModePage': nothing,
  '/basicSettings': nothing,
  '/webview': webPage,
  '/alipayWebview': record({ url: needed(text) }),
  '/collectPage': nothing,
  '/footPage': nothing,
  '/sharePage': nothing,
  '/koulingPage': nothing,
  '/spreadPage': nothing,
  '/messageCenter': nothing,
  '/helpPage': nothing,
  '/helpContentPage': record({ key: needed(text), title: word }),
  '/helpFanliPage': nothing,
  '/helpVideo': record({ title: word, url: needed(text) }),
  '/feedback': nothing,
  '/articlePage': record({ id: number, title: word }),
  '/blankPage': nothing,
  '/search': searchPage,
  '/searchResult': record({ ...arrow, ...searched }),
  '/cityList': nothing,
  '/detail': goods,
  '/detailJD': goods,
  '/detailPDD': goods,
  '/detailDY': goods,
  '/detailVIP': goods,
  '/detailIf': goods,
  '/sellPage': sharedGoods,
  '/priceAlertPage': record({ ...arrow, tabIndex: number }),
  '/priceAlertKeepAlivePage': nothing,
  '/integralList': nothing,
  '/aliRed': nothing,
  '/taoRedPage': nothing,
  '/login': nothing,
  '/loginSecond': record({ openId: maybe(text) }),
  '/loginThird': record({ mobile: needed(text), openId: text }),
  '/loginCode': nothing,
  '/settings': nothing,
  '/aboutUs': nothing,
  '/idCard': nothing,
  '/personalPage': nothing,
  '/nickname': nothing,
  '/realName': nothing,
  '/authPage': nothing,
  '/phonePage': nothing,
  '/phoneCodePage': record({ mobile: needed(text) }),
  '/accountCancel': nothing,
  '/feeTabPage': record({ showName: word, uid: number, clickable: choice }),
  '/feePage': record({ cid: number }),
  '/cashIndex': nothing,
  '/cashPage': nothing,
  '/cashRecord': nothing,
  '/cashResult': nothing,
  /** `status` 0: what is still frozen; without one, all. */
  '/moneyList': record({ title: word, status: number }),
  /** With a `bindBankType` the card is for withdrawals, else for payments. */
  '/addCard': record({ bindBankType: word }),
  '/verifyaddCard': record({ edit_cardNum: word }),
  '/supportBankList': nothing,
  '/orderList': record({
    /** Only the user's own orders, on all platforms. */
    onlyShowSelfBuy: choice,
    /** Chosen at first. */
    platform: word,
    /** Begins with the orders of those whom the user has invited. */
    ofFriends: choice,
    /** The number of a red packet from tasks: the page closes with true when it has been used on an order. */
    hbRecordId: number,
  }),
  '/orderRetrieval': nothing,

  '/pointsMall': nothing,
  '/pointsMallDetail': record({ id: needed(asSent) }),
  /** Goods that are had for points. */
  '/createOrder': record({ id: needed(asSent), price: count, storeName: word, image: word }),
  '/iosPayment': nothing,
  '/waimai': nothing,
  '/meiTuanPage': nothing,
  /** False: the page begins with Taobao in place of Meituan. */
  '/waimaiNewPage': record({ mtSelected: choice }),
  '/didiActivityPage': nothing,
  '/mtActivityPage': nothing,
  '/baodanListPage': nothing,
  '/baodanDetailPage': freeMeal,
  /** The page closes with true when the sign-up has been cancelled. */
  '/baodanSuccessPage': mealSignup,
  '/baodanTaskPage': nothing,
  '/signInPage': nothing,
  '/userTaskPage': record(arrow),
  '/userTaskHbListPage': nothing,
  '/userTaskHbHelpPage': nothing,
  /** An order, by its reward, number and platform: the page offers what can be added to it, and closes with true. */
  '/userHbListPage': record({ fee: asSent, orderId: word, platform: word }),
  '/zeroBuyPage': nothing,
  /** Goods that gift money pays for, with their id under one of its names. */
  '/zeroDetailPage': record({ img: word }),
  /** The page closes with the address that was tapped. */
  '/addressList': nothing,
  '/createAddress': addressToEdit,
  '/fans': nothing,
  /** `showName`: whose fans the title names. */
  '/fansDetailPage': record({ showName: word }),
  '/leader': nothing,
  '/leaderApply': nothing,
  '/leaderTeamSummary': nothing,
  /** `level` 1, or none: those whom the leader has invited. */
  '/leaderTeamMember': record({ level: number }),
  '/leaderRealnameAuth': nothing,
  '/leaderExperience': nothing,
  '/openShop': membershipOffer,
  /** The packages of one group. */
  '/openShopDetail': record({ vipData: needed(inMemory<ShopMemberGroup>()), data: maybe(membershipOffer) }),
  '/shopAuthPage': nothing,
  /** The contract that the user has signed; without one, that which is to be read. */
  '/shopContractPage': record({ url: word, title: word }),
  /** The page closes with "ok" when the contract is signed. */
  '/signaturePage': nothing,
  /** Takes the money for a membership; the page closes with true once it is paid. */
  '/cashierPage': record({
    rechargeId: needed(text),
    platform: text,
    /** Before the coupon. One that is missing is not 0. */
    price: needed(maybe(fen)),
    /** 0: for a year, else for `valid` days. */
    rechargeType: code,
    valid: count,
    user: otherUser,
  }),
  /** The payment page of a bank; it closes with what has become of the payment. */
  '/payWebview': record({
    url: needed(text),
    orderId: text,
    /** False: the page is not pulled down to load it anew. */
    refresh: choice,
    /** In place of the title bar. */
    appBar: inMemory<ReactNode>(),
    title: word,
    color: word,
  }),
  '/mallGoodsListPage': record({ categoryId: number, keyword: word }),
  /** `categoryId`: the category of the first level that shows first. */
  '/mallCategoryPage': record({ categoryId: number }),
  '/mallCategoryKeepAlivePage': nothing,
  '/mallGoodsDetailPage': mallGoods,
  '/mallCartPage': nothing,
  '/mallCartKeepAlivePage': nothing,
  '/mallOrderConfirmPage': mallOrder,
  '/mallCashierPage': record(payment),
  /** `tabIndex`: all orders, then those to be paid, sent, received and commented on. */
  '/mallOrderListPage': record({ tabIndex: number }),
  '/mallOrderDetailPage': record({ id: number }),
  /** `type`: the place of the tab that shows first. */
  '/mallAfterSaleListPage': record({ type: number }),
  '/mallAfterSaleApplyPage': record({ orderId: id, itemId: id }),
  '/mallAfterSaleDetailPage': record({ id }),
  '/mallAfterSaleLogPage': record({ id }),
  '/mallAfterSaleReturnDeliveryPage': record({ id }),
  /** The `id` of an order. */
  '/mallExpressLogPage': record({ id: number }),
  /** `success`: the result that the cashier has got. The server is asked about everything but a success. */
  '/mallPayResultPage': record({ ...payment, success: choice, price: fen, orderNo: text }),
  /** `selectMode`: the page closes with the address that was tapped. */
  '/mallAddressListPage': record({ selectMode: choice }),
  '/mallAddressEditPage': addressToEdit,
  /** `selectMode`: the page closes with the store that was tapped. */
  '/mallPickUpStoreListPage': record({ selectMode: choice }),
  '/mallPickUpStoreDetailPage': pickUpStore,
  '/mallPickUpVerifyPage': nothing,
  '/mallBrokerageIndexPage': nothing,
  '/mallBrokerageGoodsPage': nothing,
  '/mallBrokerageOrderPage': nothing,
  '/mallBrokerageTeamPage': nothing,
  /** `type` 2: the withdrawals show first. */
  '/mallBrokerageWalletPage': record({ type: number }),
  '/mallBrokerageWithdrawPage': nothing,
  '/mallBrokerageRankingPage': nothing,
  '/mallBrokeragePromoterPage': nothing,
  '/mallBrokerageTeamMemberDetailPage': record({
    userId: asSent,
    nickname: word,
    avatar: word,
    /** When they have joined, as yyyy-MM-dd HH:mm:ss. */
    brokerageTime: word,
    /** What they have brought the user. */
    brokeragePrice: maybe(fen),
    brokerageUserCount: number,
    brokerageOrderCount: number,
  }),
  '/mallFavoriteListPage': nothing,
  '/mallHistoryListPage': nothing,
  /** `tabIndex`: the coupons to take, then one's own: usable, used and expired. */
  '/mallCouponListPage': record({ tabIndex: number }),
  /** One that can be taken by its `id`, one that the user holds by its `couponId`. */
  '/mallCouponDetailPage': record({ id: number, couponId: number }),
  '/mallWalletPage': nothing,
  '/mallRechargePage': nothing,
  '/mallRechargeLogPage': nothing,
  '/mallPointPage': nothing,
  '/mallCommentListPage': record({ spuId: needed(number) }),
  /** The `id` of an order. */
  '/mallCommentAddPage': record({ id: number }),
  '/mallSeckillListPage': nothing,
  '/mallCombinationListPage': nothing,
  /** An activity with its goods by its `activityId`, else one group by its `id`. */
  '/mallGrouponDetailPage': record({ activityId: number, id: number, ...seenGoods }),
  '/mallMyGrouponPage': nothing,
  '/mallRewardActivityPage': record({ activityId: id }),
  '/mallPointProductListPage': nothing,
  '/mallSignInPage': nothing,
  '/kefuChatPage': nothing,
  '/aiAssistantPage': assistantPage,
  '/aiHomeKeepAlivePage': assistantPage,
  '/aiPreferencePage': nothing,
} satisfies Record<string, Schema<object>>

export type RouteName = keyof typeof routes
export type ArgumentsOf<Name extends RouteName> = Read<(typeof routes)[Name]>

/** What a page is opened with, as far as it can be read; undefined without such a page, or without what it needs. */
export function readRoute(name: string, args: RouteArguments): Route | undefined {
  if (!Object.hasOwn(routes, name)) return undefined
  const read = v.safeParse(routes[name as RouteName], args)
  return read.success ? ({ name, args: read.output } as Route) : undefined
}

export interface Route<Name extends RouteName = RouteName> {
  name: Name
  args: ArgumentsOf<Name>
}
