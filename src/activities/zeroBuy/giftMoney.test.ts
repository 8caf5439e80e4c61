/*
 * Checks the subsidy in fen, and the label and openness of an offer for users who may or may not
 * take more gift money.
 */
import { expect, test } from 'vitest'
import type { GiftMoneyGoods } from '#/services/activities/GiftMoneyGoods.ts'
import { subsidyFor, zeroBuyOffer } from './giftMoney.ts'

// The first case is 1990 - 1000 - 100 = 890. A missing coupon counts as 0, hence 30 - 100 = -70.
test.each([
  ['19.9', 10, 890],
  ['9.9', '9.9', -100],
  ['0.3', undefined, -70],
  ['', 10, undefined],
])('a price of %s and a coupon of %s leave a subsidy of %s fen', (startPrice, coupon, subsidy) =>
  expect(subsidyFor({ startPrice, coupon })).toBe(subsidy),
)

const none = { tljSend: false, tljGet: false, tljExpired: false, tljUse: false, tljBind: false }
/**
 * These goods leave 2000 - 500 - 100 = 1400 fen, well in stock. A coupon of 18 leaves exactly the
 * least subsidy of 100, while 18.5 leaves 50 and is sold out.
 */
const goods = { goodsId: '1', img: '', title: '', startPrice: '20', coupon: '5', ...none }

/** For each case: the label, and whether goods are open to who may take gift money, and to who may not. */
test.each<[Partial<GiftMoneyGoods>, string, boolean, boolean]>([
  [{}, '已领补贴', true, false],
  [{ tljSend: true }, '已领补贴', true, true],
  [{ tljSend: true, tljExpired: true }, '补贴已过期', false, false],
  [{ tljExpired: true }, '已领补贴', true, false],
  [{ tljSend: true, tljUse: true }, '已购买', false, false],
  [{ tljSend: true, coupon: '18' }, '已领补贴', true, true],
  [{ tljSend: true, coupon: '18.5' }, '已领完', false, false],
  [{ startPrice: '' }, '已领补贴', true, false],
])('%j is "%s"', (facts, label, isOpen, isOpenAfterwards) => {
  const item = { ...goods, ...facts }
  expect(zeroBuyOffer(item, true)).toMatchObject({ label, isOpen })
  expect(zeroBuyOffer(item, false)).toMatchObject({ label, isOpen: isOpenAfterwards })
})
