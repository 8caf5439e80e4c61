/** The settings of `.env`, read once. An empty one switches its rule off: test for it first. */
const list = (text: string | undefined) => (text ? text.split(',').map((entry) => entry.trim()) : [])

export const settings = {
  /** Scheme and host of the operator's server, without a slash at the end. */
  serverOrigin: import.meta.env.VITE_SERVER_ORIGIN || globalThis.location?.origin || '',
  replyDecryptionKey: import.meta.env.VITE_REPLY_DECRYPTION_KEY ?? '',
  h5PagesUrl: import.meta.env.VITE_H5_PAGES_URL ?? '',
  helpVideoUrl: import.meta.env.VITE_HELP_VIDEO_URL ?? '',
  taobaoImages: {
    gateway: import.meta.env.VITE_TAOBAO_IMAGE_GATEWAY ?? '',
    cdn: import.meta.env.VITE_TAOBAO_IMAGE_CDN ?? '',
  },
  buyersOrigin: import.meta.env.VITE_BUYERS_ORIGIN ?? '',
  /** Outside services that know the bank of a card; the first is sent its whole number. */
  cardCheckUrl: import.meta.env.VITE_CARD_CHECK_URL ?? '',
  bankLogoUrl: import.meta.env.VITE_BANK_LOGO_URL ?? '',
  /** What the assistant is called until the user gives it a name. */
  butlerName: import.meta.env.VITE_BUTLER_NAME || '小省',
  /** Who has recorded the prices of goods that name no platform. */
  priceSource: import.meta.env.VITE_PRICE_SOURCE ?? '',
  placeholderUrl: import.meta.env.VITE_PLACEHOLDER_URL ?? '',
  /** How long the contract for memberships is read at least, in milliseconds. */
  contractReadingTime: Number(import.meta.env.VITE_CONTRACT_READ_MS) || 0,
  /** Addresses that take the place of drawings under `assets/images/promotion`. */
  pictures: {
    'pick-leak': import.meta.env.VITE_PICTURE_PICK_LEAK,
    'inspect-goods': import.meta.env.VITE_PICTURE_INSPECT_GOODS,
    'mini-list': import.meta.env.VITE_PICTURE_MINI_LIST,
    'shop-logo': import.meta.env.VITE_PICTURE_SHOP_LOGO,
    meituan: import.meta.env.VITE_PICTURE_MEITUAN,
    'zero-buy': import.meta.env.VITE_PICTURE_ZERO_BUY,
    'ali-red-title': import.meta.env.VITE_PICTURE_ALI_RED_TITLE,
    'ali-red-button': import.meta.env.VITE_PICTURE_ALI_RED_BUTTON,
    'tao-red-title': import.meta.env.VITE_PICTURE_TAO_RED_TITLE,
    'tao-red-panel': import.meta.env.VITE_PICTURE_TAO_RED_PANEL,
    'tao-red-button': import.meta.env.VITE_PICTURE_TAO_RED_BUTTON,
  },
  miniPrograms: {
    pdd: import.meta.env.VITE_MINI_PROGRAM_PDD ?? '',
    vip: import.meta.env.VITE_MINI_PROGRAM_VIP ?? '',
    meituan: import.meta.env.VITE_MINI_PROGRAM_MEITUAN ?? '',
    taobaoFlash: import.meta.env.VITE_MINI_PROGRAM_TAOBAO_FLASH ?? '',
  },
  /** The page of Meituan on which the operator earns. */
  meituanPromotionUrl: import.meta.env.VITE_MEITUAN_PROMOTION_URL ?? '',
  /** Some daily tasks lead there. */
  taobaoHomeUrl: import.meta.env.VITE_TAOBAO_HOME_URL ?? '',
  taobaoDomains: list(import.meta.env.VITE_TAOBAO_DOMAINS),
  jdDomains: list(import.meta.env.VITE_JD_DOMAINS),
  jdCouponOrigins: list(import.meta.env.VITE_JD_COUPON_ORIGINS),
  pddDomains: list(import.meta.env.VITE_PDD_DOMAINS),
  elemeDomain: import.meta.env.VITE_ELEME_DOMAIN ?? '',
  vipDomain: import.meta.env.VITE_VIP_DOMAIN ?? '',
  vipMobileHost: import.meta.env.VITE_VIP_MOBILE_HOST ?? '',
  alipayDomain: import.meta.env.VITE_ALIPAY_DOMAIN ?? '',
  alipayPaymentHosts: list(import.meta.env.VITE_ALIPAY_PAYMENT_HOSTS),
  /** Payments that begin with it go on in a web page. */
  alipayGatewayUrl: import.meta.env.VITE_ALIPAY_GATEWAY_URL ?? '',
  wechatPayOrigin: import.meta.env.VITE_WECHAT_PAY_ORIGIN ?? '',
  appStoreOrigin: import.meta.env.VITE_APP_STORE_ORIGIN ?? '',
}
