/*
 * Describes two rankings to `rankingPage`, which turns each into a page component when the module
 * loads. They differ in their service, in the fields that identify a category and in the line on
 * the podium.
 */
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { goodsDisplayTitle, salesText } from '#/ui/goods/goodsTexts.ts'
import { rankingPage } from './rankingPage.tsx'

/** Places per request. */
const pageSize = 20

export const RankingPage = rankingPage({
  title: '实时榜单',
  subtitle: '全网热销 · 每10分钟更新',
  fetchCategories: channelListApi.fetchRankingCate,
  // A category without `cid` is asked for with null.
  fetchGoods: (page, { cid = null, rankType }) =>
    channelListApi.fetchRankingList(page, cid, rankType, pageSize),
  titleOf: goodsDisplayTitle,
  podiumLineOf: ({ sales }) => salesText(sales),
  pictureSize: '_310x310',
})

export const JdRankingPage = rankingPage({
  title: '京东榜单',
  subtitle: '全网热销 · 每2小时更新',
  fetchCategories: jdApi.fetchJdRankCate,
  fetchGoods: (page, { rankId }) => jdApi.fetchJdRankList(page, rankId, pageSize),
  titleOf: ({ title = '' }) => title,
  // Here the title also fills the line under the price.
  podiumLineOf: ({ title = '' }) => title,
  pictureSize: '',
})
