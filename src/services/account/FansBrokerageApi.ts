import { apiGet } from '#/net/http.ts'
import { count, listOf, needed, number, type Read, record, text, time } from '#/net/schema.ts'

/** What has come into the user's commission or left it. */
const brokerageRecord = record({
  title: text,
  /** In fen. */
  price: count,
  bizType: number,
  /** 0: frozen, 1: settled, else lapsed. */
  status: number,
  unfreezeTime: time,
  createTime: time,
})

export type BrokerageRecord = Read<typeof brokerageRecord>

/** Rewards of orders, withdrawals and what else the list of the user's funds tells of. */
const bizTypes = [1, 2, 16, 17, 19, 20, 25, 26]

/** The people whom the user has invited, what they are invited with, and what they bring. */
export const fansBrokerageApi = {
  /** The pictures of the invitation posters. */
  fetchUserShare: () => apiGet('/tk/user/share', { data: listOf(needed(text)) }),

  /** Without a status, all. */
  fetchBrokerageRecordPage: (pageNo: number, status: number | null) =>
    apiGet('/trade/brokerage-record/page', {
      query: { pageNo, pageSize: 10, bizTypes, status },
      data: record({ list: listOf(brokerageRecord), total: number }),
    }),
}
