/*
 * Lists goods that gift money pays for and gives out the links to buy them. Each gift is an entry
 * in `account.giftMoney`: `/goods/word` adds it with an expiry, `/goods/list` shows its state, and
 * submitting a missing order can set its `isBound`.
 */
import { Hono } from 'hono'
import { type GiftMoney, mayTakeGiftMoney } from '../../accounts/giftMoney.ts'
import { accountOf, type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { giftMoneyGoods } from '../../data/activities/giftMoney.ts'
import { fateOf } from '../../data/platforms/goodsDetail.ts'
import { cursorPageOf } from '../../paging.ts'
import { ok, refuse } from '../../reply.ts'
import { day } from '../../times.ts'

/** Goods that cost new users nothing. */
export const giftMoney = new Hono<SignedIn>()

const isOver = ({ expired }: GiftMoney) => expired < Date.now()

/** What the user has money for comes first, and once more in its usual place. */
giftMoney.get('/goods/list', (context) => {
  // Guests have no gifts and get the plain list. A gift whose goods are no longer offered adds
  // nothing, as `flatMap` drops the empty array.
  const taken = (accountOf(context)?.giftMoney ?? []).flatMap((gift) => {
    const goods = giftMoneyGoods.find(({ goodsId }) => goodsId === gift.goodsId)
    const { isUsed: tljUse, isBound: tljBind } = gift
    return goods ? [{ ...goods, tljSend: true, tljGet: true, tljExpired: isOver(gift), tljUse, tljBind }] : []
  })
  const { pageId, pageSize } = context.req.query()
  // A page or size that is absent, zero or not a number falls back to page 1 and ten entries.
  return ok(context, cursorPageOf([...taken, ...giftMoneyGoods], Number(pageId) || 1, Number(pageSize) || 10))
})

giftMoney.get('/use', signedIn, (context) =>
  context.json({ code: 0, msg: '', canBuy: mayTakeGiftMoney(context.var.account) }),
)

giftMoney.get('/goods/word', signedIn, (context) => {
  const { account } = context.var
  const { goodsId = '' } = context.req.query()
  if (fateOf(goodsId) === 'refused') return refuse(context, '该商品的补贴已领完')
  // A gift still held for these goods is given out again, so asking twice neither adds a second
  // one nor needs `mayTakeGiftMoney`. Once it is used or over, a new one has to be allowed.
  const held = account.giftMoney.find((gift) => gift.goodsId === goodsId && !gift.isUsed && !isOver(gift))
  if (!held && !mayTakeGiftMoney(account)) return refuse(context, '您的领取次数已用完，邀请好友可再领一次')
  if (!held) {
    const expired = Date.now() + day
    account.giftMoney.unshift({ goodsId, expired, isUsed: false, isBound: false })
  }
  return context.json({ code: 0, msg: '', url: `https://s.click.taobao.com/${goodsId}` })
})
