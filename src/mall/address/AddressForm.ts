import { makeAutoObservable } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { mallAddressService, type Region } from '#/services/mall/MallAddressService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showWheelPicker } from '#/ui/dialogs/WheelPickerSheet.tsx'
import { showToast } from '#/ui/showToast.tsx'

const blank = { name: '', mobile: '', areaId: 0, areaName: '', detailAddress: '', defaultStatus: false }

type Draft = typeof blank

/** What the user has to fill in, in the order in which it is asked for. */
const needed: [keyof Draft, hint: string][] = [
  ['name', '请填写收货人姓名'],
  ['mobile', '请填写手机号码'],
  ['areaName', '请选择所在地区'],
  ['detailAddress', '请填写详细地址'],
]

/** An address while it is written or changed. */
export class AddressForm {
  draft: Draft
  /** 0 for a new address. */
  readonly id: number
  readonly #areas = new LoadedValue(mallAddressService.fetchAreaTree)

  constructor({ id = 0, ...address }: ArgumentsOf<'/createAddress'>) {
    this.id = id
    this.draft = { ...blank, ...address }
    makeAutoObservable(this)
  }

  start() {
    void this.#areas.refresh()
  }

  edit(change: Partial<Draft>) {
    Object.assign(this.draft, change)
  }

  async chooseArea() {
    const areas = this.#areas.value ?? (await askServer(mallAddressService.fetchAreaTree))
    if (!areas) return
    const path = await showWheelPicker({ title: '选择地区', items: areas, wheels: ['省份', '城市', '区县'] })
    if (path?.length) this.edit(chosenArea(path))
  }

  /** Returns true once the server has saved the address. */
  async save(): Promise<boolean> {
    const { areaId, defaultStatus, ...draft } = this.draft
    const gap = needed.find(([key]) => String(this.draft[key]).trim() === '')
    if (gap) {
      showToast(gap[1])
      return false
    }
    const address = {
      name: draft.name.trim(),
      mobile: draft.mobile.trim(),
      areaId,
      detailAddress: draft.detailAddress.trim(),
      defaultStatus,
    }
    const { id } = this
    const request = () =>
      id ? mallAddressService.updateAddress({ id, ...address }) : mallAddressService.createAddress(address)
    return (await askServer(request, { text: '保存中...', refusal: '保存失败' })) === true
  }

  async remove(): Promise<boolean> {
    return (
      (await askServer(() => mallAddressService.deleteAddress(this.id), { refusal: '删除失败' })) === true
    )
  }
}

/** The last region of the path is the one that counts, since not every city has districts. */
function chosenArea(path: Region[]): Partial<Draft> {
  const [province, ...others] = path.map(({ name }) => name)
  // Cities such as Beijing are also a province; the name stands only once.
  const names = others[0] === province ? others : [province, ...others]
  return { areaId: path.at(-1)?.id, areaName: names.join('') }
}
