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
      if (isDone(Number(before) - present)) return void (await note.forget())
      const user = await readPrefString(userIdKey)
      if (!(await askToSpendAgain(question(present)))) return null
      // While they were thinking, the earlier request may have arrived, or somebody else may have logged in.
      if (!(await load())) throw new RequestFailure()
      if (user !== (await readPrefString(userIdKey))) return null
      if (sum() !== present) return await spendOnce(fund, send, isDone)
      await note.forget()
    }
    return await sendNoted(note, present, send)
  } finally {
    userRefreshNotifier.notify()
  }
}

async function sendNoted<Reply>(note: PaymentNote, sum: number, send: () => Promise<Reply>): Promise<Reply> {
  await note.write(String(sum))
  try {
    const reply = await send()
    await note.forget()
    return reply
  } catch (error) {
    if (isRefusal(error)) await note.takeBack()
    throw error
  }
}
