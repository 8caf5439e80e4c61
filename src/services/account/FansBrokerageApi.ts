import { apiGet } from '#/net/http.ts'
import { listOf, needed, text } from '#/net/schema.ts'

/** The people whom the user has invited, and what they are invited with. */
export const fansBrokerageApi = {
  /** The pictures of the invitation posters. */
  fetchUserShare: () => apiGet('/tk/user/share', { data: listOf(needed(text)) }),
}
