/*
 * Lets two refreshes of a RankedGoods overlap and answers the newer one first, to see that the
 * late older reply changes nothing.
 */
import { expect, test } from 'vitest'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { RankedGoods } from './RankedGoods.ts'

test('the podium and the places below it are of the same load', async () => {
  // Holds the resolvers in the order of the requests, so the test decides which reply comes first.
  const replies: ((page: GoodsPage) => void)[] = []
  const ranking = new RankedGoods(() => new Promise((resolve) => replies.push(resolve)))
  const goods = (...titles: string[]) => ({ items: titles.map((title) => ({ title })) }) as GoodsPage
  const first = ranking.others.refresh()
  // Gives the refresh a turn to ask for its page before the next one starts.
  await Promise.resolve()
  const second = ranking.others.refresh()
  await Promise.resolve()
  replies[1]?.(goods('茶', '米', '油', '盐'))
  replies[0]?.(goods('铅笔', '橡皮', '尺子', '书包'))
  await Promise.all([first, second])
  // Three titles come from the podium, the fourth from the list.
  expect([...ranking.podium, ...ranking.others.items].map(({ title }) => title)).toEqual([
    '茶',
    '米',
    '油',
    '盐',
  ])
})
