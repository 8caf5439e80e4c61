import type { SignInSummary } from '#/services/activities/SignInApi.ts'

export interface SignInDay {
  /** The user has signed in on it. */
  isReached: boolean
  /** The user can still sign in on it today. */
  isToday: boolean
  /** It brings more than the others. */
  isGift: boolean
}

/** The days of the present cycle; the day after a full one begins the next. */
export function signInDays({ continuousDay, todaySignIn, signCount }: SignInSummary): SignInDay[] {
  const length = Math.max(signCount ?? 7, 1)
  const isFull = todaySignIn && continuousDay > 0 && continuousDay % length === 0
  const reached = isFull ? length : continuousDay % length
  return Array.from({ length }, (_, index) => ({
    isReached: index < reached,
    isToday: !todaySignIn && index === reached,
    isGift: index === 2 || index === length - 1,
  }))
}
