import { apiGet } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'

/** Messages of the operator to the signed-in user. */
export const notifyMessageApi = {
  async fetchUnreadMessageCount(): Promise<number> {
    if (!(await authorise())) return 0
    return (await apiGet<number>('/system/notify-message/app-get-unread-count'))?.data ?? 0
  },
}
