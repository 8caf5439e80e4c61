import { expect, test } from 'vitest'
import { newsOfAlipay, newsOfWeChat, nextStage, type PaymentNews, type PaymentStage } from './paymentStage.ts'

test.each<[what: string, news: PaymentNews[], stage: PaymentStage]>([
  ['nobody has tried to pay', ['returned', 'released', 'refused'], 'opened'],
  ['paid before anybody tried', ['paid'], 'paid'],
  ['the app never opened', ['handedOver', 'released'], 'opened'],
  ['called off, then tried again', ['handedOver', 'released', 'handedOver'], 'handedOver'],
  ['back before the answer', ['handedOver', 'returned', 'paid'], 'paid'],
  ['called off, which is heard only after the way back', ['handedOver', 'returned', 'released'], 'opened'],
  ['back twice', ['handedOver', 'returned', 'returned'], 'askedFor'],
  ['a second tap while the server is asked', ['handedOver', 'returned', 'handedOver'], 'askedFor'],
  ['refused, then tried again', ['handedOver', 'refused', 'handedOver'], 'handedOver'],
  ['refused, but the money came late', ['handedOver', 'refused', 'paid'], 'paid'],
  ['closed while the user paid', ['handedOver', 'returned', 'closed'], 'closed'],
  [
    'whatever is heard after the money',
    ['handedOver', 'paid', 'paid', 'released', 'refused', 'closed', 'returned', 'handedOver'],
    'paid',
  ],
  ['a closed payment that is tried again', ['closed', 'handedOver', 'returned'], 'closed'],
])('%s', (_, news, stage) => {
  expect(news.reduce(nextStage, 'opened')).toBe(stage)
})

test('answers of WeChat and Alipay', () => {
  expect([9000, '9000', 6001, '6001', '4000', '', '8000', 6004].map(newsOfAlipay)).toEqual([
    ...['paid', 'paid', 'released', 'released'],
    ...['refused', 'refused', 'returned', 'returned'],
  ])
  expect([0, -2, -1].map(newsOfWeChat)).toEqual(['paid', 'released', 'refused'])
})
