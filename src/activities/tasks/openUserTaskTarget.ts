import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { navigatorContext, pushNamedRoute } from '#/navigator/stack.ts'
import { userReturnsTo } from '#/navigator/userReturnsTo.ts'
import { settings } from '#/settings.ts'

const openPlatform = () => void pushNamedRoute('/listTb')

/** Where a task is done, by its type. */
const targets: Record<number, () => unknown> = {
  42: openPlatform,
  44: () => void pushNamedRoute('/waimaiNewPage'),
  45: openPlatform,
  46: () => void pushNamedRoute('/sharePage'),
  52: () => void pushNamedRoute('/search', { showArrowBack: true }),
  53: () => openLinkWithTitle(settings.taobaoHomeUrl),
}

/** Leads the user to where a task is done, and waits for their return. Returns false when there is no such place. */
export async function openUserTaskTarget(type: number | undefined): Promise<boolean> {
  const open = targets[type ?? 0]
  if (!open) return false
  const { top } = navigatorContext
  await open()
  await userReturnsTo(top)
  return true
}
