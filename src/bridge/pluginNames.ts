/**
 * The plugins that the phone's side has to bring beside those of the packages, with what each stands
 * for. `npm run android` prints from this list what is left to write.
 */
export const pluginNames = {
  WeChat: 'login, payment, sharing, mini programs, customer service',
  Alipay: 'payment and authorisation',
  TaobaoTrade: 'Taobao login for the channel binding',
  Push: 'push messages with an alias for each user',
  OneClickLogin: "login with the number of the phone's SIM card",
  FaceCheck: "the check of a user's face against their identity card",
  PageWebView: 'web pages of others, behind the application, which is clear in their place',
}
