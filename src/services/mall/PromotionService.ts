/*
 * Reads the mall's promotions: group purchases, flash sales, goods for points, rewards, and the
 * activities that apply to one article. Each method sends a single GET and hands `apiGet` the
 * schema that the reply is read with; nothing is written and no state is kept between calls. Pages
 * and lists by ids are read with the goods schemas, details with the activity schemas, so a list
 * entry can't stand in for a detail.
 */
import { apiGet } from '#/net/http.ts'
import { listOf, listPage, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'
import {
  combinationActivity,
  pointActivity,
  rewardActivity,
  seckillActivity,
  spuActivity,
} from './activities.ts'
import {
  combinationRecord,
  combinationRecordDetail,
  combinationSummary,
  groupHead,
  groupStatus,
} from './groups.ts'
import { picture } from './picture.ts'
import { combinationGoods, pointGoods, seckillGoods } from './promotionGoods.ts'

/** A part of the day with flash sales of its own, from "10:00:00" to "12:00:00". */
const seckillConfig = record({
  id: needed(number),
  startTime: text,
  endTime: text,
  sliderPicUrls: listOf(needed(picture)),
})

export type SeckillConfig = Read<typeof seckillConfig>

/**
 * The `listPage` calls below aren't given this size, unlike the one for favourites, so a change
 * here has to be checked against what `listPage` assumes.
 */
const pageSize = 10

/** Leaves out ids of 0, which stand for none. */
const idOf = (id: number | undefined) => (id && id > 0 ? id : undefined)

/** Promotions of the mall. Where it says `ids` they are joined by ",". */
export const promotionService = {
  fetchCombinationActivityPage: (pageNo: number) =>
    apiGet('/promotion/combination-activity/page', {
      query: { pageNo, pageSize },
      data: listPage(combinationGoods),
    }),

  // `maybe` lets the reply be empty, so callers have to deal with undefined, as with the other
  // details below.
  fetchCombinationActivityDetail: (id: number) =>
    apiGet('/promotion/combination-activity/get-detail', { query: { id }, data: maybe(combinationActivity) }),

  // Gets several activities in one request, with "3,8" for 3 and 8, and returns a plain list
  // without paging.
  promotionServiceListCombinationActivities: (ids: string) =>
    apiGet('/promotion/combination-activity/list-by-ids', { query: { ids }, data: listOf(combinationGoods) }),

  fetchCombinationRecordSummary: () =>
    apiGet('/promotion/combination-record/get-summary', { data: combinationSummary }),

  // `status` doesn't go through `idOf`, because 0 is a state of its own here, that of open groups:
  // it is sent as status=0. Leave the argument out to ask for no particular state.
  fetchCombinationRecordPage: (pageNo: number, status?: number) =>
    apiGet('/promotion/combination-record/page', {
      query: { pageNo, pageSize, status },
      data: listPage(combinationRecord),
    }),

  fetchCombinationRecordDetail: (id: number) =>
    apiGet('/promotion/combination-record/get-detail', {
      query: { id },
      data: maybe(combinationRecordDetail),
    }),

  /** Groups that can be joined; of all activities when none is named. */
  fetchCombinationHeadList: (activityId?: number) =>
    apiGet('/promotion/combination-record/get-head-list', {
      query: { status: groupStatus.open, count: 20, activityId: idOf(activityId) },
      data: listOf(groupHead),
    }),

  fetchSeckillConfigList: () => apiGet('/promotion/seckill-config/list', { data: listOf(seckillConfig) }),

  // A `configId` of 0 means the whole day: `idOf` makes it undefined and the query is just
  // pageNo=1&pageSize=10, while 7 would add configId=7.
  fetchSeckillActivityPage: (pageNo: number, configId?: number) =>
    apiGet('/promotion/seckill-activity/page', {
      query: { pageNo, pageSize, configId: idOf(configId) },
      data: listPage(seckillGoods),
    }),

  fetchSeckillActivityDetail: (id: number) =>
    apiGet('/promotion/seckill-activity/get-detail', { query: { id }, data: maybe(seckillActivity) }),

  promotionServiceListSeckillActivities: (ids: string) =>
    apiGet('/promotion/seckill-activity/list-by-ids', { query: { ids }, data: listOf(seckillGoods) }),

  fetchPointActivityPage: (pageNo: number) =>
    apiGet('/promotion/point-activity/page', { query: { pageNo, pageSize }, data: listPage(pointGoods) }),

  fetchPointActivityDetail: (id: number) =>
    apiGet('/promotion/point-activity/get-detail', { query: { id }, data: maybe(pointActivity) }),

  promotionServiceListPointActivities: (ids: string) =>
    apiGet('/promotion/point-activity/list-by-ids', { query: { ids }, data: listOf(pointGoods) }),

  /** The path speaks of goods, but it takes the id of the activity. */
  fetchRewardActivity: (id: number) =>
    apiGet('/promotion/reward-activity/list-by-spu-id', { query: { id }, data: maybe(rewardActivity) }),

  // Takes the id of goods, not of an activity, and gives a list, since more than one activity can
  // apply to the same goods.
  fetchActivitiesBySpuId: (spuId: number) =>
    apiGet('/promotion/activity/list-by-spu-id', { query: { spuId }, data: listOf(spuActivity) }),
}
