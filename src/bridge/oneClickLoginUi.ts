/*
 * Builds the settings that `buildOneClickLoginUi` hands to the login plugin: one set for portrait
 * and one for landscape, both on a shared base. The agreements' names and addresses come from the
 * configuration passed in, so each call reflects its present state.
 */
import type { AppConfig } from '#/store/appConfig.ts'

/** The look of the carrier's login page, in the words of its SDK. */
export function oneClickLoginUi({ appName, userUrl, privacyUrl }: AppConfig['appInfo']) {
  // Both names serve as link text, page title and part of the toast, so a change here keeps the
  // three alike. With the appName `X` the second reads `X隐私政策`.
  const userAgreement = '用户服务协议'
  const privacyPolicy = `${appName}隐私政策`
  const common = {
    isFinish: true,
    setLogoImgPath: 'sy_logo',
    setNavReturnImgHidden: false,
    setBackPressedAvailable: true,
    setFitsSystemWindows: true,
    setSloganHidden: false,
  }
  return {
    androidPortrait: {
      ...common,
      setLogBtnBackgroundColor: '#ff0000',
      setNavText: '登录',
      setNavTextBold: true,
      setLogoWidth: 64,
      setLogoHeight: 64,
      setPrivacyTextSize: 12,
      setAppPrivacyColor: ['#9E9E9E', '#FC5434'],
      setPrivacyOffsetGravityLeft: true,
      setPrivacyState: false,
      setCheckBoxWH: [16, 16],
      setCheckBoxOffsetXY: [10, 5],
      setPrivacyText: ['我已阅读并同意', '和'],
      setPrivacyCustomToastText: `请阅读并勾选${userAgreement}和${privacyPolicy}`,
      setPrivacyNavColor: '#FFFFFF',
      setPrivacyNavTextColor: '#000000',
      setActivityTranslateAnim: ['activity_anim_bottom_in', 'activity_anim_bottom_out'],
      widgets: [otherLoginButton],
      morePrivacy: [
        { name: userAgreement, url: userUrl, color: '#FC5434', midStr: '和', title: userAgreement },
        { name: privacyPolicy, url: privacyUrl, color: '#FC5434', midStr: ' ', title: privacyPolicy },
      ],
    },
    androidLandscape: {
      ...common,
      setAuthNavHidden: true,
      setLogoOffsetY: 14,
      setNumFieldOffsetY: 65,
      setSloganOffsetY: 100,
      setLogBtnOffsetY: 120,
    },
  }
}

/**
 * `onOneClickLoginButtonTap` compares the tapped id with `otherLogin`; under another `widgetId` a
 * tap would only be logged. Standing below the function is fine, as it is read only when that
 * runs.
 */
const otherLoginButton = {
  widgetId: 'otherLogin',
  left: 0,
  top: 300,
  right: 0,
  bottom: 0,
  width: 150,
  height: 40,
  textContent: '其他方式登录 >',
  textFont: 13,
  textColor: '#9E9E9E',
  backgroundColor: '#00FFFFFF',
  textAlignment: 'center',
  type: 'Button',
  isFinish: true,
}
