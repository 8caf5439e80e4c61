import { apiGet } from '#/net/http.ts'
import { authorise } from './authorise.ts'

export const searchApi = {
  /** A short form of a link, or "" when there is none. The server reads the link percent-encoded. */
  async fetchShortLink(link: string): Promise<string> {
    await authorise()
    const query = { link: encodeURIComponent(link) }
    return (await apiGet<{ short_url?: string }>('/ku/shortLink', query))?.data?.short_url ?? ''
  },
}
