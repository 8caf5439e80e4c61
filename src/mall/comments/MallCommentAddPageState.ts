import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import type { OrderItem } from '#/services/mall/MallOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { OrderItemCommentForm } from './OrderItemCommentForm.ts'

/**
 * The articles commented on since the application started. An order does not say which of its articles have
 * comments.
 */
const commented = new Set<number>()
const isMissing = ({ id }: OrderItem) => !commented.has(id)

/** The comments on an order: a form for each of its articles that has none yet. */
export class MallCommentAddPageState {
  readonly forms: LoadedValue<OrderItemCommentForm[]>
  /** One comment of the order has to have a text; the others may be pictures alone. */
  #needsText = true
  readonly #orderId: number

  constructor(orderId: number, closed: AbortSignal) {
    this.#orderId = orderId
    this.forms = new LoadedValue(async () => {
      if (orderId < 1) return []
      const order = await findOrNull(tradeOrderService.fetchTradeOrderDetail(orderId))
      const items = order?.items ?? []
      this.#needsText = items.every(isMissing)
      return items.filter(isMissing).map((item) => new OrderItemCommentForm(item, closed))
    })
    makeAutoObservable(this)
  }

  start() {
    if (this.#orderId < 1) showToast('缺少订单信息')
    void this.forms.refresh()
  }

  get isUploading(): boolean {
    return this.forms.value?.some((form) => form.pictures.areUploading) ?? false
  }

  /** Returns true once the server has accepted all comments. */
  async submitOrderComments(): Promise<boolean> {
    const { value: forms = [] } = this.forms
    if (this.#needsText && !forms.some(({ content }) => content)) {
      showToast('请至少填写一条评价内容')
      return false
    }
    const isDone = await askServer(() => this.send(forms), {
      text: '提交中...',
      refusal: '部分评价提交失败，请重试',
    })
    return isDone === true
  }

  /** Sends the comments one after the other. A refusal does not stop the others. */
  private async send(forms: OrderItemCommentForm[]) {
    const failures: unknown[] = []
    for (const form of forms.filter(({ isFilledIn }) => isFilledIn)) {
      try {
        await form.send()
        commented.add(form.item.id)
        this.#needsText = false
      } catch (error) {
        failures.push(error)
      }
    }
    if (failures.length === 0) return
    this.forms.value = forms.filter(({ item }) => isMissing(item))
    throw failures[0]
  }
}
