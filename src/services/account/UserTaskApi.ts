import { apiGet, apiPost, apiPut } from '#/net/http.ts'
import { RequestFailure, unknownUser } from '#/net/RequestFailure.ts'
import { flag, record, yuan } from '#/net/schema.ts'
import { getAccessToken } from '#/store/session.ts'

interface UserFeedback {
  content: string
  type: string
  /** Where the server keeps the pictures. */
  imageUrls: string[]
}

/** What an opened red packet has brought, in fen: the reward of the order, and a red packet that rode on it. */
const openedRedPacket = record({ hb: yuan, taskHb: yuan })

/** What users do for the operator, and the red packets that they get for it and for their orders. */
export const userTaskApi = {
  createUserFeedback: (feedback: UserFeedback) =>
    apiPost('/taokemember/user-feedback/create', { body: feedback }),

  /** Whether the user has a red packet from tasks that can be used on an order. */
  fetchHbRecordHasRecord: (orderId: string, platform: string) =>
    apiGet('/taokemember/user-task-hb-record/hasRecord', { query: { orderId, platform }, data: flag }),

  /** Uses a red packet from tasks on an order. */
  submitHbRecordUpdate: (id: number, orderId: string, orderPlatform: string) =>
    apiPut('/taokemember/user-task-hb-record/update', { body: { id, orderId, orderPlatform } }),

  /** Takes the reward of an order. */
  async fetchOpenOrderRedPacket(orderId: string, platform: string) {
    if (!(await getAccessToken())) throw new RequestFailure('', unknownUser)
    return apiGet('/tk/order/open/hb', {
      query: { orderId, type: platform },
      data: openedRedPacket,
      needsSuccess: true,
    })
  },
}
