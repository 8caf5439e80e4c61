import { apiGet } from '#/net/http.ts'
import { count } from '#/net/schema.ts'
import { getAccessToken } from '#/store/session.ts'

/** Messages of the operator to the signed-in user. */
export const notifyMessageApi = {
  async fetchUnreadMessageCount(): Promise<number> {
    if (!(await getAccessToken())) return 0
    return apiGet('/system/notify-message/app-get-unread-count', { data: count })
  },
}
