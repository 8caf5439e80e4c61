import { makeAutoObservable } from 'mobx'
import { AddedPictures } from '#/actions/upload/AddedPictures.ts'
import type { Fen } from '#/lib/money.ts'
import { type AfterSaleWay, afterSaleService, afterSaleWay } from '#/services/mall/AfterSaleService.ts'
import { type MallOrder, mallOrderStatus, type OrderItem } from '#/services/mall/MallOrder.ts'
import type { TradeConfig } from '#/services/mall/TradeConfigService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** The form with which the user asks for the money of an article back. */
export class AfterSaleForm {
  readonly item: OrderItem
  readonly ways: AfterSaleWay[]
  way: AfterSaleWay | undefined
  reason = ''
  description = ''
  readonly pictures: AddedPictures
  readonly #config: TradeConfig

  constructor(item: OrderItem, order: MallOrder, config: TradeConfig, closed: AbortSignal) {
    this.item = item
    this.#config = config
    this.pictures = new AddedPictures(closed)
    // Goods that have not been sent can't be sent back.
    this.ways = order.status === mallOrderStatus.unsent ? [afterSaleWay.refund] : Object.values(afterSaleWay)
    makeAutoObservable(this, { item: false, ways: false })
  }

  get afterSaleRefundAmount(): Fen {
    const { payPrice, price, count } = this.item
    return payPrice >= 1 ? payPrice : price * count
  }

  get reasons(): string[] {
    const { afterSaleRefundReasons, afterSaleReturnReasons } = this.#config
    return this.way === afterSaleWay.refund ? afterSaleRefundReasons : afterSaleReturnReasons
  }

  /** Each way has reasons of its own. */
  chooseWay(way: AfterSaleWay | undefined) {
    this.way = way
    this.reason = ''
  }

  /** Returns true once the server has accepted the form. After a failure the form stays filled in. */
  async submitAfterSaleApply(): Promise<boolean> {
    const { item, way, reason } = this
    if (!way || !reason) {
      showToast(way ? '请选择申请原因' : '请选择售后类型')
      return false
    }
    const application = {
      orderItemId: item.id,
      way,
      refundPrice: this.afterSaleRefundAmount,
      applyReason: reason,
      applyDescription: this.description,
      picUrls: this.pictures.urls,
    }
    const request = () => afterSaleService.createAfterSale(application)
    return (await askServer(request, { text: '提交中...', refusal: '申请失败' })) === true
  }
}
