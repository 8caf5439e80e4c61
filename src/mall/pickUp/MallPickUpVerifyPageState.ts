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

  constructor() {
    makeAutoObservable(this, { order: observableRef })
  }

  /** Another code is another customer's: nothing stays of the order before, nor of a reply that is on its way. */
  typeCode(code: string) {
    this.code = code
    this.isQuerying = false
    this.forgetOrder()
  }

  async queryPickUpOrder() {
    const code = this.code.trim()
    if (!code) return showToast('请输入核销码')
    if (this.isQuerying) return
    this.isQuerying = true
    this.forgetOrder()
    let order: PickUpOrder | undefined
    let failure = ''
    try {
      order = await tradeOrderService.verifyPickUpCode(code)
      if (!order) failure = invalid
    } catch (error) {
      failure = failureText(error, invalid)
    }
    if (code === this.code.trim()) Object.assign(this, { order, failure, isQuerying: false })
  }

  async confirmPickUpOrder({ id }: PickUpOrder) {
    if (!(await showTipConfirmDialog('确认该订单已自提完成？', { title: '确认核销', spends: true }))) return
    if (!(await askServer(() => tradeOrderService.confirmPickUp(id), { beforeReason: '核销失败' }))) return
    showToast('核销成功')
    this.typeCode('')
  }

  private forgetOrder() {
    this.order = undefined
    this.failure = ''
  }
}
