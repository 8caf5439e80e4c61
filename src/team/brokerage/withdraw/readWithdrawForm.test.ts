/*
 * Checks that readWithdrawForm answers a bad form with the first thing to put right and a good one
 * with the request to send. Amounts are typed in yuan, while limits and prices are in cents.
 */
import { expect, test } from 'vitest'
import { type PayeeDetails, readWithdrawForm } from './readWithdrawForm.ts'
import { brokerageWithdrawMethods } from './withdrawMethods.ts'

/**
 * These are 10 yuan and 1 yuan: 10.01 is 1001 cents and too much, 0.99 is 99 and too little, while
 * exactly 10 passes both and gets as far as the missing method.
 */
const limits = { balance: 1000, minimum: 100 }
const method = (type: number) => brokerageWithdrawMethods.find(({ value }) => value === type)

test.each([
  [' ', '请输入提现金额'],
  ['abc', '请输入正确的金额'],
  ['0', '请输入正确的金额'],
  ['-1', '请输入正确的金额'],
  ['10.01', '超出可提现金额'],
  ['0.99', '最低提现金额 1.00 元'],
  ['10', '请选择提现方式'],
])('the amount %j is answered with %s', (amount, message) => {
  expect(readWithdrawForm({ amount, method: undefined, details: {} }, limits)).toBe(message)
})

// Details are asked for one at a time in a fixed order, and a name of blanks counts as missing.
test.each<[number, PayeeDetails, string]>([
  [2, {}, '请输入提现账号'],
  [2, { userAccount: '6222' }, '请输入收款真名'],
  [2, { userAccount: '6222', userName: '王明' }, '请选择银行'],
  [3, {}, '请上传收款码'],
  [4, {}, '请上传收款码'],
  [5, { userName: ' ' }, '请输入收款真名'],
  [6, {}, '请输入提现账号'],
  [6, { userAccount: 'a@b.cn' }, '请输入收款真名'],
])('method %i with %j still needs something: %s', (type, details, message) => {
  expect(readWithdrawForm({ amount: '5', method: method(type), details }, limits)).toBe(message)
})

// 5.678 becomes 567, cut off rather than rounded to 568. Blanks around the account are trimmed,
// bank 0 counts as chosen, and the bank address may stay empty.
test.each<[number, PayeeDetails, object]>([
  [1, {}, {}],
  [
    2,
    { userAccount: ' 6222 ', userName: '王明', bankName: 0 },
    { userAccount: '6222', userName: '王明', bankName: 0, bankAddress: '' },
  ],
  [3, { qrCodeUrl: '/code.png' }, { qrCodeUrl: '/code.png' }],
  [5, { userName: '王明' }, { userName: '王明' }],
])('method %i sends just what it needs', (type, details, sent) => {
  const withdrawal = readWithdrawForm({ amount: '5.678', method: method(type), details }, limits)
  expect(withdrawal).toEqual({ price: 567, type, ...sent })
})

test('without a minimum any amount will do, and an unknown balance is left to the server', () => {
  expect(readWithdrawForm({ amount: '0.01', method: method(1), details: {} }, {})).toEqual({
    price: 1,
    type: 1,
  })
})
