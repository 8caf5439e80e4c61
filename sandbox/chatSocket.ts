import type { EventEmitter } from 'node:events'
import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Account } from './accounts/Account.ts'
import { accountOfToken } from './accounts/accounts.ts'
import { onChatEvent } from './accounts/chat.ts'

const server = new WebSocketServer({ noServer: true })
const chats = new Map<WebSocket, Account>()
/** Until when users can't be reached. */
const lost = new Map<Account, number>()

onChatEvent((account, frame) => {
  for (const [chat, owner] of chats) if (owner === account) chat.send(JSON.stringify(frame))
})

/** Breaks off the user's chats; for a while no new one can be opened. */
export function loseChats(account: Account, milliseconds: number) {
  lost.set(account, Date.now() + milliseconds)
  for (const [chat, owner] of chats) if (owner === account) chat.terminate()
}

/** Accepts the sockets of chats, which bring what the agent says, on the port of a running server. */
export function acceptChats(listening: EventEmitter | null) {
  listening?.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost')
    if (pathname !== '/infra/ws') return
    const account = accountOfToken(searchParams.get('token') ?? '')
    if (!account || (lost.get(account) ?? 0) > Date.now()) {
      socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n')
      return
    }
    server.handleUpgrade(request, socket, head, (chat) => {
      chats.set(chat, account)
      chat.on('close', () => chats.delete(chat))
      chat.on('message', (frame) => String(frame) === 'ping' && chat.send('pong'))
    })
  })
}
