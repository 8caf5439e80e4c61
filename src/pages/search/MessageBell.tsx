/*
 * Draws a round bell button whose badge follows a shared observable count of unread messages.
 * While the user is signed in, an effect fetches the count at once and again through a resume
 * listener, and the observer wrapper redraws the bell when the count changes. A tap goes to the
 * message centre by way of the login gate.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { onResume } from '#/bridge/onResume.ts'
import { refreshUnreadMessageCount, unreadMessages } from '#/services/account/unreadMessages.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { type Colour, fade, signColourOn } from '#/ui/style/colours.ts'

/** Leads to the message centre and shows how many messages are unread. */
export const MessageBell = observer(function MessageBell({ colour }: { colour: Colour }) {
  const { loggedIn } = appGlobals
  useEffect(() => {
    // The login state is the only dependency, so the first fetch happens when it turns true.
    if (!loggedIn) return
    void refreshUnreadMessageCount()
    // Signing out or unmounting aborts this signal, so that listeners do not pile up from one
    // login to the next.
    const gone = new AbortController()
    onResume(gone.signal, refreshUnreadMessageCount)
    return () => gone.abort()
  }, [loggedIn])

  // A count left from an earlier login must not show after signing out. With 120 unread the badge
  // says 99+, while the label still tells the full 120.
  const count = loggedIn ? unreadMessages.get() : 0
  return (
    <button
      type="button"
      aria-label={count > 0 ? `消息，${count}条未读` : '消息'}
      className="finger-sized size-6 shrink-0 rounded-full active:opacity-60"
      style={{
        color: signColourOn(colour),
        background: `linear-gradient(to bottom right, ${fade(colour, 0.9)}, ${fade(colour, 0.6)})`,
        boxShadow: `0 2px 6px ${fade(colour, 0.3)}`,
      }}
      onClick={() => pushRouteRequiringLogin('/messageCenter')}
    >
      <Icon name="bell" size={17} className="m-auto" />
      {count > 0 && (
        <span className="absolute -top-1.5 -right-1.5 min-w-4 rounded-[10px] border-[1.5px] border-page bg-danger px-1 py-[1.5px] font-semibold text-[9px] text-page leading-none shadow-[0_1px_4px] shadow-danger/40">
          {count > 99 ? '99+' : count}
        </span>
      )}
    </button>
  )
})
