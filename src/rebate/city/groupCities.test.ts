/*
 * Checks that grouping keeps the given order, joins neighbours only, gives a missing tag as empty
 * text, and yields nothing for no cities.
 */
import { expect, test } from 'vitest'
import { groupCities } from './groupCities.ts'

test('a group ends where the tag changes, also when it comes again', () => {
  const cities = ['A1', 'A2', 'B3', 'A4'].map((name) => ({ name, tag: name.charAt(0) }))
  expect(groupCities([...cities, { name: '无' }])).toEqual([
    { tag: 'A', names: ['A1', 'A2'] },
    { tag: 'B', names: ['B3'] },
    { tag: 'A', names: ['A4'] },
    { tag: '', names: ['无'] },
  ])
  expect(groupCities([])).toEqual([])
})
