import type { ReactNode } from 'react'
import type { RouteArguments } from '#/navigator/Entry.ts'
import type { PlatformName } from '#/rebate/lists/platformLists.ts'
import { LaterPage } from './LaterPage.tsx'
import { type Page, page } from './page.tsx'
import { SplashPage } from './start/SplashPage.tsx'

/** Every route name of the application with its page. A page reads what it needs of its arguments. */
const pages: Record<string, Page> = {
  '/': SplashPage,
  '/index': page(async () => (await import('./index/IndexPage.tsx')).IndexPage),
  '/customHomePage': page(async () => (await import('#/pages/home/CustomHomePage.tsx')).CustomHomePage),
  '/customDirPage': page(async () => (await import('#/pages/CustomDirPage.tsx')).CustomDirPage),
  '/customDirKeepAlivePage': page(async () => (await import('#/pages/CustomDirPage.tsx')).CustomDirPage),
  '/listTb': platformList('tb'),
  '/listJd': platformList('jd'),
  '/listPdd': platformList('pdd'),
  '/listDy': platformList('dy'),
  '/listVipShop': platformList('vip'),
  '/listIf': platformList('idleFish'),
  '/magicCubePage': page(async () => (await import('#/pages/cubes/MagicCubePage.tsx')).MagicCubePage),
  '/basicHome': page(async () => (await import('./basicMode/BasicHomePage.tsx')).BasicHomePage),
  '/basicModePage': page(async () => (await import('./basicMode/BasicModePage.tsx')).BasicModePage),
  '/basicSettings': page(async () => (await import('./basicMode/BasicSettingsPage.tsx')).BasicSettingsPage),
  '/webview': page(async () => (await import('#/ui/web/WebviewPage.tsx')).WebviewPage),
  '/alipayWebview': page(async () => (await import('#/ui/web/AlipayWebviewPage.tsx')).AlipayWebviewPage),
}

function platformList(platform: PlatformName) {
  return page(async () => (await import('#/rebate/lists/PlatformListPage.tsx')).platformListPage(platform))
}

/** Pages that are still to come. */
const laterPages = new Set([
  '/listDyLocal',
  '/search',
  '/mePage',
  '/pointsMall',
  '/pointsMallDetail',
  '/createOrder',
  '/iosPayment',
  '/idCard',
  '/blankPage',
  '/waimai',
  '/meiTuanPage',
  '/listNine',
  '/listInspectGoods',
  '/listBrandSale',
  '/listPickLeak',
  '/listMini',
  '/listBigCoupon',
  '/listDdq',
  '/listTop',
  '/listTopKeepAlivePage',
  '/listRanking',
  '/listRankingKeepAlivePage',
  '/listJdRanking',
  '/listJdRankingKeepAlivePage',
  '/kuCustomPage',
  '/searchResult',
  '/aliRed',
  '/waimaiNewPage',
  '/didiActivityPage',
  '/mtActivityPage',
  '/baodanListPage',
  '/baodanDetailPage',
  '/baodanSuccessPage',
  '/baodanTaskPage',
  '/signInPage',
  '/userTaskPage',
  '/userTaskHbListPage',
  '/userTaskHbHelpPage',
  '/userHbListPage',
  '/zeroBuyPage',
  '/zeroDetailPage',
  '/taoRedPage',
  '/detail',
  '/detailJD',
  '/detailPDD',
  '/detailDY',
  '/detailVIP',
  '/detailIf',
  '/sellPage',
  '/helpFanliPage',
  '/helpPage',
  '/helpContentPage',
  '/helpVideo',
  '/messageCenter',
  '/moneyList',
  '/koulingPage',
  '/orderRetrieval',
  '/addressList',
  '/createAddress',
  '/fans',
  '/fansDetailPage',
  '/leader',
  '/leaderApply',
  '/leaderTeamSummary',
  '/leaderTeamMember',
  '/leaderRealnameAuth',
  '/leaderExperience',
  '/aboutUs',
  '/feedback',
  '/collectPage',
  '/footPage',
  '/feeTabPage',
  '/feePage',
  '/sharePage',
  '/accountCancel',
  '/nickname',
  '/realName',
  '/authPage',
  '/settings',
  '/phonePage',
  '/phoneCodePage',
  '/spreadPage',
  '/orderList',
  '/personalPage',
  '/login',
  '/integralList',
  '/loginSecond',
  '/loginThird',
  '/loginCode',
  '/openShop',
  '/openShopDetail',
  '/shopAuthPage',
  '/shopContractPage',
  '/signaturePage',
  '/cashierPage',
  '/addCard',
  '/verifyaddCard',
  '/supportBankList',
  '/payWebview',
  '/cashIndex',
  '/cashPage',
  '/cashResult',
  '/cashRecord',
  '/cityList',
  '/mallGoodsListPage',
  '/mallCategoryPage',
  '/mallCategoryKeepAlivePage',
  '/mallGoodsDetailPage',
  '/mallCartPage',
  '/mallCartKeepAlivePage',
  '/mallOrderConfirmPage',
  '/mallCashierPage',
  '/mallOrderListPage',
  '/mallOrderDetailPage',
  '/mallAfterSaleListPage',
  '/mallAfterSaleApplyPage',
  '/mallAfterSaleDetailPage',
  '/mallAfterSaleLogPage',
  '/mallAfterSaleReturnDeliveryPage',
  '/mallExpressLogPage',
  '/mallPayResultPage',
  '/mallAddressListPage',
  '/mallAddressEditPage',
  '/mallPickUpStoreListPage',
  '/mallPickUpStoreDetailPage',
  '/mallPickUpVerifyPage',
  '/mallBrokerageIndexPage',
  '/mallBrokerageGoodsPage',
  '/mallBrokerageOrderPage',
  '/mallBrokerageTeamPage',
  '/mallBrokerageWalletPage',
  '/mallBrokerageWithdrawPage',
  '/mallBrokerageRankingPage',
  '/mallBrokeragePromoterPage',
  '/mallBrokerageTeamMemberDetailPage',
  '/mallFavoriteListPage',
  '/mallHistoryListPage',
  '/mallCouponListPage',
  '/mallCouponDetailPage',
  '/mallWalletPage',
  '/mallRechargePage',
  '/mallRechargeLogPage',
  '/mallPointPage',
  '/mallCommentListPage',
  '/mallCommentAddPage',
  '/mallSeckillListPage',
  '/mallCombinationListPage',
  '/mallGrouponDetailPage',
  '/mallMyGrouponPage',
  '/mallRewardActivityPage',
  '/mallPointProductListPage',
  '/mallSignInPage',
  '/kefuChatPage',
  '/priceAlertPage',
  '/priceAlertKeepAlivePage',
  '/aiAssistantPage',
  '/aiHomeKeepAlivePage',
  '/aiPreferencePage',
  '/articlePage',
])

/** Some pages take fixed values, whatever they are opened with. */
const fixedArguments: Record<string, RouteArguments> = {
  '/listRankingKeepAlivePage': { showArrowBack: false },
  '/listJdRankingKeepAlivePage': { showArrowBack: false },
  '/priceAlertKeepAlivePage': { showArrowBack: false },
}

/** So do some more when they stand in a tab of the index page. */
const embeddedArguments: Record<string, RouteArguments> = {
  '/listDyLocal': { showArrowBack: false },
  '/search': { showArrowBack: false, autoFocus: false },
  '/listRanking': { showArrowBack: false },
  '/listJdRanking': { showArrowBack: false },
}

/** The view of a route name, or nothing for a name that no page has. */
export function pageForRoute(
  name: string,
  args: RouteArguments = {},
  embedded = false,
): ReactNode | undefined {
  const Page = pages[name]
  if (Page) return <Page args={(embedded && embeddedArguments[name]) || fixedArguments[name] || args} />
  return laterPages.has(name) ? <LaterPage name={name} embedded={embedded} /> : undefined
}

/** What users open first. */
/** What the start leads to, and what is probably opened from there. */
const firstPages = ['/index', '/customHomePage']
const likelyPages = [
  '/listTb',
  '/customDirPage',
  '/search',
  '/searchResult',
  '/mePage',
  '/detail',
  '/login',
  '/webview',
]

/** Fetches the code of pages before they are opened, so that they open without a wait. */
async function preloadPages(names: string[]) {
  for (const name of names) await pages[name]?.preload?.()
}

export const preloadFirstPages = () => preloadPages(firstPages)
export const preloadLikelyPages = () => preloadPages(likelyPages)
