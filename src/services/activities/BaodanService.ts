import * as v from 'valibot'
import { hasRunOut } from '#/lib/countdown.ts'
import type { Fen } from '#/lib/money.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { fen, field, flag, listOf, maybe, number, type Read, record, text, time } from '#/net/schema.ts'

/** Where a shop opens: in Meituan's app, on a page of a mini program, on the web. */
const shopLinks = { dpUrl: maybe(text), wxAppOrgid: maybe(text), wxPath: maybe(text), lpUrl: maybe(text) }

/** What is paid back of a meal. */
const cashBack = {
  /** "1" and "": the user has to review the meal. */
  planActivityType: text,
  /** At most so much. */
  userMaxCommission: maybe(fen),
  /** In hundredths of a percent. */
  userRatio: number,
}

export const freeMealActivity = record({
  poiEventId: text,
  ...cashBack,
  inventory: number,
  totalInventory: number,
})

export const freeMealShop = record({
  name: text,
  picture: text,
  deliveryDistance: text,
  actionUrl: maybe(record(shopLinks)),
  planActivityInfoList: listOf(freeMealActivity),
})

const shopPage = v.optional(
  record({
    poiList: listOf(freeMealShop),
    /** Leads to the next page. */
    pagePvId: text,
    /** Goes along with a sign-up. */
    meituanPvId: text,
  }),
  {},
)

/** How far a sign-up is; at first the meal is still to be ordered. */
export const signupStatus = { open: 0, ordered: 1, cancelled: 2, done: 3 } as const

const signup = v.pipe(
  record({
    userEventId: text,
    /** One of `signupStatus`. */
    status: number,
    mobile: text,
    poiName: text,
    poiPicture: text,
    ...cashBack,
    applyTime: time,
    /** Until then the meal has to be ordered. */
    expireTime: time,
  }),
  // Whether that time was up when the server replied.
  v.transform((read) => ({ ...read, isOver: read.expireTime !== undefined && hasRunOut(read.expireTime) })),
)

const orderLinks = v.optional(record({ ...shopLinks, expireTime: time }), {})

export type FreeMealShop = Read<typeof freeMealShop>
export type FreeMealActivity = Read<typeof freeMealActivity>
export type FreeMealSignup = Read<typeof signup>

/** The links of the shop where the meal is ordered. */
export type FreeMealShopLinks = Read<typeof orderLinks>

interface ShopQuery {
  lat: string
  lng: string
  name?: string
  /** 1: the nearest first. */
  sort?: 1
  /** In replies it is written `pagePvId`. */
  pagePvid?: string
}

interface Application {
  mobile: string
  poiEventId: string
  planActivityType: string
  userMaxCommission?: Fen
  userRatio?: number
  meituanPvId: string
  lat: string
  lng: string
  poiName: string
  poiPicture: string
  /** The shop's links as they came, as JSON. */
  actionUrl?: string
}

/** Meals of Meituan's shops for which the user signs up, and of which a part of the price is paid back. */
export const baodanService = {
  fetchBaodanTasks: (query: ShopQuery) =>
    apiPost('/baodan/tasks', { body: query, data: shopPage, needsSuccess: false }),

  /** Returns the id of the sign-up, or "" when the server agrees without naming it. */
  applyBaodan: (application: Application) =>
    apiPost('/baodan/apply', { body: application, data: v.fallback(field('userEventId', text), '') }),

  /** Whether a phone number may not take part. */
  checkBaodanBlacklist: (mobile: string) => apiPost('/baodan/blacklist', { body: { mobile }, data: flag }),

  async cancelBaodan(userEventId: string) {
    const { data, msg } = await apiPost('/baodan/cancel', {
      query: { userEventId },
      reply: record({ data: flag, msg: text }),
    })
    if (!data) throw new RequestFailure(msg, 1)
  },

  /** With a status only the sign-ups that are there. */
  fetchBaodanRecords: (status?: number) =>
    apiGet('/baodan/record/list', { query: { status }, data: listOf(signup) }),

  /** The user's sign-up for an activity, if there is one. */
  checkBaodanRecord: (poiEventId: string) =>
    apiGet('/baodan/record/check', { query: { poiEventId }, data: maybe(signup) }),

  fetchBaodanActionUrl: (userEventId: string) =>
    apiGet('/baodan/record/action-url', { query: { userEventId }, data: orderLinks }),
}
