import { apiGet, apiPost, apiPut } from '#/net/http.ts'
import { loginMissingFailure } from '#/net/RequestFailure.ts'
import {
  asSent,
  code,
  count,
  fen,
  fenFromYuan,
  field,
  flag,
  listOf,
  listPage,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'
import { getAccessToken } from '#/store/session.ts'

interface UserFeedback {
  content: string
  type: string
  /** Where the server keeps the pictures. */
  imageUrls: string[]
}

/** What an opened red packet has brought: the reward of the order, and a red packet that rode on it. */
const openedRedPacket = record({ hb: fenFromYuan, taskHb: fenFromYuan })

/** How far the user is with a task; once it is done, its points can be claimed. */
export const taskStatus = { open: 0, done: 1, claimed: 2 } as const

/** Something that brings points once a day. */
const userTask = record({
  id: needed(asSent),
  name: text,
  point: count,
  /** What there is to do. */
  type: number,
  /** On the button of a task that is still to be done. */
  buttonText: text,
  /** `status` is one of `taskStatus`. */
  completedStatus: maybe(record({ status: number })),
})

/** A red packet that points can buy. */
const taskRedPacketConfig = record({
  id: needed(asSent),
  price: fen,
  /** What it costs. */
  point: count,
  description: text,
  /** How often a day. */
  daily: count,
})

/** A red packet that the user has bought with points. */
const taskRedPacket = record({
  id: needed(number),
  price: fen,
  expired: time,
  /** 1: it has been used on an order. */
  orderStatus: code,
})

export type UserTask = Read<typeof userTask>
export type TaskRedPacketConfig = Read<typeof taskRedPacketConfig>
export type TaskRedPacket = Read<typeof taskRedPacket>

/** Which red packets a list shows; without any, all. */
interface TaskRedPacketFilter {
  /** 0: not used yet, 1: used, 2: expired. */
  status?: number
  /** The reward of the order for which one is wanted. */
  fee?: string | number
}

const firstPage = { pageNo: 1, pageSize: 20 }

/** What users do for the operator, and the red packets that they get for it and for their orders. */
export const userTaskApi = {
  createUserFeedback: (feedback: UserFeedback) =>
    apiPost('/taokemember/user-feedback/create', { body: feedback }),

  fetchUserTaskPage: () =>
    apiGet('/taokemember/brindle-user-task/page', {
      query: firstPage,
      data: field('list', listOf(userTask)),
    }),

  /** Takes the points of a task that is done. */
  claimUserTask: (id: UserTask['id']) => apiPost('/taokemember/brindle-user-task/create', { body: { id } }),

  fetchUserTaskHbConfigPage: () =>
    apiGet('/taokemember/user-task-hb-config/page', {
      query: firstPage,
      data: field('list', listOf(taskRedPacketConfig)),
    }),

  /** Buys a red packet with points. */
  exchangeTaskRedPacket: (id: TaskRedPacketConfig['id']) =>
    apiPost('/taokemember/user-task-hb-record/create', { body: { hbConfigId: id } }),

  fetchHbRecordPage: (pageNo: number, { status, fee }: TaskRedPacketFilter) =>
    apiGet('/taokemember/user-task-hb-record/page', {
      query: { pageNo, pageSize: 10, status, fee },
      data: listPage(taskRedPacket),
    }),

  /** Whether the user has a red packet from tasks that can be used on an order. */
  fetchHbRecordHasRecord: (orderId: string, platform: string) =>
    apiGet('/taokemember/user-task-hb-record/hasRecord', { query: { orderId, platform }, data: flag }),

  /** Uses a red packet from tasks on an order. */
  submitHbRecordUpdate: (id: number, orderId: string, orderPlatform: string) =>
    apiPut('/taokemember/user-task-hb-record/update', { body: { id, orderId, orderPlatform } }),

  /** Takes the reward of an order. */
  async fetchOpenOrderRedPacket(orderId: string, platform: string) {
    if (!(await getAccessToken())) throw loginMissingFailure()
    return apiGet('/tk/order/open/hb', {
      query: { orderId, type: platform },
      data: openedRedPacket,
      needsSuccess: true,
    })
  },
}
