/*
 * Leads the user from a platform code to that platform's claim page. After the login gate, the
 * code picks a ClaimPage, its enciphered address is fetched and deciphered, and the page's own
 * opener shows it. The outcome comes back as a boolean; an unknown platform, an unset address and
 * a failed opening each have their own toast.
 */
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { openLinkRedThemed, openLinkWithTitle, openVipAppLink } from '#/bridge/openLink.ts'
import { table } from '#/lib/table.ts'
import { appLog } from '#/net/appLog.ts'
import { rsaDecryptWithAssetKey } from '#/net/rsaDecryptWithAssetKey.ts'
import { userConfigService } from '#/services/account/UserConfigService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

interface ClaimPage {
  name: string
  /** Where the operator's settings have its enciphered address. */
  key: 'tbProtectUrl' | 'jdProtectUrl' | 'vipProtectUrl'
  open: (address: string) => Promise<void>
}

/**
 * Each platform needs its own way of opening. The undefined in the type makes callers deal with
 * codes that have no entry.
 */
const claimPages: Record<string, ClaimPage | undefined> = table({
  tb: { name: '淘宝', key: 'tbProtectUrl', open: openLinkWithTitle },
  jd: { name: '京东', key: 'jdProtectUrl', open: openLinkRedThemed },
  vip: { name: '唯品会', key: 'vipProtectUrl', open: openVipAppLink },
})

const failure = '跳转失败，请重试'

/**
 * Opens the page on which a platform pays back the difference when a price has fallen after the purchase.
 * Returns whether it is open.
 */
export async function openPriceProtectClaim(platform: string): Promise<boolean> {
  // Stays false if the login gate never runs the callback, so a login that is given up counts as
  // not opened.
  let isOpen = false
  await ensureLoggedIn(async () => {
    isOpen = await openClaimPage(claimPages[platform])
  })
  return isOpen
}

async function openClaimPage(page: ClaimPage | undefined): Promise<boolean> {
  if (!page) return refuse('该平台价保功能暂不支持')
  // Two results must be kept apart: undefined means that the address could not be loaded and ends
  // without a further toast here, while an empty string means that none is configured.
  const address = await askServer(() => loadAddress(page), { insteadOfReason: failure })
  if (address === undefined) return false
  if (address === '') return refuse(`${page.name} 价保地址未配置`)
  // An opener that fails is logged and turned into false, so callers need not catch it.
  try {
    await page.open(address)
    return true
  } catch (error) {
    appLog('price protection', error)
    return refuse(failure)
  }
}

async function loadAddress({ key }: ClaimPage): Promise<string> {
  // An empty setting is passed on without deciphering, for openClaimPage to report.
  const { [key]: enciphered } = await userConfigService.fetchMiniProgramConfig()
  return enciphered && rsaDecryptWithAssetKey(enciphered)
}

/**
 * The literal return type lets a caller show the reason and return false in one statement.
 */
function refuse(reason: string): false {
  showToast(reason)
  return false
}
