import { apiGet, type Reply } from '#/net/http.ts'
import type { MainTemplate, ServerPage } from '#/store/template.ts'

/** A picture that the operator links to somewhere. */
export interface TileEntry {
  img: string
  /** 3 a web page, 4 a channel list, 6 an activity. */
  link_type: number
  id: number
  title?: string
  link?: string
}

/** Pages, banners and activities that the operator lays out. None of these reads needs a login. */
export const contentService = {
  async fetchDiyPage(type: number | null, id: number | string | null = null): Promise<ServerPage | null> {
    const reply = await apiGet<ServerPage>('/promotion/diy-page/get', { id, type })
    return reply && (reply.data ?? {})
  },

  /** The layout of goods detail pages. */
  fetchHomeDiyPage: (): Promise<ServerPage | null> => contentService.fetchDiyPage(5),

  /** The whole reply, since only one with code 0 may replace the template in use. */
  fetchUsedDiyTemplate: (version: string): Promise<Reply<MainTemplate> | null> =>
    apiGet('/promotion/diy-template/used', { type: 2, version }),

  async fetchTileList(): Promise<TileEntry[]> {
    return (await apiGet<TileEntry[]>('/ku/tile/list'))?.data ?? []
  },
}
