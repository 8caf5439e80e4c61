import { apiGet, apiPost } from '#/net/http.ts'
import {
  count,
  field,
  flag,
  listOf,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'

const signInSummary = record({
  /** Days in a row, today included once the user has signed in. */
  continuousDay: count,
  todaySignIn: flag,
  /** After so many days the rewards begin anew. */
  signCount: number,
})

const signInReward = record({ day: needed(number), point: needed(number) })

const signInRecord = record({ createTime: needed(time), point: count })

export type SignInSummary = Read<typeof signInSummary>
export type SignInRecord = Read<typeof signInRecord>

/** The daily sign-in, which brings points. The mall has one of its own. */
export const signInApi = {
  fetchSignInSummary: () => apiGet('/member/sign-in/record/get-summary', { data: signInSummary }),

  /** Those of the last month. */
  fetchSignInRecordPage: () =>
    apiGet('/member/sign-in/record/page', {
      query: { pageNo: 1, pageSize: 31 },
      data: field('list', listOf(signInRecord)),
    }),

  /** Signs in for today: the points that it has brought, and what the server says about it. */
  async createSignInRecord() {
    const reply = record({ msg: text, data: maybe(record({ point: count })) })
    const { msg, data } = await apiPost('/member/sign-in/record/create', { reply })
    return { msg, point: data?.point ?? 0 }
  },

  /** What each day of a cycle brings, the first day first. */
  fetchSignInConfigList: () => apiGet('/member/sign-in/config/list', { data: listOf(signInReward) }),
}
