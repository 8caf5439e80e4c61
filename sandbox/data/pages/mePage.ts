/*
 * Lays out the personal page as data, from the user card at the top down to a list of goods. Menu
 * entries mostly come from a helper that marks them as needing a login and numbers their icons
 * from 0 in each call. Entries written by hand are those open without a login, and they bring
 * their own icon number. In the last menu the numbers therefore run 0, 1, 2, 0, 1, 5, which still
 * keeps neighbours different. Three card styles build on each other and are shared by the
 * components.
 */
import { menuIcon } from '../../pictures/addresses.ts'
import { round } from './round.ts'

/**
 * The base of the other two card styles, so a change here reaches them as well. It sets no side
 * margins. Where a component needs another value, the override has to come after the spread: the
 * AppUserWallet entry puts an empty bgColor behind the card's white one, and in the opposite order
 * white would win.
 */
const card = { marginTop: 8, bgColor: '#ffffff', ...round(12) }
/**
 * For components whose content would otherwise touch the upper and lower edge of the white card.
 * Four components hold this same object, not copies of it, so a value written to it for one of
 * them would show in the others too. Spread it into a new object for a single exception, as is
 * done here with the card.
 */
const filledCard = { ...card, paddingTop: 14, paddingBottom: 14 }
/** Its entries have room of their own. */
const menuCard = { ...card, paddingTop: 6, paddingBottom: 6 }

/** The tones follow each other, so that neighbours differ. */
const entries = (...list: [title: string, url: string, icon: string][]) =>
  list.map(([title, url, icon], index) => ({ title, url, isLogin: true, iconUrl: menuIcon(icon, index) }))

/** The personal page, with a way to everything that belongs to the user. */
export const mePage = {
  components: [
    { id: 'AppUserCard', property: { showInvite: true, style: { paddingLeft: 8, paddingRight: 8 } } },
    {
      id: 'AppNotification',
      property: {
        textColor: '#8a5a2b',
        btnTextColor: '#ffffff',
        btnBgColor: '#ff7800',
        closeColor: '#8a5a2b',
        style: { marginTop: 8, ...round(8) },
      },
    },
    { id: 'AppUserWallet', property: { style: { ...card, bgColor: '' } } },
    {
      id: 'AppMenuSwiper',
      property: {
        column: 5,
        row: 2,
        iconSize: 36,
        list: entries(
          ['订单中心', '/orderList', 'orderForm'],
          ['我的收益', '/feeTabPage', 'gift'],
          ['我的粉丝', '/fans', 'person'],
          ['邀请好友', '/sharePage', 'share'],
          ['降价提醒', '/priceAlertPage?tabIndex=1', 'clock'],
          ['我的收藏', '/collectPage', 'heart'],
          ['我的足迹', '/footPage', 'refresh'],
          ['我的红包', '/userHbListPage', 'fire'],
          ['积分明细', '/integralList', 'star'],
          ['订单找回', '/orderRetrieval', 'search'],
        ),
        style: menuCard,
      },
    },
    { id: 'UserWallet', property: { style: filledCard } },
    { id: 'UserOrder', property: { style: filledCard } },
    { id: 'UserCoupon', property: { style: filledCard } },
    {
      id: 'AppMenuTabGrid',
      property: {
        column: 5,
        iconSize: 36,
        tabs: [
          {
            name: '任务',
            list: entries(
              ['积分签到', '/signInPage', 'checkCircle'],
              ['赚积分', '/userTaskPage?showArrowBack=true', 'check'],
              ['积分商城', '/userTaskHbListPage', 'ticket'],
              ['自营商城', '/pointsMall', 'gift'],
              ['AI管家', '/aiAssistantPage', 'megaphone'],
            ),
          },
          {
            name: '商城',
            list: entries(
              ['商品收藏', '/mallFavoriteListPage', 'star'],
              ['浏览记录', '/mallHistoryListPage', 'clock'],
              ['我的拼团', '/mallMyGrouponPage', 'squares'],
              ['收货地址', '/mallAddressListPage', 'location'],
              ['分销中心', '/mallBrokerageIndexPage', 'megaphone'],
              ['申请提现', '/mallBrokerageWithdrawPage', 'wallet'],
            ),
          },
          {
            name: '团队',
            list: entries(
              ['团长特权', '/leader', 'house'],
              ['实名认证', '/leaderRealnameAuth', 'verified'],
              ['申请团长', '/leaderApply', 'edit'],
              ['我的用户', '/fansDetailPage', 'heart'],
              ['加盟开店', '/openShop', 'bag'],
              ['合同签字', '/signaturePage', 'edit'],
              ['专属邀请码', '/koulingPage', 'edit'],
            ),
          },
          {
            name: '生活',
            list: entries(
              ['外卖红包', '/waimaiNewPage', 'gift'],
              ['外卖活动', '/waimai', 'ticket'],
              ['霸王餐', '/baodanListPage', 'fire'],
              ['美团外卖', '/meiTuanPage', 'fire'],
              ['美团优惠', '/mtActivityPage', 'bag'],
              ['打车优惠', '/didiActivityPage', 'truck'],
            ),
          },
        ],
        style: filledCard,
      },
    },
    {
      id: 'AppMenuList',
      property: {
        list: [
          ...entries(['消息中心', '/messageCenter', 'megaphone']),
          { title: '常见问题', url: '/helpPage', iconUrl: menuIcon('help', 1) },
          {
            title: '返利教程',
            url: '/helpFanliPage',
            iconUrl: menuIcon('copy', 2),
            subtitle: '三步领返利',
            subtitleShimmer: true,
          },
          ...entries(['联系客服', '/kefuChatPage', 'person'], ['意见反馈', '/feedback', 'edit']),
          { title: '关于我们', url: '/aboutUs', iconUrl: menuIcon('errorCircle', 5) },
        ],
        style: card,
      },
    },
    {
      id: 'TitleBar',
      property: {
        title: '猜你喜欢',
        titleWeight: 600,
        marginLeft: 4,
        height: 48,
        style: { bgColor: 'rgba(255,255,255,0)' },
      },
    },
    {
      id: 'AppProductList',
      property: {
        dataType: 'listTbGoods',
        itemType: '32',
        layoutType: 'twoCol',
        // The components above keep as far from the edges as the goods.
        style: { marginLeft: 12, marginRight: 12 },
      },
    },
  ],
}
