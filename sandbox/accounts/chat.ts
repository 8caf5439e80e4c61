import { agentAnswers } from '../data/assistant/agentAnswers.ts'
import { agentAvatar } from '../data/assistant/pastChat.ts'
import type { Account } from './Account.ts'
import { keepAccounts } from './accounts.ts'

export interface ChatMessage {
  id: number
  createTime: number
  /** 1: the user, 2: the agent. */
  senderType: number
  readStatus: boolean
  /** 1: text, 2: picture, 5: notice, 10: goods, 11: order. */
  contentType: number
  content: string
  senderAvatar: string
}

type Said = Pick<ChatMessage, 'contentType' | 'content'>

let notify = (_account: Account, _frame: object) => {}

/** The listener sends each event to the open chats of the user. */
export function onChatEvent(listener: typeof notify) {
  notify = listener
}

/** The agent reads a message after a second and needs another one to answer. */
export function sayToAgent(account: Account, said: Said) {
  add(account, said, 1)
  setTimeout(() => {
    for (const message of account.chat) message.readStatus = true
    notify(account, { type: 'kefu_message_read_status_change', content: '{}' })
  }, 1000)
  setTimeout(() => {
    for (const answer of agentAnswers(said, account)) sayAsAgent(account, answer)
  }, 2000)
}

function sayAsAgent(account: Account, said: Said) {
  const message = add(account, said, 2)
  notify(account, { type: 'kefu_message_type', content: JSON.stringify(message) })
}

function add(account: Account, { contentType, content }: Said, senderType: number): ChatMessage {
  const last = account.chat.at(-1)
  const message = {
    id: (last?.id ?? 1000) + 1,
    // Older messages are asked for by this time, so no two have the same.
    createTime: Math.max(Date.now(), (last?.createTime ?? 0) + 1),
    senderType,
    contentType,
    content,
    readStatus: false,
    senderAvatar: senderType === 2 ? agentAvatar : '',
  }
  account.chat.push(message)
  keepAccounts()
  return message
}
