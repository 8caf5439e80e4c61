import { table } from '#/lib/table.ts'
import { componentViews } from '../components.tsx'
import { AppDetail } from './AppDetail.tsx'
import { AppDetailBanner } from './AppDetailBanner.tsx'
import { AppDetailCoupon } from './AppDetailCoupon.tsx'
import { AppDetailDesc } from './AppDetailDesc.tsx'
import { AppDetailImage } from './AppDetailImage.tsx'
import { AppDetailShop } from './AppDetailShop.tsx'
import { AppDetailSimilar } from './AppDetailSimilar.tsx'
import { AppDetailTop } from './AppDetailTop.tsx'

/** What the operator can put on a page of goods: the components of all pages, and some of its own. */
export const detailComponentViews: typeof componentViews = table({
  ...componentViews,
  AppDetail,
  AppDetailBanner,
  AppDetailCoupon,
  AppDetailDesc,
  AppDetailImage,
  AppDetailShop,
  AppDetailSimilar,
  AppDetailTop,
})
