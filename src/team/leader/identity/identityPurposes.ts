import { type LeaderIdentityForm, leaderService } from '#/services/team/LeaderService.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

/** What the identity form is for: applying as a team leader, or verification alone. */
export interface IdentityPurpose {
  send: (identity: LeaderIdentityForm) => Promise<unknown>
  /** Shown after success; `refusal` after a refusal without a reason. */
  done: string
  refusal: string
  button: { label: string; icon?: IconName; fillColour?: Colour; labelColour?: Colour }
}

export const application: IdentityPurpose = {
  send: leaderService.submitLeaderApply,
  done: '申请提交成功',
  refusal: '申请失败',
  button: {
    label: '提交申请',
    icon: 'send',
    fillColour: 'linear-gradient(90deg, #c8a96e, #d4b87a)',
    labelColour: '#1c1c1e',
  },
}

export const verification: IdentityPurpose = {
  send: leaderService.submitLeaderRealnameAuth,
  done: '认证提交成功',
  refusal: '认证失败',
  button: { label: '提交认证' },
}
