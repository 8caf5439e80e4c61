import { table } from '#/lib/table.ts'
import { lateView, type View } from '#/ui/lateView.tsx'
import { AppPlaceholder } from './AppPlaceholder.tsx'
import { DiyBrandImageBar } from './blocks/DiyBrandImageBar.tsx'
import { DiyPeopleBuyImageBar } from './blocks/DiyPeopleBuyImageBar.tsx'
import { DiyZeroBuyImageBar } from './blocks/DiyZeroBuyImageBar.tsx'
import { DiyTopMagicCube } from './cubes/DiyTopMagicCube.tsx'
import { MagicCube } from './cubes/MagicCube.tsx'
import { HotZone } from './HotZone.tsx'
import { AppCarousel } from './media/AppCarousel.tsx'
import { DiyImageActivity } from './media/DiyImageActivity.tsx'
import { BuildMenuListComponent } from './menus/BuildMenuListComponent.tsx'
import { DiyGradientMenuGrid } from './menus/DiyGradientMenuGrid.tsx'
import { HotWordBarComponent } from './menus/HotWordBarComponent.tsx'
import { MenuSwiperComponent } from './menus/MenuSwiperComponent.tsx'
import { MenuTabGridComponent } from './menus/MenuTabGridComponent.tsx'
import { Divider } from './texts/Divider.tsx'
import { NoticeBar } from './texts/NoticeBar.tsx'
import { TitleBar } from './texts/TitleBar.tsx'

// Few pages have these, so their code comes with the first of them.
const AppActivityPage = lateView(async () => (await import('./blocks/AppActivityPage.tsx')).AppActivityPage)
const AppPriceTrend = lateView(async () => (await import('./goodsDetail/AppPriceTrend.tsx')).AppPriceTrend)
const BuildPromotionArticle = lateView(
  async () => (await import('./article/BuildPromotionArticle.tsx')).BuildPromotionArticle,
)
const DiyNewUserZone = lateView(async () => (await import('./blocks/DiyNewUserZone.tsx')).DiyNewUserZone)
const DiyProductCard = lateView(async () => (await import('./blocks/DiyProductCard.tsx')).DiyProductCard)
const DiyCouponCard = lateView(async () => (await import('./mall/DiyCouponCard.tsx')).DiyCouponCard)
const DiyProductList = lateView(async () => (await import('./mall/DiyProductList.tsx')).DiyProductList)
const PromotionSeckill = lateView(
  async () => (await import('./mall/PromotionProductWidget.tsx')).PromotionSeckill,
)
const PromotionCombination = lateView(
  async () => (await import('./mall/PromotionProductWidget.tsx')).PromotionCombination,
)
const PromotionPoint = lateView(
  async () => (await import('./mall/PromotionProductWidget.tsx')).PromotionPoint,
)
const DiyVideoPlayer = lateView(async () => (await import('./media/DiyVideoPlayer.tsx')).DiyVideoPlayer)

/**
 * A component of a server page: it gets its own settings, loads its own data and frames itself. Each
 * names the settings that it reads, so none of them fits all.
 */
type PageComponentView = View<{ property: never }>

/**
 * The view of each type of component; a type that is not here draws nothing. The user's own page knows some more:
 * see `meComponents.tsx`. `DirPage` draws what belongs to the frame of a page: search bar, goods list, popover and
 * floating button.
 */
export const componentViews: Record<string, PageComponentView> = table({
  AppActivityPage,
  AppBrandImageBar: DiyBrandImageBar,
  AppCarousel,
  AppGradientMenuGrid: DiyGradientMenuGrid,
  AppHotWordBar: HotWordBarComponent,
  AppImageActivity: DiyImageActivity,
  AppMagicCube: MagicCube,
  AppMenuList: BuildMenuListComponent,
  AppMenuSwiper: MenuSwiperComponent,
  AppMenuTabGrid: MenuTabGridComponent,
  AppNewUserZone: DiyNewUserZone,
  AppPeopleBuyImageBar: DiyPeopleBuyImageBar,
  AppPlaceholder,
  AppPriceTrend,
  AppProductCard: DiyProductCard,
  AppTopMagicCube: DiyTopMagicCube,
  AppZeroBuyImageBar: DiyZeroBuyImageBar,
  CouponCard: DiyCouponCard,
  Divider,
  HotZone,
  NoticeBar,
  ProductList: DiyProductList,
  PromotionArticle: BuildPromotionArticle,
  PromotionCombination,
  PromotionPoint,
  PromotionSeckill,
  TitleBar,
  VideoPlayer: DiyVideoPlayer,
})
