/*
 * Opens the list of points with invented records and checks the operator's name for points, the
 * dates and the signs.
 */
import { openApp } from './openApp.ts'
import { expect, test } from './test.ts'

test('points are listed by the name that the operator gives them, with their sign', async ({ page }) => {
  const createTime = Date.parse('2026-03-08T10:00:00+08:00')
  const records = [
    { point: 5, description: '签到获得积分', createTime },
    { point: -20, description: '兑换红包', createTime: null },
    { point: 0, description: 0 },
  ]
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/integralList',
    replies: {
      '/tk/user/getPointAlias': '金币',
      '/member/point/record/page': { list: records, total: 3 },
    },
  })
  await expect(page.getByRole('heading', { name: '金币明细' })).toBeVisible()
  await expect(page.getByText('签到获得金币')).toBeVisible()
  await expect(page.getByText('2026年3月8日')).toHaveCount(1)
  // 5 gains a plus, 0 gets no sign, and the last record gives two zeros because its description is
  // the number 0.
  await expect(page.getByText(/^[+-]?\d+$/)).toHaveText(['+5', '-20', '0', '0'])
})
