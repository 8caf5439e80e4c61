import { observer } from 'mobx-react-lite'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

interface PointBalanceProps {
  label: string
  /** What `loadPoints` has brought. */
  isKnown: boolean | undefined
}

/** How many points the user has; a guest has none. */
export const PointBalance = observer(function PointBalance({ label, isKnown }: PointBalanceProps) {
  return (
    <div className="px-5">
      <p className="text-[13px]">{label}</p>
      <p className="mt-1 font-bold text-[28px]">{appGlobals.currentUser?.point ?? (isKnown ? 0 : '--')}</p>
    </div>
  )
})

export async function loadPoints(): Promise<boolean> {
  await userService.loadCurrentUser()
  return true
}
