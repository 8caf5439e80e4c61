import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { asSent, code, flag, listOf, type Read, record, text, time } from '#/net/schema.ts'
import { settings } from '#/settings.ts'
import { getAccessToken } from '#/store/session.ts'
import { uploadFileData } from '../uploadFileData.ts'

export const senders = { user: 1, agent: 2 }

export const kefuMessage = record({
  id: asSent,
  createTime: time,
  /** One of `senders`. */
  senderType: code,
  /** The agent has read what the user wrote. */
  readStatus: flag,
  /** One of `contentTypes`. */
  contentType: code,
  content: text,
  senderAvatar: text,
})

export type KefuMessage = Read<typeof kefuMessage>

const pageSize = 20

/** The next page is asked for with the time of the oldest message, as the server wrote it. */
const messagePage = v.pipe(
  listOf(record({ createTime: asSent })),
  v.transform((sent) => ({
    /** The newest first. */
    messages: v.parse(listOf(kefuMessage), sent),
    /** Undefined when there are no older ones. */
    cursor: sent.length < pageSize ? undefined : sent.at(-1)?.createTime,
  })),
)

export type KefuMessagePage = Read<typeof messagePage>

/** The chat with the operator's customer service. */
export const kefuService = {
  /** The newest messages, or those before the cursor of an earlier page. */
  fetchKefuMessages: (cursor?: string | number) =>
    apiGet('/promotion/kefu-message/list', {
      query: { limit: pageSize, createTime: cursor },
      data: messagePage,
    }),

  sendKefuMessage: (contentType: number, content: string) =>
    apiPost('/promotion/kefu-message/send', { body: { contentType, content } }),

  /** Returns where the server keeps the picture. */
  uploadChatFile: (picture: File) => uploadFileData(picture),

  /** Carries the token: it must stand in no log. "" for a guest. */
  async customerServiceSocketUrl(): Promise<string> {
    const token = encodeURIComponent(await getAccessToken())
    return token && `${settings.serverOrigin.replace('http', 'ws')}/infra/ws?token=${token}`
  },
}
