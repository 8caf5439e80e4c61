import { observable, reaction } from 'mobx'

/** Pages that show user data load it again whenever this changes. */
export const userRefreshNotifier = observable.box(0)

/** After a login, and after every change of the user's data. */
export function notifyUserRefresh() {
  userRefreshNotifier.set(userRefreshNotifier.get() + 1)
}

/** Runs until the page closes whenever there may be another user, or other data of theirs. */
export function onUserRefresh(closed: AbortSignal, reload: () => unknown) {
  reaction(
    () => userRefreshNotifier.get(),
    () => void reload(),
    { signal: closed },
  )
}
