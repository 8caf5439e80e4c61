import { handOver } from '#/actions/links/handOver.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showPlatformAuthDialog } from './showPlatformAuthDialog.tsx'

/** A check without an answer never stands in the user's way. */
export async function isTaobaoAuthMissing(): Promise<boolean> {
  return (await taobaoApi.fetchTaobaoChannelAuth()).auth === false
}

export async function isPddAuthMissing(): Promise<boolean> {
  return (await pddApi.fetchPddAuthState()) === 0
}

/** Whether the user still has to authorise the operator on a platform; most platforms ask for nothing. */
export async function isPlatformAuthMissing(platform: string): Promise<boolean> {
  if (platform === 'tb') return isTaobaoAuthMissing()
  return platform === 'pdd' && isPddAuthMissing()
}

/** Opens something once the platform is authorised, or without that when the user prefers it. */
export function openWithPlatformAuth(platform: 'tb' | 'pdd', open: () => unknown) {
  if (appGlobals.config.buyLogin === 0) return open()
  return handOver(async () => {
    if (!(await isPlatformAuthMissing(platform))) return open
    return async () => {
      if (await showPlatformAuthDialog(platform, { buyDirectly: open })) await open()
    }
  })
}
