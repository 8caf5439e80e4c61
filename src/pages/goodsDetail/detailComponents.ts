import { componentViews } from '../components.tsx'
import { AppDetailBanner } from './AppDetailBanner.tsx'

/** What the operator can put on a page of goods: the components of all pages, and some of its own. */
export const detailComponentViews: typeof componentViews = {
  ...componentViews,
  AppDetailBanner,
}
