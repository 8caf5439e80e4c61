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

/** A picture that the home tab shows on top of itself, once a day. */
export interface ActivityPopup {
  id: number
  img: string
  enabled: number
  /** 1: its small icon at the edge of the page shakes. */
  isBeat?: number
  /** Chooses the kind of link that `activityId` is. */
  type?: number
  width?: number
  height?: number
  activityId?: string
}

/** An activity on an outside platform. */
export interface ActivityMeeting {
  /** 1 Taobao, 2 JD, 5 Vipshop, 9 Douyin. */
  terrace?: number
  activity_id?: string
  activity_url?: string
  extra_activity_id?: string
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

  async fetchActivityPopups(): Promise<ActivityPopup[]> {
    return (await apiGet<ActivityPopup[]>('/app/activity/list'))?.data ?? []
  },

  async fetchActivityMeeting(id: string | number): Promise<ActivityMeeting> {
    const options = { timeout: 15_000 }
    const reply = await apiGet<{ meeting?: ActivityMeeting }>('/ku/activity/detail', { id }, options)
    return reply?.data?.meeting ?? {}
  },
}
