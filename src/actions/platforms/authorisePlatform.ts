import { observable } from 'mobx'
import { launchAppOrWebView } from '#/bridge/openLink.ts'
import { taobaoTrade } from '#/bridge/taobaoTrade.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { userReturnsTo } from '#/navigator/userReturnsTo.ts'
import { appLog } from '#/net/appLog.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/**
 * Counts how often the user has authorised the operator, or may have, as a reply can get lost. Each time, earlier links
 * and answers are out of date.
 */
export const authorisations = observable({ count: 0 })

const accountAtRisk = '很抱歉，系统检测到您的账户存在安全隐患，您目前暂不能申请成为渠道'

const refusal = '授权失败'

const noLogin = { errorCode: 'none', topAccessToken: '' }

/** Logs in to Taobao and binds that account. Returns whether it is bound. */
export async function authoriseTaobao(): Promise<boolean> {
  void taobaoTrade.loginOut()
  const { errorCode, topAccessToken } = await taobaoTrade.loginTaoBao().catch(() => noLogin)
  appLog(`auth tb channel: errorCode=${errorCode}`)
  if (errorCode !== '0') return fail(refusal)
  if (!topAccessToken) return fail(accountAtRisk)
  const bound = await askServer(() => taobaoApi.bindTaobaoChannel(topAccessToken), { refusal })
  authorisations.count++
  if (!bound) return false
  showToast('授权成功')
  return true
}

/** Opens the platform's authorisation page and waits for its end. Returns whether there was one. */
export async function authorisePdd(): Promise<boolean> {
  const { top } = navigatorContext
  const page = await askServer(pddApi.fetchPddAuthUrl, { refusal })
  if (page === '') showToast(refusal)
  if (!page) return false
  await launchAppOrWebView(page)
  await userReturnsTo(top)
  authorisations.count++
  return true
}

function fail(message: string) {
  showToast(message)
  return false
}
