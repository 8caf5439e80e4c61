import { randomUUID } from 'node:crypto'
import { livedIn } from '../data/account/livedIn.ts'
import { provenIdentity } from '../data/account/provenIdentity.ts'
import { nextId } from '../nextId.ts'
import { keep, outlivesRestart, readKept } from '../store.ts'
import { day } from '../times.ts'
import { type Account, blankAccount } from './Account.ts'
import { signContract } from './contracts.ts'

interface Kept {
  accounts: Account[]
  /** Whose token it is. */
  sessions: Record<string, number>
}

const file = 'accounts.json'
let written = readKept(file)?.toString() ?? '{"accounts":[],"sessions":{}}'
const kept: Kept = JSON.parse(written)
// Accounts that were written by an older version lack the fields that have been added since.
kept.accounts = kept.accounts.map((account) => {
  const blank = blankAccount(account.id)
  return { ...blank, ...account, mall: { ...blank.mall, ...account.mall } }
})

let nextWriting: ReturnType<typeof setTimeout> | undefined

/** Writes down what requests have changed, at most once in half a second: with many accounts it takes a while. */
export function keepAccounts() {
  if (nextWriting || !outlivesRestart) return
  nextWriting = setTimeout(() => {
    nextWriting = undefined
    const now = JSON.stringify(kept)
    if (now === written) return
    written = now
    keep(file, now)
  }, 500)
}

export function findAccount(fits: (account: Account) => boolean): Account | undefined {
  return kept.accounts.find(fits)
}

export const allAccounts = (): readonly Account[] => kept.accounts

export function addAccount(details: Partial<Account>): Account {
  const id = nextId(kept.accounts, 10_000)
  const account = { ...blankAccount(id), ...details }
  kept.accounts.push(account)
  return account
}

export function removeAccount({ id }: Account) {
  kept.accounts = kept.accounts.filter((account) => account.id !== id)
  kept.sessions = Object.fromEntries(Object.entries(kept.sessions).filter(([, owner]) => owner !== id))
}

/** The reply to every login. */
export function openSession(account: Account) {
  const accessToken = randomUUID()
  kept.sessions[accessToken] = account.id
  return { accessToken, expiresTime: Date.now() + 30 * day }
}

/**
 * Whose token it is. One that begins with "demo" needs no login: each opens an account of its own, in which
 * much has happened already; "demo" itself is that of 13800138000.
 */
export function accountOfToken(token: string): Account | undefined {
  if (token.startsWith('demo') && !(token in kept.sessions)) {
    kept.sessions[token] = (token === 'demo' ? demoAccount() : addMember({ ...livedIn(), isApart: true })).id
  }
  return findAccount(({ id }) => id === kept.sessions[token])
}

function demoAccount(): Account {
  const mobile = '13800138000'
  return (
    findAccount((account) => account.mobile === mobile) ??
    addMember({ ...livedIn(mobile), inviteCode: 'NF1280' })
  )
}

/** Somebody who has proven who they are and signed the contract. */
function addMember(details: Partial<Account>): Account {
  const account = addAccount({ ...details, papers: { ...provenIdentity } })
  signContract(account)
  return account
}

// New users can log in as this one, or be invited by it.
demoAccount()
