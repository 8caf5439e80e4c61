/*
 * Pins down the progress rules: the ratio of a single measure, the ring's figure and label, when
 * the main button works, and the text on what is lacking. The tables build a standing from three
 * counts plus overrides and compare finished strings, so a changed label fails here as well as a
 * changed number.
 */
import { expect, test } from 'vitest'
import type { LeaderApplyCondition, MyLeaderInfo } from '#/services/team/LeaderService.ts'
import {
  isLeaderActionEnabled,
  type LeaderStanding,
  lackingForUpgrade,
  leaderProgress,
  leaderProgressRatio,
  leaderRing,
} from './leaderProgress.ts'

/**
 * The order is the one in which standing() unpacks the counts.
 */
type Counts = [experience: number, fans: number, orders: number]

function standing(
  [currentExperience, currentFanCount, currentOrderCount]: Counts,
  condition: Partial<LeaderApplyCondition> = {},
  info: Partial<MyLeaderInfo> = {},
): LeaderStanding {
  // The overrides are spread last, so a row names only what differs from a user who is no leader
  // and faces no thresholds.
  return {
    applyCondition: { grades: [], requireRealnameAuth: false, ...condition },
    myInfo: {
      isLeader: false,
      leaderGradeName: '团长',
      nextGradeName: '',
      nextGradeExperience: 0,
      nextGradeFanCount: 0,
      nextGradeOrderCount: 0,
      currentExperience,
      currentFanCount,
      currentOrderCount,
      ...info,
    },
  }
}

// The ratio is held between 0 and 1. With a threshold of 0 there is nothing to divide by: any
// count above it is complete, but 0 of 0 stays at 0.
test.each([
  [80, 100, 0.8],
  [120, 100, 1],
  [-5, 100, 0],
  [3, 0, 1],
  [0, 0, 0],
])('%i of %i is %d', (current, threshold, ratio) => {
  expect(leaderProgressRatio(current, threshold)).toBe(ratio)
})

const asked = { applyExperience: 100, applyFanCount: 10, applyOrderCount: 5 }

// The ring follows the weakest measure: with 9 of 10 fans it shows 90%, though the other two are
// complete. Status 0 blocks a new application, while 2 and undefined don't. The last row shows
// that button and ring can differ: with no thresholds applying is allowed at 0%.
test.each<[string, Counts, Partial<LeaderApplyCondition>, number | undefined, boolean, string]>([
  ['one fan is missing', [100, 9, 5], asked, undefined, false, '90% 申请'],
  ['all is reached', [100, 10, 5], asked, undefined, true, '100% 可申请'],
  ['an application is under review', [100, 10, 5], asked, 0, false, '100% 可申请'],
  ['an application was refused', [100, 10, 5], asked, 2, true, '100% 可申请'],
  ['nothing is asked for, and nothing is there', [0, 0, 0], {}, undefined, true, '0% 申请'],
])('who is no leader, when %s', (_, counts, condition, applyStatus, canApply, ring) => {
  const user = { ...standing(counts, condition), applyStatus }
  expect(isLeaderActionEnabled(user)).toBe(canApply)
  const { ratio, label } = leaderRing(user)
  // The product is compared unrounded, so a new row needs a ratio that multiplies cleanly; 0.29 *
  // 100 would give 28.999999999999996.
  expect(`${ratio * 100}% ${label}`).toBe(ring)
})

/**
 * The name marks that a further grade exists; the row without it expects the label for the top
 * grade.
 */
const next = { isLeader: true, nextGradeName: '金牌' }

// With 5 of 20 fans and 0 of 5 orders the ring takes the lower ratio, 0, and the text lists both
// gaps, 15 and 5. Measures already reached are left out.
test.each<[string, Counts, Partial<MyLeaderInfo>, string, string]>([
  [
    'experience is missing',
    [80, 20, 7],
    { ...next, nextGradeExperience: 100, nextGradeFanCount: 20, nextGradeOrderCount: 5 },
    '80% 升级',
    '经验值还需20',
  ],
  [
    'two things are missing',
    [100, 5, 0],
    { ...next, nextGradeExperience: 100, nextGradeFanCount: 20, nextGradeOrderCount: 5 },
    '0% 升级',
    '粉丝数还需15，订单数还需5',
  ],
  ['nothing is asked for, and nothing is there', [0, 0, 0], next, '0% 升级', ''],
  ['there is no next grade', [0, 0, 0], { isLeader: true }, '100% 已满级', ''],
])('a leader, when %s', (_, counts, info, ring, lacking) => {
  const user = standing(counts, {}, info)
  // A leader's button works whatever the progress, since it opens the team summary instead of
  // applying.
  expect(isLeaderActionEnabled(user)).toBe(true)
  const { ratio, label } = leaderRing(user)
  expect(`${ratio * 100}% ${label}`).toBe(ring)
  expect(lackingForUpgrade(leaderProgress(user))).toBe(lacking)
})
