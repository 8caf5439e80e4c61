/*
 * Turns a route name and its arguments into the element to draw. `readRoute` checks the two, a tab
 * name is swapped for the page that it stands for, and the view found in `pages` gets the
 * arguments that were read. The table is built once, when the module is evaluated, but the code of
 * nearly every page sits behind a dynamic import in its loader; only the splash and blank pages
 * are imported directly. The preload functions go through the same table, so they work on the very
 * views that are drawn later.
 */
import type { ComponentType, ReactNode } from 'react'
import type { RouteArguments } from '#/navigator/Entry.ts'
import { type ArgumentsOf, type RouteName, readRoute } from '#/navigator/routes.ts'
import { IndexTabContent } from '#/navigator/tabPlace.tsx'
import type { Platform } from '#/services/platforms/platform.ts'
import { lateView, type View } from '#/ui/lateView.tsx'
import { BlankPage } from './BlankPage.tsx'
import { SplashPage } from './start/SplashPage.tsx'

/** A page comes with its code, and the first one also with the styles that the first tab can do without. */
function page<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  // What is handed over is a function and not a promise, so building the table doesn't itself
  // start an import for each page. When the loader runs is left to `lateView`, whether for a first
  // opening or for a preload.
  return lateView<Props>(async () => {
    // Both imports start at once, and the view is handed on only when both are done, so a page
    // isn't drawn before its styles. If either fails, the whole loader fails. The stylesheet's own
    // result isn't needed, so only the first place is taken out. Since a module is loaded once,
    // later pages wait for their own code alone. '/index' and '/customHomePage' call `lateView`
    // directly and so don't wait for these styles.
    const [view] = await Promise.all([load(), import('#/ui/pages.css')])
    return view
  })
}

/** Names under which pages look as they do in a tab, wherever they are opened. */
const tabNames = {
  '/listRankingKeepAlivePage': '/listRanking',
  '/listJdRankingKeepAlivePage': '/listJdRanking',
  '/listTopKeepAlivePage': '/listTop',
  '/priceAlertKeepAlivePage': '/priceAlertPage',
  '/mallCategoryKeepAlivePage': '/mallCategoryPage',
  '/mallCartKeepAlivePage': '/mallCartPage',
} as const

/**
 * All route names but the six that `tabNames` redirects. `pages` is typed over this set, so a new
 * route without a page is a type error until it gets an entry either there or in `tabNames`. For
 * example, '/listTopKeepAlivePage' is taken out and has no entry of its own, while '/listTop'
 * stays in and must have one. The preload lists use the type too, so a redirected name can't be
 * put in them.
 */
type PageName = Exclude<RouteName, keyof typeof tabNames>

/**
 * Made once and entered under two names, '/customDirPage' and '/customDirKeepAlivePage', so both
 * lead to the same component. Preloading the first name, as `likelyPages` does, therefore works on
 * the view that the second one draws as well. Neither name is in `tabNames`, so `pageForRoute`
 * puts no `IndexTabContent` around this page, whichever of the two opens it.
 */
const customDirPage = page(async () => (await import('#/pages/CustomDirPage.tsx')).CustomDirPage)
/**
 * Shared in the same way by '/aiAssistantPage' and '/aiHomeKeepAlivePage'. Neither is in a preload
 * list, so its code is first asked for when one of them is opened, unless something else loads the
 * module before.
 */
const aiAssistantPage = page(async () => (await import('#/assistant/ai/AiAssistantPage.tsx')).AiAssistantPage)

/** The page of each route. */
const pages: { [Name in PageName]: View<{ args: ArgumentsOf<Name> }> } = {
  '/': SplashPage,
  '/index': lateView(async () => (await import('./index/IndexPage.tsx')).IndexPage),
  '/customHomePage': lateView(async () => (await import('#/pages/home/CustomHomePage.tsx')).CustomHomePage),
  '/customDirPage': customDirPage,
  '/customDirKeepAlivePage': customDirPage,
  '/mePage': page(async () => (await import('#/pages/me/MePage.tsx')).MePage),
  '/listTb': platformList('tb'),
  '/listJd': platformList('jd'),
  '/listPdd': platformList('pdd'),
  '/listDy': platformList('dy'),
  '/listVipShop': platformList('vip'),
  '/listIf': platformList('idleFish'),
  '/listRanking': page(async () => (await import('#/rebate/rankings/rankings.ts')).RankingPage),
  '/listJdRanking': page(async () => (await import('#/rebate/rankings/rankings.ts')).JdRankingPage),
  '/listTop': page(async () => (await import('#/rebate/channels/channels.tsx')).TopListPage),
  '/listBrandSale': page(async () => (await import('#/rebate/channels/channels.tsx')).BrandSalePage),
  '/listBigCoupon': page(async () => (await import('#/rebate/channels/channels.tsx')).BigCouponListPage),
  '/listInspectGoods': page(
    async () => (await import('#/rebate/channels/channels.tsx')).InspectGoodsListPage,
  ),
  '/listMini': page(async () => (await import('#/rebate/channels/channels.tsx')).MiniListPage),
  '/listNine': page(async () => (await import('#/rebate/channels/channels.tsx')).NineListPage),
  '/kuCustomPage': page(async () => (await import('#/rebate/channels/channels.tsx')).CustomGoodsListPage),
  '/listPickLeak': page(
    async () => (await import('#/rebate/pickLeak/PickLeakListPage.tsx')).PickLeakListPage,
  ),
  '/listDdq': page(async () => (await import('#/rebate/flashRounds/DdqListPage.tsx')).DdqListPage),
  '/listDyLocal': page(
    async () => (await import('#/rebate/localLife/LocalLifeListPage.tsx')).LocalLifeListPage,
  ),
  '/magicCubePage': page(async () => (await import('#/pages/cubes/MagicCubePage.tsx')).MagicCubePage),
  '/basicHome': page(async () => (await import('./basicMode/BasicHomePage.tsx')).BasicHomePage),
  '/basicModePage': page(async () => (await import('./basicMode/BasicModePage.tsx')).BasicModePage),
  '/basicSettings': page(async () => (await import('./basicMode/BasicSettingsPage.tsx')).BasicSettingsPage),
  '/webview': page(async () => (await import('#/ui/web/WebviewPage.tsx')).WebviewPage),
  '/collectPage': page(async () => (await import('#/account/favourites/GoodsRelationPage.tsx')).CollectPage),
  '/footPage': page(async () => (await import('#/account/favourites/GoodsRelationPage.tsx')).FootprintPage),
  '/aliRed': page(async () => (await import('#/activities/redPackets/AliRedPage.tsx')).AliRedPage),
  '/taoRedPage': page(async () => (await import('#/activities/redPackets/TaoRedPage.tsx')).TaoRedPage),
  '/waimai': page(async () => (await import('#/activities/takeaway/redPacketPages.ts')).WaimaiPage),
  '/meiTuanPage': page(async () => (await import('#/activities/takeaway/redPacketPages.ts')).MeiTuanPage),
  '/waimaiNewPage': page(async () => (await import('#/activities/takeaway/WaimaiNewPage.tsx')).WaimaiNewPage),
  '/mtActivityPage': page(async () => (await import('#/activities/offers/offerPages.ts')).MtActivityPage),
  '/didiActivityPage': page(async () => (await import('#/activities/offers/offerPages.ts')).DidiActivityPage),
  '/baodanListPage': page(
    async () => (await import('#/activities/freeMeals/list/BaodanListPage.tsx')).BaodanListPage,
  ),
  '/baodanDetailPage': page(
    async () => (await import('#/activities/freeMeals/detail/BaodanDetailPage.tsx')).BaodanDetailPage,
  ),
  '/baodanSuccessPage': page(
    async () => (await import('#/activities/freeMeals/signups/BaodanSuccessPage.tsx')).BaodanSuccessPage,
  ),
  '/baodanTaskPage': page(
    async () => (await import('#/activities/freeMeals/signups/BaodanTaskPage.tsx')).BaodanTaskPage,
  ),
  '/settings': page(async () => (await import('#/account/settings/SettingsPage.tsx')).SettingsPage),
  '/aboutUs': page(async () => (await import('#/account/settings/AboutUsPage.tsx')).AboutUsPage),
  '/sharePage': page(async () => (await import('#/account/invite/SharePage.tsx')).SharePage),
  '/fans': page(async () => (await import('#/team/fans/FansPage.tsx')).FansPage),
  '/fansDetailPage': page(async () => (await import('#/team/fans/FansDetailPage.tsx')).FansDetailPage),
  '/mallBrokerageIndexPage': page(
    async () => (await import('#/team/brokerage/centre/MallBrokerageIndexPage.tsx')).MallBrokerageIndexPage,
  ),
  '/mallBrokerageWalletPage': page(
    async () => (await import('#/team/brokerage/wallet/MallBrokerageWalletPage.tsx')).MallBrokerageWalletPage,
  ),
  '/mallBrokerageWithdrawPage': page(
    async () =>
      (await import('#/team/brokerage/withdraw/MallBrokerageWithdrawPage.tsx')).MallBrokerageWithdrawPage,
  ),
  '/mallBrokerageGoodsPage': page(
    async () => (await import('#/team/brokerage/goods/MallBrokerageGoodsPage.tsx')).MallBrokerageGoodsPage,
  ),
  '/mallBrokerageOrderPage': page(
    async () => (await import('#/team/brokerage/orders/MallBrokerageOrderPage.tsx')).MallBrokerageOrderPage,
  ),
  '/mallBrokerageRankingPage': page(
    async () => (await import('#/team/brokerage/rankings/rankingPage.tsx')).MallBrokerageRankingPage,
  ),
  '/mallBrokeragePromoterPage': page(
    async () => (await import('#/team/brokerage/rankings/rankingPage.tsx')).MallBrokeragePromoterPage,
  ),
  '/mallBrokerageTeamPage': page(
    async () => (await import('#/team/brokerage/team/MallBrokerageTeamPage.tsx')).MallBrokerageTeamPage,
  ),
  '/mallBrokerageTeamMemberDetailPage': page(
    async () =>
      (await import('#/team/brokerage/team/MallBrokerageTeamMemberDetailPage.tsx'))
        .MallBrokerageTeamMemberDetailPage,
  ),
  '/leaderTeamSummary': page(
    async () => (await import('#/team/leader/LeaderTeamSummaryPage.tsx')).LeaderTeamSummaryPage,
  ),
  '/leaderTeamMember': page(
    async () => (await import('#/team/leader/LeaderTeamMemberPage.tsx')).LeaderTeamMemberPage,
  ),
  '/leaderExperience': page(
    async () => (await import('#/team/leader/LeaderExperiencePage.tsx')).LeaderExperiencePage,
  ),
  '/leader': page(async () => (await import('#/team/leader/programme/LeaderPage.tsx')).LeaderPage),
  '/leaderApply': page(
    async () => (await import('#/team/leader/identity/LeaderApplyPage.tsx')).LeaderApplyPage,
  ),
  '/leaderRealnameAuth': page(
    async () => (await import('#/team/leader/identity/LeaderRealnameAuthPage.tsx')).LeaderRealnameAuthPage,
  ),
  '/openShop': page(
    async () => (await import('#/account/membership/packages/OpenShopPage.tsx')).OpenShopPage,
  ),
  '/openShopDetail': page(
    async () => (await import('#/account/membership/packages/OpenShopPage.tsx')).OpenShopDetailPage,
  ),
  '/shopAuthPage': page(
    async () => (await import('#/account/membership/identity/ShopAuthPage.tsx')).ShopAuthPage,
  ),
  '/shopContractPage': page(
    async () => (await import('#/account/membership/contract/ShopContractPage.tsx')).ShopContractPage,
  ),
  '/signaturePage': page(
    async () => (await import('#/account/membership/contract/SignaturePage.tsx')).SignaturePage,
  ),
  '/koulingPage': page(async () => (await import('#/account/invite/KoulingPage.tsx')).KoulingPage),
  '/spreadPage': page(async () => (await import('#/account/invite/SpreadPage.tsx')).SpreadPage),
  '/login': page(async () => (await import('#/account/login/LoginPage.tsx')).LoginPage),
  '/loginSecond': page(async () => (await import('#/account/login/LoginPhonePage.tsx')).LoginPhonePage),
  '/loginThird': page(async () => (await import('#/account/login/LoginSmsCodePage.tsx')).LoginSmsCodePage),
  '/loginCode': page(
    async () => (await import('#/account/login/LoginInviteCodePage.tsx')).LoginInviteCodePage,
  ),
  '/personalPage': page(
    async () => (await import('#/account/profile/PersonalInfoPage.tsx')).PersonalInfoPage,
  ),
  '/nickname': page(async () => (await import('#/account/profile/ProfileFieldPage.tsx')).NicknamePage),
  '/realName': page(async () => (await import('#/account/profile/ProfileFieldPage.tsx')).RealNamePage),
  '/idCard': page(async () => (await import('#/account/idCard/IdCardPage.tsx')).IdCardPage),
  '/authPage': page(
    async () => (await import('#/account/security/AccountSecurityPage.tsx')).AccountSecurityPage,
  ),
  '/phonePage': page(async () => (await import('#/account/security/ChangePhonePage.tsx')).ChangePhonePage),
  '/phoneCodePage': page(
    async () => (await import('#/account/security/ChangePhoneCodePage.tsx')).ChangePhoneCodePage,
  ),
  '/accountCancel': page(
    async () => (await import('#/account/security/AccountCancelPage.tsx')).AccountCancelPage,
  ),
  '/messageCenter': page(
    async () => (await import('#/account/messages/MessageCenterPage.tsx')).MessageCenterPage,
  ),
  '/helpPage': page(async () => (await import('#/account/help/HelpPage.tsx')).HelpPage),
  '/helpContentPage': page(async () => (await import('#/account/help/HelpContentPage.tsx')).HelpContentPage),
  '/helpFanliPage': page(async () => (await import('#/account/help/RebateHelpPage.tsx')).RebateHelpPage),
  '/helpVideo': page(async () => (await import('#/account/help/HelpVideoPage.tsx')).HelpVideoPage),
  '/feedback': page(async () => (await import('#/account/feedback/FeedbackPage.tsx')).FeedbackPage),
  '/articlePage': page(async () => (await import('#/pages/article/ArticlePage.tsx')).ArticlePage),
  '/search': page(async () => (await import('#/rebate/search/page/SearchPage.tsx')).SearchPage),
  '/searchResult': page(
    async () => (await import('#/rebate/search/results/SearchResultPage.tsx')).SearchResultPage,
  ),
  '/cityList': page(async () => (await import('#/rebate/city/CityListPage.tsx')).CityListPage),
  '/blankPage': BlankPage,
  '/signInPage': page(async () => (await import('#/activities/signIn/SignInPage.tsx')).SignInPage),
  '/userTaskPage': page(async () => (await import('#/activities/tasks/UserTaskPage.tsx')).UserTaskPage),
  '/userTaskHbListPage': page(
    async () => (await import('#/activities/taskRedPackets/UserTaskHbListPage.tsx')).UserTaskHbListPage,
  ),
  '/userTaskHbHelpPage': page(
    async () => (await import('#/activities/taskRedPackets/UserTaskHbHelpPage.tsx')).UserTaskHbHelpPage,
  ),
  '/userHbListPage': page(
    async () => (await import('#/activities/taskRedPackets/UserHbListPage.tsx')).UserHbListPage,
  ),
  '/integralList': page(async () => (await import('#/account/points/IntegralListPage.tsx')).IntegralListPage),
  '/feeTabPage': page(async () => (await import('#/account/earnings/EarningsTabPage.tsx')).EarningsTabPage),
  '/feePage': page(
    async () => (await import('#/account/earnings/EarningsDetailPage.tsx')).EarningsDetailPage,
  ),
  '/cashIndex': page(async () => (await import('#/account/funds/CashIndexPage.tsx')).CashIndexPage),
  '/cashRecord': page(async () => (await import('#/account/funds/CashRecordPage.tsx')).CashRecordPage),
  '/moneyList': page(async () => (await import('#/account/funds/MoneyListPage.tsx')).MoneyListPage),
  '/cashPage': page(async () => (await import('#/account/withdraw/CashWithdrawPage.tsx')).CashWithdrawPage),
  '/cashResult': page(async () => (await import('#/account/withdraw/CashResultPage.tsx')).CashResultPage),
  '/addCard': page(async () => (await import('#/account/bankCards/AddCardPage.tsx')).AddCardPage),
  '/verifyaddCard': page(
    async () => (await import('#/account/bankCards/VerifyAddCardPage.tsx')).VerifyAddCardPage,
  ),
  '/supportBankList': page(
    async () => (await import('#/account/bankCards/SupportBankListPage.tsx')).SupportBankListPage,
  ),
  '/orderList': page(
    async () => (await import('#/account/orders/RebateOrderListPage.tsx')).RebateOrderListPage,
  ),
  '/orderRetrieval': page(
    async () => (await import('#/account/orders/OrderRetrievalPage.tsx')).OrderRetrievalPage,
  ),
  '/detail': goodsDetail('tb'),
  '/detailJD': goodsDetail('jd'),
  '/detailPDD': goodsDetail('pdd'),
  '/detailDY': goodsDetail('dy'),
  '/detailVIP': goodsDetail('vip'),
  '/detailIf': goodsDetail('idleFish'),
  '/sellPage': page(async () => (await import('#/rebate/sell/SellPage.tsx')).SellPage),
  '/mallGoodsListPage': page(
    async () => (await import('#/mall/list/MallGoodsListPage.tsx')).MallGoodsListPage,
  ),
  '/mallGoodsDetailPage': page(
    async () => (await import('#/mall/goods/MallGoodsDetailPage.tsx')).MallGoodsDetailPage,
  ),
  '/priceAlertPage': page(async () => (await import('#/rebate/prices/PriceAlertPage.tsx')).PriceAlertPage),
  '/mallCategoryPage': page(
    async () => (await import('#/mall/categories/MallCategoryPage.tsx')).MallCategoryPage,
  ),
  '/mallCartPage': page(async () => (await import('#/mall/cart/MallCartPage.tsx')).MallCartPage),
  '/aiAssistantPage': aiAssistantPage,
  '/aiHomeKeepAlivePage': aiAssistantPage,
  '/aiPreferencePage': page(
    async () => (await import('#/assistant/ai/preferences/AiPreferencePage.tsx')).AiPreferencePage,
  ),
  '/mallCashierPage': page(async () => (await import('#/mall/cashier/MallCashierPage.tsx')).MallCashierPage),
  '/mallPayResultPage': page(
    async () => (await import('#/mall/cashier/MallPayResultPage.tsx')).MallPayResultPage,
  ),
  '/mallOrderConfirmPage': page(
    async () => (await import('#/mall/confirm/MallOrderConfirmPage.tsx')).MallOrderConfirmPage,
  ),
  '/mallFavoriteListPage': page(
    async () => (await import('#/mall/ownGoods/MallFavoriteListPage.tsx')).MallFavoriteListPage,
  ),
  '/mallHistoryListPage': page(
    async () => (await import('#/mall/ownGoods/MallHistoryListPage.tsx')).MallHistoryListPage,
  ),
  '/mallCouponListPage': page(
    async () => (await import('#/mall/coupons/MallCouponListPage.tsx')).MallCouponListPage,
  ),
  '/mallCouponDetailPage': page(
    async () => (await import('#/mall/coupons/MallCouponDetailPage.tsx')).MallCouponDetailPage,
  ),
  '/mallCommentListPage': page(
    async () => (await import('#/mall/comments/MallCommentListPage.tsx')).MallCommentListPage,
  ),
  '/mallCommentAddPage': page(
    async () => (await import('#/mall/comments/MallCommentAddPage.tsx')).MallCommentAddPage,
  ),
  '/mallOrderListPage': page(
    async () => (await import('#/mall/orders/MallOrderListPage.tsx')).MallOrderListPage,
  ),
  '/mallOrderDetailPage': page(
    async () => (await import('#/mall/orders/detail/MallOrderDetailPage.tsx')).MallOrderDetailPage,
  ),
  '/mallExpressLogPage': page(
    async () => (await import('#/mall/orders/express/MallExpressLogPage.tsx')).MallExpressLogPage,
  ),
  '/addressList': page(async () => (await import('#/mall/address/AddressListPage.tsx')).AddressListPage),
  '/createAddress': page(
    async () => (await import('#/mall/address/CreateAddressPage.tsx')).CreateAddressPage,
  ),
  '/mallAddressListPage': page(
    async () => (await import('#/mall/address/MallAddressListPage.tsx')).MallAddressListPage,
  ),
  '/mallAddressEditPage': page(
    async () => (await import('#/mall/address/MallAddressEditPage.tsx')).MallAddressEditPage,
  ),
  '/mallPickUpStoreListPage': page(
    async () => (await import('#/mall/pickUp/MallPickUpStoreListPage.tsx')).MallPickUpStoreListPage,
  ),
  '/mallPickUpStoreDetailPage': page(
    async () => (await import('#/mall/pickUp/MallPickUpStoreDetailPage.tsx')).MallPickUpStoreDetailPage,
  ),
  '/mallWalletPage': page(async () => (await import('#/mall/wallet/MallWalletPage.tsx')).MallWalletPage),
  '/mallSeckillListPage': page(
    async () => (await import('#/mall/flashSales/MallSeckillListPage.tsx')).MallSeckillListPage,
  ),
  '/mallPointProductListPage': page(
    async () => (await import('#/mall/pointGoods/MallPointProductListPage.tsx')).MallPointProductListPage,
  ),
  '/mallRewardActivityPage': page(
    async () => (await import('#/mall/rewards/MallRewardActivityPage.tsx')).MallRewardActivityPage,
  ),
  '/mallRechargePage': page(
    async () => (await import('#/mall/recharge/MallRechargePage.tsx')).MallRechargePage,
  ),
  '/mallPointPage': page(async () => (await import('#/mall/wallet/MallPointPage.tsx')).MallPointPage),
  '/mallRechargeLogPage': page(
    async () => (await import('#/mall/wallet/MallRechargeLogPage.tsx')).MallRechargeLogPage,
  ),
  '/mallCombinationListPage': page(
    async () => (await import('#/mall/groupBuying/list/MallCombinationListPage.tsx')).MallCombinationListPage,
  ),
  '/mallMyGrouponPage': page(
    async () => (await import('#/mall/groupBuying/records/MallMyGrouponPage.tsx')).MallMyGrouponPage,
  ),
  '/mallGrouponDetailPage': page(
    async () => (await import('#/mall/groupBuying/detail/MallGrouponDetailPage.tsx')).MallGrouponDetailPage,
  ),
  '/kefuChatPage': page(async () => (await import('#/assistant/kefu/KefuChatPage.tsx')).KefuChatPage),
  '/mallSignInPage': page(async () => (await import('#/mall/signIn/MallSignInPage.tsx')).MallSignInPage),
  '/mallAfterSaleListPage': page(
    async () => (await import('#/mall/afterSales/MallAfterSaleListPage.tsx')).MallAfterSaleListPage,
  ),
  '/mallAfterSaleApplyPage': page(
    async () => (await import('#/mall/afterSales/MallAfterSaleApplyPage.tsx')).MallAfterSaleApplyPage,
  ),
  '/mallAfterSaleDetailPage': page(
    async () => (await import('#/mall/afterSales/MallAfterSaleDetailPage.tsx')).MallAfterSaleDetailPage,
  ),
  '/mallAfterSaleLogPage': page(
    async () => (await import('#/mall/afterSales/MallAfterSaleLogPage.tsx')).MallAfterSaleLogPage,
  ),
  '/mallAfterSaleReturnDeliveryPage': page(
    async () =>
      (await import('#/mall/afterSales/MallAfterSaleReturnDeliveryPage.tsx')).MallAfterSaleReturnDeliveryPage,
  ),
  '/mallPickUpVerifyPage': page(
    async () => (await import('#/mall/pickUp/MallPickUpVerifyPage.tsx')).MallPickUpVerifyPage,
  ),
  '/pointsMall': page(async () => (await import('#/mall/pointsMall/PointsMallPage.tsx')).PointsMallPage),
  '/pointsMallDetail': page(
    async () => (await import('#/mall/pointsMall/PointsMallDetailPage.tsx')).PointsMallDetailPage,
  ),
  '/createOrder': page(async () => (await import('#/mall/pointsMall/CreateOrderPage.tsx')).CreateOrderPage),
  '/zeroBuyPage': page(async () => (await import('#/activities/zeroBuy/ZeroBuyPage.tsx')).ZeroBuyPage),
  '/zeroDetailPage': page(
    async () => (await import('#/activities/zeroBuy/ZeroDetailPage.tsx')).ZeroDetailPage,
  ),
  '/cashierPage': page(async () => (await import('#/account/cashier/CashierPage.tsx')).CashierPage),
  '/iosPayment': page(
    async () => (await import('#/account/cashier/InAppPurchasePage.tsx')).InAppPurchasePage,
  ),
  '/payWebview': page(async () => (await import('#/account/cashier/PayWebviewPage.tsx')).PayWebviewPage),
  '/alipayWebview': page(async () => (await import('#/ui/web/AlipayWebviewPage.tsx')).AlipayWebviewPage),
}

/**
 * Has to stay a function declaration: `pages` calls it while the table is being built, further up
 * than this line, and only a hoisted declaration can be called there. A `const` with an arrow
 * function would throw as soon as the module is evaluated. The same goes for `goodsDetail`.
 */
function platformList(platform: Platform) {
  // The platform is bound while the page is loaded, not while it is drawn. A component made anew
  // on each render would be a new type to React, which would then throw away the state below it.
  // The six list routes each get a view of their own but import one module, so once one list has
  // been loaded, the others have no more list code to fetch. '/listIf', for example, is this page
  // made for 'idleFish'.
  return page(async () => (await import('#/rebate/lists/PlatformListPage.tsx')).platformListPage(platform))
}

/**
 * Gives each platform its own view over one shared module, as `platformList` does. The route names
 * don't follow the platform codes to the letter: '/detail' is 'tb', '/detailVIP' is 'vip' and
 * '/detailIf' is 'idleFish'. So a new platform needs its route entered in the table by hand.
 */
function goodsDetail(platform: Platform) {
  // All six detail routes are in `likelyPages`. The first of them to be preloaded brings the
  // module, and for the other five it only remains to call `goodsDetailPage` with their platform.
  return page(async () => (await import('#/pages/goodsDetail/goodsDetailPage.tsx')).goodsDetailPage(platform))
}

/** The view of a route; undefined for a name that no page has and for arguments that a page can't do with. */
export function pageForRoute(name: string, given: RouteArguments = {}): ReactNode | undefined {
  // Without `given` the arguments are an empty object, so `readRoute` always has something to read
  // from. From here on only `route.name` and `route.args` are used, never the raw `name` and
  // `given`, because just the result of `readRoute` is known to fit a page.
  const route = readRoute(name, given)
  // A caller has to deal with undefined before it opens anything. It says that there is no page to
  // draw, which is different from a page that draws nothing.
  if (!route) return undefined
  // Kept in a variable because it decides two things: which entry of the table is used, and
  // whether the page is wrapped as tab content at the end.
  const isTabName = route.name in tabNames
  // '/priceAlertKeepAlivePage' becomes '/priceAlertPage', while '/detail' stays as it is.
  // TypeScript doesn't narrow a key by an `in` test, hence the two casts; each of them holds only
  // on its own side of `isTabName`. The lookup goes one step and no further, so a target in
  // `tabNames` must itself have an entry in `pages`.
  const pageName = isTabName ? tabNames[route.name as keyof typeof tabNames] : (route.name as PageName)
  // The views take different arguments, so the type is widened to `object` and the compiler no
  // longer checks that arguments and page belong together. That rests on `readRoute`. For a
  // redirected name the arguments were read under the tab name but go to the page of the other
  // name, so the two routes must take the same arguments. The capital letter matters: JSX would
  // take a lower-case name for an HTML tag.
  const Page = pages[pageName] as View<{ args: object }>
  // The component comes out of the table and isn't made here, so calling this again for the same
  // route gives an element of the same type, and React can keep the state of the page. Inside this
  // function the constant hides the `page` helper from the top of the module.
  const page = <Page args={route.args} />
  // The page itself is the same under both names; only the wrapper differs. '/mallCartPage' is
  // returned bare, while '/mallCartKeepAlivePage' gives the same cart inside `IndexTabContent`.
  // `isShown` is fixed to true, since a page opened by its route has no tab bar here that could
  // switch it away.
  return isTabName ? <IndexTabContent isShown>{page}</IndexTabContent> : page
}

/** What the start leads to, and what is probably opened from there. */
const firstPages: PageName[] = ['/index', '/customHomePage']
/**
 * The order counts, as `preloadPages` works through the list from the top: '/listTb' is ready
 * first and '/webview' last. A slow page holds up all those below it, so what is likely to be
 * opened soonest belongs near the top. Only one of the platform lists is named, but its module
 * serves the other five too.
 */
const likelyPages: PageName[] = [
  '/listTb',
  '/customDirPage',
  '/search',
  '/searchResult',
  '/mePage',
  '/detail',
  '/detailJD',
  '/detailPDD',
  '/detailDY',
  '/detailVIP',
  '/detailIf',
  '/mallGoodsDetailPage',
  '/login',
  '/loginSecond',
  '/webview',
]

/** Fetches the code of pages before they are opened, so that they open without a wait. */
async function preloadPages(names: PageName[]) {
  // One page at a time, so that the preloads of a list don't compete with each other for the
  // connection. A view without `preload` is passed over. A preload that fails ends the loop: the
  // names after it aren't fetched, and the error reaches whoever awaits the promise.
  for (const name of names) await pages[name]?.preload?.()
}

/**
 * Fetches '/index' and then '/customHomePage'. The loaders of these two don't ask for `pages.css`,
 * so this doesn't wait for the shared page styles. The promise is fulfilled once both are done,
 * which lets a caller hold something back until then.
 */
export const preloadFirstPages = () => preloadPages(firstPages)
/**
 * '/listTb' comes first and its loader also brings `pages.css`, so the styles are there for the
 * pages after it. Nothing here makes this wait for `preloadFirstPages`; if the first pages are to
 * have the connection to themselves, the caller has to call the two in that order and await the
 * first.
 */
export const preloadLikelyPages = () => preloadPages(likelyPages)
