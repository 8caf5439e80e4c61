/*
 * Checks the stage table of payments without any app or server. The first test plays each list of
 * events from 'opened' and compares only the last stage, so a row stands for a whole course of a
 * payment. The second checks how result codes become events.
 */
import { expect, test } from 'vitest'
import { alipayEvent, nextStage, type PaymentEvent, type PaymentStage, weChatEvent } from './paymentStage.ts'

test.each<[what: string, events: PaymentEvent[], stage: PaymentStage]>([
  ['nobody has tried to pay', ['returned', 'cancelled', 'refused'], 'opened'],
  ['paid before anybody tried', ['paid'], 'paid'],
  ['the app never opened', ['handedOver', 'cancelled'], 'opened'],
  ['called off, then tried again', ['handedOver', 'cancelled', 'handedOver'], 'handedOver'],
  ['back before the answer', ['handedOver', 'returned', 'paid'], 'paid'],
  ['called off, but the result comes after the way back', ['handedOver', 'returned', 'cancelled'], 'opened'],
  ['back twice', ['handedOver', 'returned', 'returned'], 'checking'],
  ['a second tap while the server is asked', ['handedOver', 'returned', 'handedOver'], 'checking'],
  ['refused, then tried again', ['handedOver', 'refused', 'handedOver'], 'handedOver'],
  ['refused, but the money came late', ['handedOver', 'refused', 'paid'], 'paid'],
  ['closed while the user paid', ['handedOver', 'returned', 'closed'], 'closed'],
  [
    'events after the money',
    ['handedOver', 'paid', 'paid', 'cancelled', 'refused', 'closed', 'returned', 'handedOver'],
    'paid',
  ],
  ['a closed payment that is tried again', ['closed', 'handedOver', 'returned'], 'closed'],
])('%s', (_, events, stage) => {
  // Each result is the stage for the next event: 'handedOver', 'returned', 'cancelled' goes from
  // 'opened' over 'handedOver' and 'checking' back to 'opened'.
  expect(events.reduce(nextStage, 'opened')).toBe(stage)
})

test('answers of WeChat and Alipay', () => {
  // Numbers and texts find the same entry, since object keys are texts. '4000' has no entry and
  // falls back to 'refused'.
  expect([9000, '9000', 6001, '6001', '4000', '', '8000', 6004].map(alipayEvent)).toEqual([
    ...['paid', 'paid', 'cancelled', 'cancelled'],
    ...['refused', 'refused', 'returned', 'returned'],
  ])
  expect([0, -2, -1].map(weChatEvent)).toEqual(['paid', 'cancelled', 'refused'])
})
