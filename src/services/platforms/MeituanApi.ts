import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { asSent, listOf, needed, record, text } from '#/net/schema.ts'
import { readSavedLocation } from '#/services/location.ts'
import { fetchGoodsPage } from './goodsPages.ts'

/** Chooses a list of shops. */
export interface MeituanTopic {
  platform?: unknown
  bizLine?: unknown
  listTopiId?: unknown
}

/** Where an offer opens: a link of the app, a page of the mini program, a web page; "" where there is none. */
export interface MeituanLinks {
  app: string
  miniProgram: string
  web: string
}

const activityLinks = v.pipe(
  v.optional(record({ appPath: text, miniProgramPath: text, h5Path: text }), {}),
  v.transform((code): MeituanLinks => {
    return { app: code.appPath, miniProgram: code.miniProgramPath, web: code.h5Path }
  }),
)

/** Here the server names the links by number. */
const goodsLinks = v.pipe(
  v.optional(record({ 2: text, 3: text, 4: text }), {}),
  v.transform((word): MeituanLinks => ({ app: word[3], miniProgram: word[4], web: word[2] })),
)

const activity = record({ activityId: needed(asSent), img: text })

/** An activity that the operator has chosen for the application. */
const enabledActivity = record({ materialId: needed(asSent), outerTitle: text, listPic: text })

export const meituanApi = {
  async fetchMtGoodsListByField(pageNo: number, { platform, bizLine, listTopiId }: MeituanTopic) {
    const query = { platform, bizLine, listTopiId, pageNo, pageSize: 20, ...(await savedPosition()) }
    return fetchGoodsPage('/mt/goods/list', query)
  },

  /** `searchId` is the cursor that the page before brought. */
  async fetchMtGoodsSearch(pageNo: number, searchText: string, searchId: string, sortField: number | null) {
    const query = { searchText, sortField, searchId, pageNo, pageSize: 20, ...(await savedPosition()) }
    return fetchGoodsPage('/mt/goods/list', query)
  },

  /** `platform` and `bizLine` come with the goods and go back as they are. */
  fetchMtGoodsWord: (productViewSign: string, platform: unknown, bizLine: unknown) =>
    apiPost('/mt/goods/word', {
      body: { linkTypeList: [2, 3, 4], productViewSign, platform, bizLine },
      data: goodsLinks,
      needsSuccess: false,
    }),

  fetchMtActivityCode: (activityId: string) =>
    apiGet('/mt/activity/code', { query: { activityId }, data: activityLinks }),

  fetchMtActivityList: () => apiGet('/mt/activity/list', { data: listOf(activity) }),

  fetchMtEnabledList: () => apiGet('/app/mt/enabled-list', { data: listOf(enabledActivity) }),

  /** The activity that is the red packet for food delivery; "" when there is none. */
  fetchMtActivityHb: () => apiGet('/mt/activity/hb', { data: text }),
}

/** In millionths of a degree. */
async function savedPosition() {
  const position = await readSavedLocation()
  if (!position) return { longitude: null, latitude: null }
  const { longitude, latitude } = position
  return { longitude: Math.trunc(longitude * 1_000_000), latitude: Math.trunc(latitude * 1_000_000) }
}
