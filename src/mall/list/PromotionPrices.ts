/*
 * Keeps the lowest promotion price by goods id and answers which price to show. Loading fills an
 * observable map, so observers that have asked for a price draw again when it arrives. Until then,
 * the prices that came with the goods serve.
 */
import { observable } from 'mobx'
import type { Fen } from '#/lib/money.ts'
import { appLog } from '#/net/appLog.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService } from '#/services/mall/ProductService.ts'

/** The prices with promotions for the goods of a list. They load after the goods. */
export class PromotionPrices {
  readonly #prices = observable.map<number, Fen>()

  of({ id, promotionPrice, price }: MallSpu): Fen {
    // The loaded price comes first, then the one in the goods. The || lets a promotionPrice of 0
    // count as none, so that price is used instead.
    return this.#prices.get(id) ?? (promotionPrice || price)
  }

  async load(goods: MallSpu[]) {
    if (goods.length === 0) return
    try {
      const found = await productService.fetchSettlementProduct(goods.map(({ id }) => id))
      for (const { id } of goods) {
        const skus = found.find(({ spuId }) => spuId === id)?.skus ?? []
        const prices = skus.map(({ promotionPrice }) => promotionPrice).filter((price) => price > 0)
        // The lowest price among the variants wins: 0 and 700 give 700, as zeros are filtered out
        // before. The check for length matters, since Math.min of nothing is Infinity.
        if (prices.length > 0) this.#prices.set(id, Math.min(...prices))
        else this.#prices.delete(id)
      }
    } catch (error) {
      // A failed request is logged and not thrown on, so load can be called without waiting; the
      // map keeps the prices it had.
      appLog('applySkuPromotionPrices', error)
    }
  }
}
