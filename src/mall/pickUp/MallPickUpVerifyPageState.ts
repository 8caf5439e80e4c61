import { makeAutoObservable, observableRef } from 'mobx'
import { failureText } from '#/net/RequestFailure.ts'
import { type PickUpOrder, tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

const invalid = '核销码无效'

/** Whoever has a code gets its order, so codes must not be logged. */
export class MallPickUpVerifyPageState {
  code = ''
  isQuerying = false
  /** The order that belongs to the last code. */
  order: PickUpOrder | undefined
  /** Why no order was found, or "". */
  failure = ''
  #newestQuery: Promise<unknown> | undefined

  constructor() {
    makeAutoObservable(this, { order: observableRef })
  }

  /** Another code is another customer's: nothing stays of the order before, nor of a reply that is on its way. */
  typeCode(code: string) {
    const isOther = code.trim() !== this.code.trim()
    this.code = code
    if (isOther) this.forgetOrder()
  }

  async queryPickUpOrder() {
    const code = this.code.trim()
    if (!code) return showToast('请输入核销码')
    if (this.isQuerying) return
    this.forgetOrder()
    this.isQuerying = true
    const query = tradeOrderService.verifyPickUpCode(code)
    this.#newestQuery = query
    const found = await query.then(
      (order) => ({ order, failure: order ? '' : invalid }),
      (error) => ({ failure: failureText(error, invalid) }),
    )
    if (query === this.#newestQuery) Object.assign(this, found, { isQuerying: false })
  }

  async confirmPickUpOrder({ id }: PickUpOrder) {
    if (!(await showTipConfirmDialog('确认该订单已自提完成？', { title: '确认核销', spends: true }))) return
    if (!(await askServer(() => tradeOrderService.confirmPickUp(id), { beforeReason: '核销失败' }))) return
    showToast('核销成功')
    this.typeCode('')
  }

  private forgetOrder() {
    this.#newestQuery = undefined
    this.isQuerying = false
    this.order = undefined
    this.failure = ''
  }
}
