/*
 * Checks that page components read a numeric setting alike whether it comes as a number or as a
 * text. Each case draws its component to static markup four times: as given, without its numbers,
 * with them as texts, and with empty texts in their place. Texts must look like the numbers, and
 * empty texts like settings that are left out.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { componentViews } from './components.tsx'
import { ServerComponent } from './ServerComponent.tsx'

type Property = Record<string, unknown>

/**
 * Static rendering runs no effects, so this compares what the first render makes of the settings.
 */
const draw = (id: string, property: Property) =>
  renderToStaticMarkup(<ServerComponent component={{ id, property }} />)

/** The settings with something else in place of each number; undefined leaves it out. */
const withNumbersAs = (replace: (number: number) => unknown, property: Property): Property =>
  JSON.parse(JSON.stringify(property), (_, value) => (typeof value === 'number' ? replace(value) : value))

const imgUrl = '/a.png'
const list = [{ title: '淘宝', iconUrl: imgUrl }]
const [marginTop, borderTopLeftRadius] = [30, 12]
const mallCards = { space: 30, borderRadiusTop: 1, borderRadiusBottom: 2 }

// Only values of type number are replaced, at any depth. Ids are written as texts here so that
// they stay the same in all four drawings.
test.each<[id: string, property: Property]>([
  ['AppCarousel', { autoData: false, items: [{ imgUrl }], height: 90, style: { borderRadius: 9 } }],
  ['AppCarousel', { autoDataType: 2 }],
  ['AppGradientMenuGrid', { list, column: 3 }],
  ['AppHotWordBar', { list, fontSize: 18, iconSize: 24, borderRadius: 3 }],
  ['AppImageActivity', { imgUrl, borderRadius: 40, style: { borderTopLeftRadius } }],
  ['AppMagicCube', { list: [{ width: 2 }], row: 2, column: 3, space: 12, borderRadiusTop: 3 }],
  ['AppMenuSwiper', { list, column: 4, row: 1, iconSize: 40, style: { marginTop, borderTopLeftRadius } }],
  ['AppMenuTabGrid', { tabs: [{ list }], column: 4, iconSize: 40, tabMarginHorizontal: 30 }],
  ['CouponCard', { couponIds: ['1'], columns: 2, space: 30 }],
  ['Divider', { height: 50, lineWidth: 7 }],
  ['HotZone', { imgUrl, list: [{ url: '/listTb', left: 20, top: 30, width: 90, height: 40 }] }],
  ['NoticeBar', { textSize: 20, style: { marginTop } }],
  ['ProductList', { spuIds: ['1'], ...mallCards }],
  ['PromotionPoint', { activityIds: ['1'], ...mallCards }],
  ['TitleBar', { title: '热卖', titleSize: 24, titleWeight: 700, height: 90, marginLeft: 40 }],
  ['VideoPlayer', { style: { height: 120 } }],
])('%s takes a text for a number, and an empty one for none', async (id, property) => {
  // A view that loads its code late must have it before the drawing below, which cannot wait.
  await componentViews[id]?.preload?.()
  const [look, usualLook] = [
    draw(id, property),
    draw(
      id,
      withNumbersAs(() => undefined, property),
    ),
  ]
  // Without this check, a view that ignores its numbers would pass the two comparisons below.
  expect(look).not.toBe(usualLook)
  expect(draw(id, withNumbersAs(String, property))).toBe(look)
  expect(
    draw(
      id,
      withNumbersAs(() => '', property),
    ),
  ).toBe(usualLook)
})
