import type { Order } from '../data/account/orders.ts'
import type { Coupon } from '../data/mall/coupons.ts'
import type { Fan } from '../data/team/fans.ts'
import type { BankCard } from './bankCards.ts'
import type { ChatMessage } from './chat.ts'
import type { MealSignup } from './freeMeals.ts'
import type { GiftMoney } from './giftMoney.ts'
import type { MoneyRecord, PointRecord } from './ledgers.ts'
import type { AfterSale } from './mall/afterSales.ts'
import type { MallOrder } from './mall/orders.ts'
import type { AskedRecharge } from './mall/recharges.ts'
import type { Withdrawal } from './withdrawals.ts'

/** All that the sandbox knows of a user. Amounts are in fen, times in milliseconds. */
export interface Account {
  id: number
  /** Opened with `demo-` and a word. It takes no free meals away from others, nor do they from it. */
  isApart: boolean
  /** "" after a login with WeChat that has brought no number yet. */
  mobile: string
  nickname: string
  avatar: string
  realName: string
  /** The WeChat and the Alipay account bound to this one, "" for none. */
  openId: string
  aliProfile: string
  inviteCode: string
  hasChosenCode: boolean
  /** The id of the inviter, 0 for none. */
  spreadUid: number
  /** Whether the shops may recognise the user's orders. */
  authorised: { taobao: boolean; pdd: boolean }
  /** The newest first: the wallet's balance is what they add up to. */
  money: MoneyRecord[]
  recharges: AskedRecharge[]
  /** All that the user earns comes from these. */
  orders: Order[]
  fans: Fan[]
  withdrawals: Withdrawal[]
  /** The newest first. */
  redPackets: TaskRedPacket[]
  giftMoney: GiftMoney[]
  /** The newest first. */
  signIns: SignIn[]
  tasksDone: TaskDone[]
  cards: BankCard[]
  /** Photos of both sides of the identity card, what is read on it, and a picture of the face once that has been checked. */
  papers: { cardFPath: string; cardBPath: string; cardName: string; cardNo: string; facePath: string }
  /** The contract that the user has signed, "" for none: without one no money goes to a card. */
  contractPath: string
  /** The newest first. */
  freeMeals: MealSignup[]
  /** The user's fields for paid memberships: each grade and until when it is paid. */
  memberships: Record<string, number | string>
  /** Sent in to become a team leader, and to prove who the user is. */
  leaderApplication?: Submission
  realNameProof?: Submission
  points: PointRecord[]
  coupons: Coupon[]
  messages: Message[]
  /** With the customer service, the oldest first. */
  chat: ChatMessage[]
  relations: Relation[]
  /** What the user has searched for, the newest first. */
  searches: string[]
  mall: MallRecords
  /** With the assistant, the newest first. */
  conversations: Conversation[]
  /** How the assistant is to be; what has not been chosen is missing. */
  aiPreference: Record<string, unknown>
  priceAlerts: PriceAlert[]
  purchases: Purchase[]
  /** Whether changes of prices are also sent through WeChat. */
  wechatNotify: boolean
}

/** An application that the operator reviews. Only the result is kept, not the identity card that was sent with it. */
export interface Submission {
  createTime: number
  isAccepted: boolean
}

/** What a user has done in the mall, the newest first. */
export interface MallRecords {
  /** Ids of goods. */
  favorites: number[]
  browsed: { id: number; spuId: number }[]
  cart: { id: number; skuId: number; count: number; selected: boolean }[]
  orders: MallOrder[]
  afterSales: AfterSale[]
  comments: MallComment[]
  addresses: Address[]
}

/** Where the user has parcels sent. */
export interface Address {
  id: number
  name: string
  mobile: string
  /** The smallest region that it lies in. */
  areaId: number
  detailAddress: string
  defaultStatus: boolean
}

/** What a buyer has said of one article of an order. */
export interface MallComment {
  orderItemId: number
  spuId: number
  skuId: number
  createTime: number
  descriptionScores: number
  content: string
  picUrls: string[]
  anonymous: boolean
}

export interface Conversation {
  id: number
  title: string
  createTime: number
  /** The oldest first. */
  messages: ConversationMessage[]
}

export interface ConversationMessage {
  id: number
  role: 'USER' | 'ASSISTANT'
  createTime: number
  content: string
  productData?: unknown[]
  toolData?: object
  /** What the user thinks of an answer: "like" or "dislike". */
  feedback?: string
}

interface SignIn {
  createTime: number
  point: number
}

/** A task that the user has done; it can be done again the next day. */
interface TaskDone {
  id: number
  createTime: number
  isClaimed: boolean
}

/** Earned with tasks; its amount is added to the reward of the order that it is used on. */
export interface TaskRedPacket {
  id: number
  price: number
  expired: number
  /** When it was bought with points. */
  createTime?: number
  orderId?: string
}

export interface Message {
  id: number
  templateType: number
  templateNickname?: string | null
  templateContent: string
  readStatus: boolean
  createTime: number
}

/** Goods that the user has kept ("collect") or looked at ("foot"). */
export interface Relation {
  id: number
  type: string
  originalProductId: string
  category: string
  img: string
  title: string
  startPrice: string
  endPrice: string
  createTime: number
  updateTime: number
}

/** Goods whose price the user has the server watch. Prices are in yuan, as replies have them. */
export interface PriceAlert {
  id: number
  goodsId: string
  platform: string
  goodsTitle: string
  goodsImg: string
  shopName: string
  alertPrice: number
  currentPrice: number
}

/** Goods whose price is watched after the user has bought them. */
export interface Purchase {
  id: number
  platform: string
  goodsTitle: string
  goodsImg: string
  shopName: string
  /** What the user has paid. */
  alertPrice: number
  currentPrice: number
  /** 0: the price has fallen, 1: it is being watched, 2: the time for that is over. */
  protectStatus: number
  /** 1: the user has claimed the difference. */
  applyStatus: number
}

/** A new user: nobody has invited them, and nothing has happened yet. */
export function blankAccount(id: number): Account {
  return {
    id,
    isApart: false,
    mobile: '',
    nickname: '',
    avatar: '',
    realName: '',
    openId: '',
    aliProfile: '',
    inviteCode: (id * 7919 + 1_000_000).toString(36).toUpperCase(),
    hasChosenCode: false,
    spreadUid: 0,
    authorised: { taobao: false, pdd: false },
    money: [],
    recharges: [],
    orders: [],
    fans: [],
    withdrawals: [],
    redPackets: [],
    giftMoney: [],
    signIns: [],
    tasksDone: [],
    cards: [],
    papers: { cardFPath: '', cardBPath: '', cardName: '', cardNo: '', facePath: '' },
    contractPath: '',
    freeMeals: [],
    memberships: {},
    points: [],
    coupons: [],
    messages: [],
    chat: [],
    relations: [],
    searches: [],
    mall: { favorites: [], browsed: [], cart: [], orders: [], afterSales: [], comments: [], addresses: [] },
    conversations: [],
    aiPreference: {},
    priceAlerts: [],
    purchases: [],
    wechatNotify: false,
  }
}
