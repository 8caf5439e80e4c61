import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { asSent, listOf, needed, number, record, text } from '#/net/schema.ts'

/** Links to a red packet for food delivery. */
const waimaiWord = v.optional(
  record({
    /** Opens the Taobao app. */
    tb_scheme_url: text,
    /** The share word: a text that opens the activity in Taobao once it is copied. */
    full_taobao_word: text,
    /** The page of Taobao's mini program. */
    wx_path: text,
    /** The page of Meituan's mini program. */
    url: text,
  }),
  {},
)

/** A mini program by its account id, with the page to open; or the address to share. */
const didiWord = v.optional(record({ appSource: text, link: text }), {})

const takeoutWord = v.optional(record({ shortUrl: text, longUrl: text }), {})

const didiActivity = record({ activityId: needed(asSent), outerTitle: text, outImageLink: text })

const waimaiActivity = record({
  activity_id: needed(asSent),
  activity_image: text,
  /** 1 Meituan, 2 Taobao. */
  type: number,
})

/** Food delivery of several platforms, and rides. */
export const takeawayService = {
  fetchDidiWord: (activityId: string, linkType: 'mini' | 'h5' = 'mini') =>
    apiGet('/app/didi/word', { query: { activityId, linkType }, data: didiWord }),

  fetchJdTakeoutWord: (type: string) => apiGet('/ku/jd/takeout/word', { query: { type }, data: takeoutWord }),

  /** `type` as in the list of these activities. */
  fetchWaimaiWord: (activityId: string, type: 1 | 2) =>
    apiGet('/ku/waimai/word', { query: { activityId, type }, data: waimaiWord }),

  fetchDidiEnabledList: () => apiGet('/app/didi/enabled-list', { data: listOf(didiActivity) }),

  fetchWaimaiList: () => apiGet('/ku/waimai/list', { data: listOf(waimaiActivity) }),

  fetchEleList: () => apiGet('/ku/ele/list', { data: listOf(record({ activity_id: needed(asSent) })) }),
}
