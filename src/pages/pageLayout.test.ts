/*
 * Feeds raw component settings to readPageLayout and checks the layout that comes out: goods lists
 * and tabs, frame parts, body order, nulls and malformed input. The helper layoutOf wraps loose
 * components into a page, so a test names only the parts it is about.
 */
import { expect, test } from 'vitest'
import type { PageComponent } from '#/store/template.ts'
import { readPageLayout } from './pageLayout.ts'

/**
 * Only the keys count: they are the ids allowed in the body, beside those that the frame parts put
 * there themselves.
 */
const views = { AppCarousel: true, TitleBar: true }
const layoutOf = (...components: unknown[]) =>
  readPageLayout({ components: components as PageComponent[] }, views)
const style = { paddingLeft: 8 }

test('a goods list takes its cards, columns and request from the component', () => {
  const property = { dataType: 'listMtGoods', itemType: '12', layoutType: 'twoCol', mtField: { a: 1 }, style }
  expect(layoutOf({ id: 'AppProductList', property }).goodsList).toEqual({
    dataType: 'listMtGoods',
    itemType: 12,
    itemStyle: { style, listStyle: style },
    crossCount: 2,
    paramMap: { mtField: { a: 1 }, tbMaterialField: {} },
    detailId: 0,
  })
})

test('tabs stand for one goods list each; without tabs there is a single list', () => {
  const withTabs = (list: unknown[]) =>
    layoutOf({ id: 'AppProductList', property: { showTabBar: true, list, style, detailId: 5 } })
  // The second tab names no dataType and gets an empty one; both fall back to item type 4.
  const { goodsTabs, goodsList } = withTabs([{ title: '京东', dataType: 'listJdGoods' }, { title: '精选' }])
  expect(goodsList).toBeUndefined()
  expect(goodsTabs.map(({ tab, settings }) => [tab.title, settings.dataType, settings.itemType])).toEqual([
    ['京东', 'listJdGoods', 4],
    ['精选', '', 4],
  ])
  expect(goodsTabs[0]?.settings).toMatchObject({
    crossCount: 1,
    detailId: 5,
    itemStyle: { listStyle: style },
  })
  // An empty list yields no tabs, so the component is read as a single goods list after all.
  expect(withTabs([])).toMatchObject({ goodsTabs: [], goodsList: { itemType: 4 } })
})

test('a component that cannot be read is left out, and of two popovers the later one shows', () => {
  // An error in one component is caught inside the loop, so the ones after it are still read. Each
  // Popover overwrites the one before.
  const layout = layoutOf(
    null,
    { id: 'AppProductList', property: { showTabBar: true, list: 'none' } },
    { id: 'SearchTabBar', property: { platforms: 'none' } },
    { id: 'Popover', property: { name: 'first' } },
    { id: 'Popover', property: { name: 'second' } },
    { id: 'AppPlaceholder', property: { showBackButton: true } },
    { id: 'TitleBar' },
  )
  expect(layout).toMatchObject({ platforms: [], popover: { name: 'second' }, showBackButton: true })
  // AppPlaceholder does two things: it turns on the back button and still takes its place in the
  // body.
  expect(layout.body.map(({ id }) => id)).toEqual(['AppPlaceholder', 'TitleBar'])
})

test('a setting that is null counts as one that is missing', () => {
  const carousel = { style: null, height: null, items: [{ imgUrl: 'a', url: null }] }
  const layout = layoutOf(
    { id: 'AppCarousel', property: carousel },
    { id: 'AppProductList', property: { dataType: null, itemType: null, style: null } },
  )
  expect(layout.body).toEqual([{ id: 'AppCarousel', property: { items: [{ imgUrl: 'a' }] } }])
  expect(layout.goodsList).toMatchObject({ dataType: '', itemType: 4, itemStyle: { listStyle: {} } })
  // The nulls are gone from the layout but not from the input, which has to stay as it was.
  expect(carousel.style).toBeNull()
})

test('settings of a wrong shape leave the page without them', () => {
  // Components that are no array count as none.
  const layout = readPageLayout({ page: { backgroundImage: {} }, components: {} } as never, views)
  expect(layout).toMatchObject({ backgroundImage: '', body: [] })
})
