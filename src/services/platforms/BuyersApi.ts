import * as v from 'valibot'
import { parseJson } from '#/lib/json.ts'
import { field, listOf, needed, type Read, record, text } from '#/net/schema.ts'
import { transmit } from '#/net/transmit.ts'
import { settings } from '#/settings.ts'

/** Someone who has bought on Taobao, under their public name. */
export const buyer = record({
  taobao_user_head: text,
  taobao_user_nick: needed(text),
})

export type Buyer = Read<typeof buyer>

/** Not the operator's server: it gets no token, and its replies have no codes. */
export const buyersApi = {
  async fetchRecentBuyers(): Promise<Buyer[]> {
    if (!settings.buyersOrigin) return []
    const url = `${settings.buyersOrigin}/cms-v2/goods-buy-history`
    const reply = await transmit({ method: 'get', url, headers: {} })
    return v.parse(field('data', listOf(buyer)), parseJson(reply.text))
  },
}
