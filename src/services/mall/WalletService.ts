import { apiGet } from '#/net/http.ts'
import { count, listPage, type Read, record, text, time } from '#/net/schema.ts'

const wallet = record({
  /** In fen. */
  balance: count,
  point: count,
})

const pointRecord = record({
  description: text,
  createTime: time,
  /** Below 0: points that were spent. */
  point: count,
})

export type PointRecord = Read<typeof pointRecord>

/** The user's money and points in the mall. */
export const walletService = {
  fetchWallet: () => apiGet('/pay/wallet/get', { data: wallet }),

  fetchPointRecordPage: (pageNo: number) =>
    apiGet('/member/point/record/page', {
      query: { pageNo, pageSize: 10 },
      data: listPage(pointRecord),
    }),
}
