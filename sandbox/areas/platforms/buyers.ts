import { Hono } from 'hono'
import { avatar } from '../../pictures/addresses.ts'

/** A service of another operator, whose replies have no code. */
export const buyers = new Hono()

const names = ['省钱小能手', '南风知我意', 'tb881204', '爱吃橙子的喵', '阿宁', '不熬夜的第二天早上']

buyers.get('/cms-v2/goods-buy-history', (context) =>
  context.json({
    data: names.map((name, index) => ({ taobao_user_head: avatar(index), taobao_user_nick: name })),
  }),
)
