import { oneOnTop } from '#/ui/dialogs/oneOnTop.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { PlatformAuthDialog } from './PlatformAuthDialog.tsx'

/**
 * Asks the user to authorise the operator on a platform and waits for how that went: undefined when the dialog was left.
 * With `buyDirectly` it offers to buy without that.
 */
export const showPlatformAuthDialog = oneOnTop((platform: string, buyDirectly?: () => Promise<boolean>) =>
  showAppDialog<boolean>(
    <PlatformAuthDialog platform={platform === 'tb' ? 'tb' : 'pdd'} buyDirectly={buyDirectly} />,
    { dismissible: true },
  ),
)
