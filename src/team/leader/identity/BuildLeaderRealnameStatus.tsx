import { type LeaderRealnameAuth, reviewStatus } from '#/services/team/LeaderService.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface StatusLook {
  icon: IconName
  /** A class for the colour. */
  colour: string
  text: string
}

const looks: Record<number, StatusLook> = {
  [reviewStatus.pending]: { icon: 'hourglass', colour: 'text-[#f57c00]', text: '审核中' },
  [reviewStatus.passed]: { icon: 'verified', colour: 'text-success', text: '认证通过' },
  [reviewStatus.refused]: { icon: 'closeCircle', colour: 'text-danger', text: '认证拒绝' },
}

const unknown: StatusLook = { icon: 'help', colour: 'text-muted', text: '未知状态' }

interface StatusProps {
  record: LeaderRealnameAuth
  /** Fills in the form again. */
  onRestart: () => void
}

export function BuildLeaderRealnameStatus({ record, onRestart }: StatusProps) {
  const { status = -1, auditReason } = record
  const { icon, colour, text } = looks[status] ?? unknown
  return (
    <div className="p-4">
      <section className="flex flex-col items-center rounded-2xl bg-surface px-6 pt-15 pb-6 text-center">
        <Icon name={icon} size={80} className={colour} />
        <h2 className="mt-5 font-semibold text-xl">实名认证</h2>
        <p className={`mt-4 rounded-full bg-current/10 px-4 py-1.5 ${colour}`}>{text}</p>
        {status === reviewStatus.pending && <p className="mt-5 text-muted">请耐心等待管理员审核</p>}
        {status === reviewStatus.refused && (
          <>
            {auditReason && <p className="wrap-anywhere mt-4">拒绝原因：{auditReason}</p>}
            <div className="mt-7.5 self-stretch">
              <AppButton label="重新认证" cornerRadius={28} onTap={onRestart} />
            </div>
          </>
        )}
      </section>
    </div>
  )
}
