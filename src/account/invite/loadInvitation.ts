import { userService } from '#/services/account/UserService.ts'
import { contentService } from '#/services/ContentService.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

export type Invitation = Awaited<ReturnType<typeof loadInvitation>>

/** What the user invites others with. Posters with the former code, or without one, are better than none. */
export async function loadInvitation(formerCode = '') {
  const [pictures, code] = await Promise.all([
    brokerageService.fetchUserShare(),
    userService.fetchInviteInfo().then(
      ({ inviteCode }) => inviteCode,
      () => formerCode,
    ),
    appGlobals.shareConfig.share || contentService.fetchAppShare(),
  ])
  return { pictures, code, address: appGlobals.shareConfig.share }
}
