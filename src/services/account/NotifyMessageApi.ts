import * as v from 'valibot'
import { apiGet, apiPut } from '#/net/http.ts'
import { code, count, flag, listOf, needed, number, type Read, record, text, time } from '#/net/schema.ts'

const notifyMessage = record({
  id: needed(number),
  /** Who sends it. */
  templateNickname: v.optional(needed(text), '系统通知'),
  templateContent: text,
  readStatus: flag,
  createTime: time,
})

export type NotifyMessage = Read<typeof notifyMessage>

/** A kind of messages; its `value` is their `templateType`. */
const notifyTemplateType = record({ value: code, label: v.optional(needed(text), '未知分类') })

interface MessageQuery {
  templateType: number
  pageNo?: number
  pageSize?: number
  /** False: only those that are still to be read. */
  readStatus?: false
}

const fetchMyMessages = ({ pageNo = 1, pageSize = 1, ...query }: MessageQuery) =>
  apiGet('/system/notify-message/app-my-page', {
    query: { pageNo, pageSize, ...query },
    data: record({ list: listOf(notifyMessage), total: count }),
  })

/** Settles once the server has noted what was read, or failed to: until then it counts that as unread. */
let marking: Promise<unknown> = Promise.resolve()

/** Messages of the operator to the signed-in user. */
export const notifyMessageApi = {
  async fetchUnreadMessageCount(): Promise<number> {
    await marking
    return apiGet('/system/notify-message/app-get-unread-count', { data: count, forGuest: 0 })
  },

  fetchNotifyTemplateTypes: () =>
    apiGet('/system/dict-data/type', {
      query: { type: 'system_notify_template_type' },
      data: listOf(notifyTemplateType),
    }),

  /** Settles once nothing that was read is still to be noted. */
  whenMarked: () => marking,

  async fetchUnreadCountByTemplate(templateType: number): Promise<number> {
    return (await fetchMyMessages({ templateType, readStatus: false })).total
  },

  async fetchLatestMessageByTemplate(templateType: number): Promise<NotifyMessage | undefined> {
    return (await fetchMyMessages({ templateType })).list[0]
  },

  fetchMessagePage: (pageNo: number, templateType: number) =>
    fetchMyMessages({ templateType, pageNo, pageSize: 20 }),

  markMessagesRead(ids: number[]) {
    const request = apiPut('/system/notify-message/app-update-read', { query: { ids: ids.join(',') } })
    marking = Promise.allSettled([marking, request])
    return request
  },
}
