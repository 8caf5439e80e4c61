/*
 * Loads what the application form needs and builds the form from it, so the page has a single
 * value to watch.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { tradeConfigService } from '#/services/mall/TradeConfigService.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { AfterSaleForm } from './AfterSaleForm.ts'

export class MallAfterSaleApplyPageState {
  /** null: the order doesn't have the article. */
  readonly form: LoadedValue<AfterSaleForm | null>

  constructor({ orderId, itemId }: ArgumentsOf<'/mallAfterSaleApplyPage'>, closed: AbortSignal) {
    this.form = new LoadedValue(async () => {
      // The requests run side by side. `findOrNull` wraps only the order, so a failure of the
      // configuration fails the whole load.
      const [order, config] = await Promise.all([
        findOrNull(tradeOrderService.fetchTradeOrderDetail(orderId)),
        tradeConfigService.fetchTradeConfig(),
      ])
      const item = order?.items.find(({ id }) => id === itemId)
      // Each load makes a new form, so refreshing again would discard what the user has entered.
      return order && item ? new AfterSaleForm(item, order, config, closed) : null
    })
  }

  start() {
    void this.form.refresh()
  }
}
