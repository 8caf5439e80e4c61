/*
 * Checks the borders between the date groups, each a minute or less to either side of midnight.
 */
import { expect, test, vi } from 'vitest'
import { groupAiConversationsByDate } from './groupAiConversationsByDate.ts'

// Where clocks have just been set forward.
vi.stubEnv('TZ', 'America/New_York')
const now = new Date(2026, 2, 10, 15, 30)

// Midnight itself counts for the day before. Seven times 24 hours before today would be 23:00 on
// March 2, wrongly taking in 23:59.
test.each([
  ['今天', new Date(2026, 2, 10, 0, 1)],
  ['昨天', new Date(2026, 2, 10)],
  ['昨天', new Date(2026, 2, 9, 0, 1)],
  ['最近7天', new Date(2026, 2, 8, 23, 59)],
  ['最近7天', new Date(2026, 2, 3, 0, 1)],
  ['更早', new Date(2026, 2, 2, 23, 59)],
  ['更早', undefined],
])('%s: %s', (label, createTime) => {
  const conversation = { id: 1, name: '', createTime }
  expect(groupAiConversationsByDate([conversation], now)).toEqual([{ label, conversations: [conversation] }])
})
