/*
 * Checks that both spellings of a signed payment give the same record, and that input without an
 * id or of another shape gives undefined.
 */
import { expect, test } from 'vitest'
import { readWeChatPayment } from './readWeChatPayment.ts'

/**
 * Both input and expected result, as its names are those of the record that is returned.
 */
const payment = {
  appId: 'wx1',
  partnerId: '19',
  prepayId: 'p1',
  packageValue: 'Sign=WXPay',
  nonceStr: 'n',
  timeStamp: 1_767_160_000,
  sign: 's',
}

// The first row has no package, so 'Sign=WXPay' comes from the fallback.
test.each([
  [
    'all lower case, the time as a text',
    { appid: 'wx1', partnerid: '19', prepayid: 'p1', noncestr: 'n', timestamp: '1767160000', sign: 's' },
    payment,
  ],
  ['camel case', payment, payment],
  [
    'a time that is no number',
    { ...payment, package: 'prepay_id=p1', timeStamp: 'now' },
    { ...payment, packageValue: 'prepay_id=p1', timeStamp: 0 },
  ],
  ['no id', { ...payment, prepayId: '' }, undefined],
  ['no record', [payment], undefined],
])('%s', (_, signed, read) => {
  expect(readWeChatPayment(signed)).toEqual(read)
})
