import { makeAutoObservable, observableRef } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { failureText } from '#/net/RequestFailure.ts'
import { type PickUpOrder, tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

const invalid = '核销码无效'

/** Whoever has a code gets its order, so codes must not be logged. */
export class MallPickUpVerifyPageState {
  code = ''
  /** The order of the code that was looked up last; null if there is none. */
  query: LoadedValue<PickUpOrder | null> | undefined

  constructor() {
    makeAutoObservable(this, { query: observableRef })
  }

  get isQuerying(): boolean {
    return this.query?.status === 'loading'
  }

  /** Why no order was found, or "". */
  get failure(): string {
    const { status, failure } = this.query ?? {}
    if (status === 'empty') return invalid
    return failure ? failureText(failure, invalid) : ''
  }

  /** Another code is another customer's: nothing stays of the order before, nor of a reply that is on its way. */
  typeCode(code: string) {
    if (code.trim() !== this.code.trim()) this.query = undefined
    this.code = code
  }

  async queryPickUpOrder() {
    const code = this.code.trim()
    if (!code) return showToast('请输入核销码')
    if (this.isQuerying) return
    this.query = new LoadedValue(async () => (await tradeOrderService.verifyPickUpCode(code)) ?? null)
    await this.query.refresh()
  }

  async confirmPickUpOrder({ id }: PickUpOrder) {
    if (!(await showTipConfirmDialog('确认该订单已自提完成？', { title: '确认核销', spends: true }))) return
    if (!(await askServer(() => tradeOrderService.confirmPickUp(id), { beforeReason: '核销失败' }))) return
    showToast('核销成功')
    this.typeCode('')
  }
}
