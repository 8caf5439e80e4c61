import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { table } from '#/lib/table.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showPlatformAuthDialog } from './showPlatformAuthDialog.tsx'

/**
 * Whether the user still has to authorise the operator on a platform; most platforms ask for nothing. Fails when
 * no answer comes.
 */
export async function askPlatformAuth(platform: string): Promise<boolean> {
  const check = checks[platform]
  return check !== undefined && !(await check())
}

/** `askPlatformAuth` for a tap. */
export function isPlatformAuthMissing(platform: string): Promise<boolean> {
  const ask = () => askPlatformAuth(platform)
  return answerForTap(ask(), ask)
}

/** After a longer wait, a tap doesn't wait for another answer. */
const shortWait = 2000

/** Asks once more after a request that has failed soon. When no answer comes, the user may go on. */
export function answerForTap(answer: Promise<boolean>, ask: () => Promise<boolean>): Promise<boolean> {
  const tappedAt = performance.now()
  return answer.catch(() => performance.now() - tappedAt < shortWait && ask()).catch(() => false)
}

const checks: Record<string, (() => Promise<boolean>) | undefined> = table({
  tb: taobaoApi.fetchTaobaoChannelAuth,
  pdd: pddApi.fetchPddAuthState,
})

/**
 * Opens something once the platform is authorised, or without that when the user prefers it. `open` returns whether
 * anything has opened.
 */
export async function openWithPlatformAuth(platform: string, open: () => Promise<boolean>) {
  const isAsked = appGlobals.config.buyLogin !== 0 && checks[platform]
  const isMissing = isAsked ? await askServer(() => isPlatformAuthMissing(platform)) : false
  if (isMissing === undefined) return
  if (!isMissing || (await showPlatformAuthDialog(platform, open))) await open()
}

/** For a tap that buys: the user logs in first and authorises the platform, unless the operator asks for neither. */
export async function buyAtPlatform(platform: string, buy: () => Promise<boolean>) {
  if (appGlobals.config.buyLogin === 0) await buy()
  else await ensureLoggedIn(() => openWithPlatformAuth(platform, buy))
}
