/*
 * Holds the form for returned goods: the loaded couriers, the index of the chosen one and the
 * parcel number. `start` begins the load, `companyText` describes its progress or the choice, and
 * `submitReturnDelivery` sends the result. The choice is an index into the loaded list, so it has
 * a meaning only together with that list.
 */
import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { type ExpressCompany, tradeDeliveryService } from '#/services/mall/TradeDeliveryService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showRadioSheet } from '#/ui/dialogs/showRadioSheet.tsx'
import { showToast } from '#/ui/showToast.tsx'

const noCompany = '暂无快递公司可选'

export class MallAfterSaleReturnDeliveryPageState {
  readonly companies = new LoadedValue(tradeDeliveryService.fetchExpressCompanies)
  /** The index of the chosen company. */
  chosen = 0
  number = ''
  readonly #afterSaleId: number

  constructor(afterSaleId: number) {
    this.#afterSaleId = afterSaleId
    makeAutoObservable(this)
  }

  /**
   * `chosen` starts at 0, so the first company counts as chosen as soon as the list arrives.
   * Before that, or with an empty list, this is undefined.
   */
  get company(): ExpressCompany | undefined {
    return this.companies.value?.[this.chosen]
  }

  /** The name of the company, else why there is none. */
  get companyText(): string {
    const { status, failure } = this.companies
    // The texts are all built on each read, whatever the status, hence the `?.` on a failure that
    // may not exist.
    const texts = { loading: '加载中...', failed: `${failure?.text}，点击重试`, empty: noCompany, ready: '' }
    return this.company?.name ?? texts[status]
  }

  start() {
    void this.companies.refresh()
  }

  async chooseCompany() {
    const { status, value = [] } = this.companies
    // After a failed load a tap tries again. `status` was read before the retry, so the method
    // still ends at the next line and the sheet needs another tap.
    if (status === 'failed') void this.companies.retry()
    if (status !== 'ready') return
    const options = value.map(({ name }) => name)
    // A sheet closed without a choice keeps the old index. `??` lets 0, the first company,
    // through.
    this.chosen =
      (await showRadioSheet({ title: '选择快递公司', options, chosen: this.chosen })) ?? this.chosen
  }

  /** Returns true once the server has accepted the form. */
  async submitReturnDelivery(): Promise<boolean> {
    const { company, number } = this
    const afterSaleId = this.#afterSaleId
    // The company is tested first, so with both missing the toast is about the company.
    if (!company || !number) {
      showToast(company ? '请填写物流单号' : noCompany)
      return false
    }
    const shipment = { id: afterSaleId, logisticsId: company.id, logisticsNo: number }
    const request = () => afterSaleService.submitAfterSaleDelivery(shipment)
    // Anything other than true from `askServer` counts as not accepted.
    return (await askServer(request, { text: '提交中...', refusal: '提交失败' })) === true
  }
}
