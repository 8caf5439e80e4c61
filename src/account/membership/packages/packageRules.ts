import type { Membership, ShopMemberPackage } from '#/store/memberships.ts'

/** Users of this grade may buy any package, and others may always buy one for them. */
const highestGrade = 99

/** The package that shows first: the `wanted` one, else that of the user's grade, else the first. */
export function firstPackage(packages: ShopMemberPackage[], grade: number, wanted?: number): number {
  const index = wanted ?? packages.findIndex((one) => one.grade === grade)
  return packages[index] ? index : 0
}

/** Nobody buys a lower grade than they have. */
export function canBuy({ grade, money }: ShopMemberPackage, ownGrade: number): boolean {
  return ownGrade === highestGrade || (grade >= Math.max(ownGrade, 2) && money > 0)
}

/** Whether a payment for a membership has arrived since it was as `before`. That it has run out shows none. */
export function isPaidSince(before: Membership, { grade, expiry }: Membership): boolean {
  const hasLeftHighest = before.grade === highestGrade && grade !== highestGrade
  return grade > (hasLeftHighest ? 1 : Math.max(before.grade, 1)) || expiry > before.expiry
}

/** Whether others may still pay for a user of this grade. */
export const canBeHelped = (grade: number) => grade === highestGrade || grade < 5

/** Whether a user of this grade may pay for others. */
export const canHelp = (grade: number) => grade > 4
