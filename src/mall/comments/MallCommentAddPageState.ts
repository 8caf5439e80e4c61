import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { OrderItemCommentForm } from './OrderItemCommentForm.ts'

/** The comments on an order: a form for each of its articles. */
export class MallCommentAddPageState {
  /** What the server has accepted leaves them when there is more to send. */
  readonly forms: LoadedValue<OrderItemCommentForm[]>
  private readonly orderId: number
  private readonly accepted = new Set<OrderItemCommentForm>()

  constructor(orderId: number, closed: AbortSignal) {
    this.orderId = orderId
    this.forms = new LoadedValue(async () => {
      if (orderId < 1) return []
      const order = await findOrNull(tradeOrderService.fetchTradeOrderDetail(orderId))
      return order?.items.map((item) => new OrderItemCommentForm(item, closed)) ?? []
    })
    makeAutoObservable<this, 'orderId' | 'accepted'>(this, {
      forms: false,
      orderId: false,
      accepted: false,
    })
  }

  start() {
    if (this.orderId < 1) showToast('缺少订单信息')
    void this.forms.refresh()
  }

  get isUploading(): boolean {
    return this.forms.value?.some((form) => form.pictures.areUploading) ?? false
  }

  /** Answers whether the server has them all. */
  async submitOrderComments(): Promise<boolean> {
    const { value: forms = [] } = this.forms
    // Pictures alone go along with what is said of another article.
    if (![...this.accepted, ...forms].some(({ content }) => content)) {
      showToast('请至少填写一条评价内容')
      return false
    }
    const isDone = await askServer(() => this.send(forms), {
      text: '提交中...',
      refusal: '部分评价提交失败，请重试',
    })
    return isDone === true
  }

  /** One after the other; when one is refused, the others are sent all the same. */
  private async send(forms: OrderItemCommentForm[]) {
    const failures: unknown[] = []
    for (const form of forms.filter(({ isFilledIn }) => isFilledIn)) {
      try {
        await form.send()
        this.accepted.add(form)
      } catch (error) {
        failures.push(error)
      }
    }
    if (failures.length === 0) return
    this.forms.value = forms.filter((form) => !this.accepted.has(form))
    throw failures[0]
  }
}
