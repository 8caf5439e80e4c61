/*
 * Checks the name that `followUps` draws from a keyword and which set of questions the goods lead
 * to.
 */
import { expect, test } from 'vitest'
import { followUps } from './followUps.ts'

// 周边好吃的 has nothing left once place and food are cut, so it becomes 「美食」; an empty keyword stays
// empty, without quotes.
test.each([
  ['帮我找附近的美食', '「美食」'],
  ['搜索 蓝牙耳机', '「蓝牙耳机」'],
  ['周边好吃的', '「美食」'],
  ['火锅', '「火锅」'],
  ['', ''],
])('asks further about %s', (keyword, name) => {
  const questions = followUps([{ platform: 'tb' }], keyword).map(([, , question]) => question)
  expect(questions[0]).toBe(`帮我搜索更多${name}的商品，请返回下一页的不同商品`)
})

test('asks further about shops around as soon as one of them is among the goods', () => {
  const [first] = followUps([{ platform: 'tb' }, { platform: 'mt' }], '附近的火锅')
  expect(first?.[2]).toBe('帮我继续在美团搜索附近「火锅」的其他商家，返回不同的结果')
})
