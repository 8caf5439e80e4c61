import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { PlatformAuthDialog } from './PlatformAuthDialog.tsx'

let shown: Entry | undefined

/**
 * Asks the user to authorise the operator on a platform and waits for how that went: undefined when the
 * dialog was left, and at once while the last one lies on top. With `buyDirectly` it offers to buy without that.
 */
export async function showPlatformAuthDialog(
  platform: string,
  buyDirectly?: () => Promise<boolean>,
): Promise<boolean | undefined> {
  if (shown && shown === navigatorContext.top) return undefined
  const body = <PlatformAuthDialog platform={platform === 'tb' ? 'tb' : 'pdd'} buyDirectly={buyDirectly} />
  const authorised = showAppDialog<boolean>(body, { dismissible: true })
  shown = navigatorContext.top
  return authorised
}
