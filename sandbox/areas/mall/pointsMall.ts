/*
 * Shows the goods that can be had for points and exchanges points for them. Confirming only tells
 * whether the points suffice and books nothing. Creating the order checks the goods, the address
 * and the points itself, then books the points off the account, so it does not depend on an
 * earlier confirmation.
 */
import { type Context, Hono } from 'hono'
import { bookPoints, pointsOf } from '../../accounts/ledgers.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { pointsGoods } from '../../data/mall/pointsGoods.ts'
import { banner } from '../../pictures/addresses.ts'

/** Goods that are had for points. This part of the server replies with true or false instead of a refusal. */
export const pointsMall = new Hono<SignedIn>()

const agree = (context: Context, data: unknown = null) => context.json({ success: true, msg: 'ok', data })
const refuse = (context: Context, msg: string) => context.json({ success: false, msg, data: null })

/**
 * Ids arrive as text from the address and as text or numbers from request bodies, so both sides
 * are compared as text.
 */
const findGoods = (id: unknown) => pointsGoods.find((goods) => String(goods.id) === String(id))

/**
 * The points go out in the price field as text with two decimals, so 1200 becomes 1200.00.
 */
const listed = ({ id, picUrl, name, points, salesCount }: (typeof pointsGoods)[number]) => ({
  id,
  image: picUrl,
  storeName: name,
  price: points.toFixed(2),
  sales: salesCount,
})

pointsMall.get('/products', (context) => {
  const { page, limit } = context.req.query()
  // Pages count from 1: page 2 with a limit of 10 starts at index 10 and ends before 20.
  const from = (Number(page) - 1) * Number(limit)
  return agree(context, pointsGoods.slice(from, from + Number(limit)).map(listed))
})

pointsMall.get('/product/detail/:id', (context) => {
  const goods = findGoods(context.req.param('id'))
  if (!goods) return refuse(context, '商品已下架')
  // The kind is the run of small letters after goods/ in the picture's address, such as nuts in
  // goods/nuts-3.svg. Without a match the banner falls back to bag.
  const { kind } = /goods\/(?<kind>[a-z]+)/.exec(String(goods.picUrl))?.groups ?? {}
  const pictures = ['用心挑选', '放心使用'].map((words, index) =>
    banner('detail', words, '每一处都替你想到', kind ?? 'bag', index),
  )
  const storeInfo = { ...listed(goods), otPrice: goods.marketPrice / 100, sliderImage: pictures.join() }
  // Goods with an odd id have detail pictures, joined by commas; those with an even id get an
  // empty text.
  return agree(context, { storeInfo, detailPics: goods.id % 2 ? pictures.join() : '' })
})

pointsMall.post('/integral/confirm', signedIn, async (context) => {
  const { id } = await context.req.json<{ id: string }>()
  const goods = findGoods(id)
  // Unknown goods make this undefined, so they get the same refusal as too few points.
  const hasEnough = goods && pointsOf(context.var.account) >= goods.points
  return hasEnough ? agree(context) : refuse(context, '积分不足')
})

pointsMall.post('/order/create', signedIn, async (context) => {
  const { goodsId, addressId } = await context.req.json<{ goodsId: number; addressId: number }>()
  const { account } = context.var
  const goods = findGoods(goodsId)
  if (!goods) return refuse(context, '商品已下架')
  if (!account.mall.addresses.some(({ id }) => id === addressId)) return refuse(context, '收货地址不存在')
  if (pointsOf(account) < goods.points) return refuse(context, '积分不足')
  bookPoints(account, '积分商城', `兑换 ${goods.name}`, -goods.points)
  return agree(context)
})
