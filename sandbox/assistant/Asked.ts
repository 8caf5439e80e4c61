import type { Context } from 'hono'
import type { Account } from '../accounts/Account.ts'

export interface Asked {
  question: string
  /** How many questions the conversation has had before. */
  earlier: number
  account: Account
  latitude?: number
  longitude?: number
  context: Pick<Context, 'req'>
}

/** A text, which may hold cards as JSON blocks, and what comes beside it. */
export interface Answered {
  content: string
  productData?: unknown[]
  toolData?: { cardType: string } & Record<string, unknown>
}
