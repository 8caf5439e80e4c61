import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'

/** Lies over the end of the lists, which fade out under it. */
export function InviteBar() {
  return (
    <div className="pointer-events-none absolute inset-x-0 bottom-0 bg-linear-to-t from-60% from-page to-transparent pt-6 pb-[calc(var(--inset-bottom)+12px)]">
      <div className="pointer-events-auto px-4">
        <AppButton label="邀请粉丝" icon="personAdd" onTap={() => pushRouteRequiringLogin('/sharePage')} />
      </div>
    </div>
  )
}
