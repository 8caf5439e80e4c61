import { formatCentsAsYuan } from '#/lib/money.ts'
import { isRefusal, loginMissingFailure, RequestFailure } from '#/net/RequestFailure.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { readPrefString } from '#/store/preferences.ts'
import { userIdKey } from '#/store/session.ts'
import { askToSpendAgain } from './askToSpendAgain.ts'
import { PaymentNote } from './PaymentNote.ts'

const funds = {
  commission: {
    load: earningsService.refreshBrokerageUserRecord,
    sum: () => appGlobals.currentBrokerageUserRecord?.brokeragePrice,
    question: (sum: number) =>
      `上次提现没有收到回复，可能已经成功。现在的余额为${formatCentsAsYuan(sum)}元，是否继续？`,
  },
  points: {
    load: userService.loadCurrentUser,
    sum: () => appGlobals.currentUser?.point,
    question: (sum: number) =>
      `上次兑换没有收到回复，可能已经成功。现在有${sum}${appGlobals.pointsAlias}，是否继续？`,
  },
}

/**
 * Sends a request that spends commission or points, where the server has no number to look it up by. Until it has
 * answered, the phone keeps how much the user had before, and asks them before it sends another. Returns null if they
 * don't want that. `isDone` may tell by what has been spent since that the earlier one was done: then nothing is sent,
 * and there is no reply. Pages reload afterwards.
 */
export async function spendOnce<Reply>(
  fund: keyof typeof funds,
  send: () => Promise<Reply>,
  isDone = (_spent: number) => false,
): Promise<Reply | undefined | null> {
  const { load, sum, question } = funds[fund]
  const told = await load()
  if (!(await readPrefString(userIdKey))) await userService.loadCurrentUser()
  const present = sum()
  if (present === undefined) throw loginMissingFailure()
  const note = new PaymentNote(fund)
  const before = await note.read()
  try {
    if (before) {
      if (!told) throw new RequestFailure()
      const isOver = isDone(Number(before) - present)
      if (!isOver && !(await askToSpendAgain(question(present)))) return null
      await note.forget()
      if (isOver) return undefined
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
