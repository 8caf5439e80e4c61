import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { PlatformAuthDialog } from './PlatformAuthDialog.tsx'

let authDialogShowing = false

/**
 * Asks the user to authorise the operator on a platform and waits for how that went: undefined when the
 * dialog was left, and at once when one is open already. With `buyDirectly` it offers to buy without that.
 */
export async function showPlatformAuthDialog(
  platform: string,
  buyDirectly?: () => Promise<boolean>,
): Promise<boolean | undefined> {
  if (authDialogShowing) return undefined
  authDialogShowing = true
  const body = <PlatformAuthDialog platform={platform === 'tb' ? 'tb' : 'pdd'} buyDirectly={buyDirectly} />
  const authorised = await showAppDialog<boolean>(body, { dismissible: true })
  authDialogShowing = false
  return authorised
}
