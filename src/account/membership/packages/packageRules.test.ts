/*
 * Checks the rules of buying: which package shows first, who may buy what, whom others may pay
 * for, and which change of a membership proves a payment. Most cases are rows of a table, whose
 * first text goes into the name of the test.
 */
import { expect, test } from 'vitest'
import { canBeHelped, canBuy, firstPackage, isPaidSince } from './packageRules.ts'

/**
 * The rules tested here look at `grade` and `money` alone; the other fields just complete the
 * type.
 */
const pack = (grade: number, money = 9900) => ({
  grade,
  money,
  rechargeId: `p${grade}`,
  validDate: 30,
  discountOne: 0,
  discountTwo: 0,
})

// The last column is a place in the list, not a grade: among the grades 2, 3 and 5, grade 3 is at
// 1. Nothing is at 7, hence 0.
test.each([
  ['that of the own grade', 3, undefined, 1],
  ['the wanted one', 3, 2, 2],
  ['the first, when no package has the own grade', 4, undefined, 0],
  ['the first, when fewer packages are there than wanted', 3, 7, 0],
])('%s shows first', (_, grade, wanted, index) => {
  expect(firstPackage([pack(2), pack(3), pack(5)], grade, wanted)).toBe(index)
})

test.each([
  ['the own grade', pack(3), 3, true],
  ['a lower one', pack(2), 3, false],
  ['the grade that everybody has', pack(1), 1, false],
  ['one without a price', pack(3, 0), 1, false],
  ['any, with the highest grade', pack(1, 0), 99, true],
])('buying %s', (_, wanted, ownGrade, isAllowed) => {
  expect(canBuy(wanted, ownGrade)).toBe(isAllowed)
})

test('others pay for users below grade 5 and for those of the highest', () => {
  expect([0, 3, 4, 5, 98, 99].filter(canBeHelped)).toEqual([0, 3, 4, 99])
})

const membership = ([grade, expiry]: [number, string]) => ({ grade, expiry })
/**
 * The dates are compared as text. That gives the order in time because the year comes first and
 * each part has a fixed width; an empty string comes before them all.
 */
const first = '2026-09-01 10:00:00'
const later = '2027-09-01 10:00:00'

// In 'run out, then bought again' the grade falls from 3 to 2, so only the later date shows the
// payment. After grade 99 it is the other way round: 3 is above 1, and no date is needed.
test.each<[string, [grade: number, expiry: string], [grade: number, expiry: string], boolean]>([
  ['nothing has changed', [3, first], [3, first], false],
  ['a higher grade', [2, first], [3, first], true],
  ['the same grade for longer', [3, first], [3, later], true],
  ['run out', [3, first], [1, ''], false],
  ['run out, then bought again', [3, first], [2, later], true],
  ['the grade that everybody has, once the server sends it', [0, ''], [1, ''], false],
  ['the highest grade is still there', [99, ''], [99, ''], false],
  ['the highest grade has run out', [99, ''], [1, ''], false],
  ['bought after the highest grade', [99, ''], [3, ''], true],
])('%s: %j, then %j shows a payment: %s', (_, before, now, isPaid) => {
  expect(isPaidSince(membership(before), membership(now))).toBe(isPaid)
})
