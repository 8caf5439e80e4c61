/*
 * Shows the head of the user's page: the corner menus above, and below them either the signed-in
 * user, a failure to retry, a login prompt or a spinner. Visitor makes that choice from appGlobals
 * and the state of the page, and it is an observer so that a login or logout redraws it alone.
 * UserBlock takes the invitation rows as children, which means they mount, and load their data,
 * only for a known user.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { type CurrentUser, userDisplayName } from '#/store/currentUser.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { BuildCornerMenus, type CornerMenuProperty } from './BuildCornerMenus.tsx'
import { InviteRows } from './InviteRows.tsx'
import { useMePage } from './MePageContext.ts'

interface UserCardProperty extends CornerMenuProperty {
  /** The user's invitation code, with what one can do with it. */
  showInvite?: boolean
  style?: ComponentStyle
}

/**
 * Serves the login prompt as well as the picture and name, because the login gate sits in the push
 * itself.
 */
const openProfile = () => pushRouteRequiringLogin('/personalPage')

/** Who is signed in, or the way to log in. */
export function BuildUserCard({ property }: { property: UserCardProperty }) {
  const { showInvite = true, style } = property
  // With invitations on, the row has a fixed height, so the card does not jump as the spinner
  // gives way to the user or the prompt.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <div className="pt-(--inset-top)">
        <BuildCornerMenus property={property} />
        <div className={`mt-2.5 flex items-center ${showInvite ? 'h-22.5' : ''}`}>
          <Visitor showInvite={showInvite} />
        </div>
      </div>
    </BuildDiyStyledContainer>
  )
}

const Visitor = observer(function Visitor({ showInvite }: { showInvite: boolean }) {
  const page = useMePage()
  const user = appGlobals.currentUser
  // The order matters. A known user comes first, so a failed load does not hide them behind an
  // error message.
  if (user) return <UserBlock user={user}>{showInvite && <InviteRows />}</UserBlock>
  // Retry is called through an arrow function, which keeps its object and passes on no arguments
  // from the tap.
  if (page.failure) return <EmptyStateView message={page.failure} onTap={() => page.retry()} />
  if (page.isGuest) return <LoginPrompt />
  // Reached with no user, no failure and no guest: the answer is still to come.
  return (
    <span className="grid size-16 place-items-center">
      <Spinner />
    </span>
  )
})

function LoginPrompt() {
  return (
    <button
      type="button"
      className="flex w-full items-center gap-2 text-left active:opacity-60"
      onClick={openProfile}
    >
      <Nobody className="size-14" />
      <span className="font-semibold text-lg">点击登录</span>
    </button>
  )
}

/** Stands where a face is missing. */
function Nobody({ className }: { className: string }) {
  // The icon keeps its size of 28 while the class sets the circle, which differs between the login
  // prompt and the user's picture.
  return (
    <span className={`grid place-items-center rounded-full bg-surface ${className}`}>
      <Icon name="person" size={28} />
    </span>
  )
}

function UserBlock({ user, children }: { user: CurrentUser; children: ReactNode }) {
  const { avatar } = user
  // Picture and name are separate buttons, since the children hold buttons of their own and HTML
  // does not allow one inside another. The min-w-0 column lets a long name be cut off instead of
  // pushing the row wider.
  return (
    <>
      <button
        type="button"
        aria-label="个人资料"
        className="size-16 shrink-0 rounded-full outline-2 outline-surface active:opacity-60"
        onClick={openProfile}
      >
        {avatar ? (
          <NetworkImageView address={avatar} width={64} height={64} className="rounded-full" />
        ) : (
          <Nobody className="size-16" />
        )}
      </button>
      <div className="ml-5 min-w-0 flex-1">
        <button
          type="button"
          className="block max-w-full truncate text-lg font-semibold active:opacity-60"
          onClick={openProfile}
        >
          {userDisplayName(user)}
        </button>
        {children}
      </div>
    </>
  )
}
