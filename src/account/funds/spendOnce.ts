import { isRefusal, loginMissingFailure, RequestFailure } from '#/net/RequestFailure.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { readPrefString } from '#/store/preferences.ts'
import { userIdKey } from '#/store/session.ts'
import { PaymentNote } from './PaymentNote.ts'

const funds = {
  commission: {
    load: earningsService.refreshBrokerageUserRecord,
    sum: () => appGlobals.currentBrokerageUserRecord?.brokeragePrice,
    warning: () => '余额有变动，请确认后再提现',
  },
  points: {
    load: userService.loadCurrentUser,
    sum: () => appGlobals.currentUser?.point,
    warning: () => `${appGlobals.pointsAlias}有变动，上次兑换可能已成功，请确认后再兑换`,
  },
}

/** The user has more or less than before a request without a reply, which may have been done all the same. */
export class SumHasChanged extends RequestFailure {
  /** Negative when there is more. */
  readonly spent: number

  constructor(warning: string, spent: number) {
    super(warning)
    this.spent = spent
  }
}

/**
 * Sends a request that spends commission or points, where the server has no number to look it up by. Until it has
 * answered, the phone keeps how much the user had before. If that has changed by the next such request, the user is
 * warned and nothing is sent; after that they may go on. Pages reload afterwards.
 */
export async function spendOnce<Reply>(fund: keyof typeof funds, send: () => Promise<Reply>): Promise<Reply> {
  const { load, sum, warning } = funds[fund]
  await load()
  if (!(await readPrefString(userIdKey))) await userService.loadCurrentUser()
  const present = sum()
  if (present === undefined) throw loginMissingFailure()
  const note = new PaymentNote(fund)
  const before = await note.read()
  try {
    if (before && Number(before) !== present) {
      await note.forget()
      throw new SumHasChanged(warning(), Number(before) - present)
    }
    await note.write(String(present))
    const reply = await send()
    await note.forget()
    return reply
  } catch (error) {
    if (isRefusal(error)) await note.takeBack()
    throw error
  } finally {
    userRefreshNotifier.notify()
  }
}
