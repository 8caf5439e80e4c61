import { observable } from 'mobx'

/** Pages that show user data load it again when this changes; a login sets it to true. */
export const userRefreshNotifier = observable.box(false)
