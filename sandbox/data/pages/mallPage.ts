/*
 * Describes the shop page as plain data: a title bar, a swiper of entries, coupons, then blocks of
 * goods that each follow a heading of their own. The headings come from one helper and the outer
 * margins from one shared object, so a change to either reaches all the blocks that use it. Goods,
 * coupons and activities are named here by id alone, so those ids have to exist in the data that
 * answers for them.
 */
import { icon } from '../../pictures/addresses.ts'
import { round } from './round.ts'

/**
 * No bottom margin is set, because the gap between two blocks comes from the top margin of the
 * lower one. The last block adds its own marginBottom. Several blocks hold this very object, so
 * copy it with a spread before changing a value for one of them.
 */
const sides = { marginLeft: 12, marginRight: 12, marginTop: 8 }

/**
 * A heading takes no values from the shared margins; its left margin of 16 sets the text 4 further
 * in than the blocks at 12. An empty description is allowed, as the last heading shows.
 */
const title = (text: string, description: string) => ({
  id: 'TitleBar',
  property: {
    title: text,
    description,
    titleWeight: 600,
    marginLeft: 16,
    height: 52,
    style: { bgColor: 'rgba(255,255,255,0)' },
  },
})

/** The operator's own shop: ways into it, coupons and goods in promotions. */
export const mallPage = {
  id: 15,
  property: {
    components: [
      {
        id: 'AppSearchBar',
        property: { barType: '1', text: '自营商城', textSize: 18, backgroundColor: '', style: {} },
      },
      {
        id: 'AppMenuSwiper',
        property: {
          column: 5,
          row: 2,
          iconSize: 46,
          list: [
            { title: '全部分类', url: '/mallCategoryPage', iconUrl: icon('storage', 1) },
            { title: '领券中心', url: '/mallCouponListPage', iconUrl: icon('tissue', 3) },
            { title: '食品', url: '/mallGoodsListPage?categoryId=6', iconUrl: icon('nuts', 1) },
            { title: '收藏', url: '/mallFavoriteListPage', iconUrl: icon('lipstick', 7), isLogin: true },
            { title: '限时秒杀', url: '/mallSeckillListPage', iconUrl: icon('phone', 3) },
            { title: '拼团活动', url: '/mallCombinationListPage', iconUrl: icon('milk', 5) },
            { title: '积分商城', url: '/mallPointProductListPage', iconUrl: icon('mug', 6) },
            { title: '每日签到', url: '/mallSignInPage', iconUrl: icon('snacks', 2), isLogin: true },
            { title: '我的钱包', url: '/mallWalletPage', iconUrl: icon('bag', 4), isLogin: true },
            { title: '自提核销', url: '/mallPickUpVerifyPage', iconUrl: icon('storage', 5), isLogin: true },
          ],
          style: { ...sides, ...round(12), bgColor: '#ffffff', paddingTop: 10, paddingBottom: 6 },
        },
      },
      { id: 'CouponCard', property: { couponIds: [1, 2, 3], textColor: '#c2410c', style: sides } },
      title('限时秒杀', '每两小时一场'),
      {
        id: 'PromotionSeckill',
        property: { activityIds: [1000011, 1000041], fields: { stock: { show: true } }, style: sides },
      },
      title('多人拼团', '约上好友更便宜'),
      {
        id: 'PromotionCombination',
        property: { activityIds: [1000023, 1000123], layoutType: 'twoCol', style: sides },
      },
      title('积分兑换', '积分也能当钱花'),
      {
        id: 'PromotionPoint',
        property: { activityIds: [1000039, 1000139], layoutType: 'oneColSmallImg', style: sides },
      },
      title('店长推荐', ''),
      {
        id: 'ProductList',
        property: {
          spuIds: [100_066, 100_070, 100_012, 100_033, 100_007, 100_018],
          layoutType: 'threeCol',
          style: { ...sides, marginBottom: 12 },
        },
      },
    ],
  },
}
