import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { parseHexColor } from '#/ui/style/colours.ts'
import type { ActivityLinkOptions } from './linkTypes.ts'
import { openActivityLink } from './openActivityLink.ts'

/** Where a tap on something that the operator laid out leads. */
export interface LinkItem {
  linkType?: number
  url?: string
  /** The target needs a logged-in user. */
  isLogin?: boolean
  appBarTitle?: string
  appBarTitleColor?: string
  showAppBar?: boolean
}

type LinkItemOptions = Pick<ActivityLinkOptions, 'routeArguments' | 'openAfterFetch'>

/** Opens a link item. A user who has to log in first taps again afterwards. */
export async function openDiyLinkWithLogin(item: LinkItem, options?: LinkItemOptions) {
  if (item.isLogin) await ensureLoggedIn(() => openDiyLink(item, options))
  else await openDiyLink(item, options)
}

export async function openDiyLink(item: LinkItem, options?: LinkItemOptions) {
  const { linkType, url, appBarTitle, appBarTitleColor, showAppBar } = item
  await openActivityLink(linkType ?? 0, url ?? '', {
    ...options,
    appBarTitle: appBarTitle ?? '',
    appBarTitleColor: appBarTitleColor ? parseHexColor(appBarTitleColor) : undefined,
    showAppBar: showAppBar ?? false,
  })
}
