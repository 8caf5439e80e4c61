import { apiGet, apiPost } from '#/net/http.ts'
import { count, flag, listOf, listPage, type Read, record, time } from '#/net/schema.ts'

const signConfig = record({
  /** The points for each day of a run. */
  rewardRules: listOf(record({ day: count, point: count })),
  /** Whether the user has signed in today. */
  hasSigned: flag,
  /** Days in a row. */
  totalDay: count,
})

export type SignConfig = Read<typeof signConfig>

/** The daily sign-in of the mall. */
export const memberSignService = {
  fetchMemberSignConfig: () => apiGet('/member/sign/config', { data: signConfig }),

  fetchMemberSignPage: () =>
    apiGet('/member/sign/page', {
      query: { pageNo: 1, pageSize: 30 },
      data: listPage(record({ createTime: time, point: count })),
    }),

  createMemberSign: () => apiPost('/member/sign/create'),
}
