import { userService } from '#/services/account/UserService.ts'
import { contentService } from '#/services/ContentService.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

export type Invitation = Awaited<ReturnType<typeof loadInvitation>>

/** What the user invites others with. Posters without a code are better than none. */
export async function loadInvitation() {
  const [pictures, code] = await Promise.all([
    brokerageService.fetchUserShare(),
    userService.fetchInviteInfo().then(
      ({ inviteCode }) => inviteCode,
      () => '',
    ),
    appGlobals.shareConfig.share || contentService.fetchAppShare(),
  ])
  return { pictures, code, address: appGlobals.shareConfig.share }
}
