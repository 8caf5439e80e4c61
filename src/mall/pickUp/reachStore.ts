import { openOutside } from '#/bridge/appLauncher.ts'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { showToast } from '#/ui/showToast.tsx'

export async function callStore(phone: string) {
  if (!(await openOutside(`tel:${phone}`))) showToast('无法拨打电话')
}

/** Opens the phone's map at the store, which is looked up by its address where its place is not known. */
export async function showStoreOnMap({ latitude, longitude, ...store }: Partial<PickUpStore>) {
  const { name = '', areaName = '', detailAddress = '' } = store
  const isPlaced = latitude !== undefined && longitude !== undefined
  const place = isPlaced ? `${latitude},${longitude}` : '0,0'
  const wanted = isPlaced ? `${place}(${name})` : areaName + detailAddress
  if (!(await openOutside(`geo:${place}?q=${encodeURIComponent(wanted)}`))) showToast('无法打开地图')
}
