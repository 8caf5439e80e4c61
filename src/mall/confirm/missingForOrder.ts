/*
 * Checks an order step by step and returns the text for the first gap found.
 */
import { deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import type { OrderRequest } from '#/services/mall/OrderSettlement.ts'
import { isWholePhoneNumber } from '#/ui/form/phoneNumber.ts'

/** Says what is missing before the order can be placed; "" when nothing is. */
export function missingForOrder(order: OrderRequest): string {
  const { deliveryType, addressId, pickUpStoreId, receiverName = '', receiverMobile = '' } = order
  // Orders that are sent need no receiver fields, so the checks below apply to the other delivery
  // types.
  if (deliveryType === deliveryTypes.express) return addressId ? '' : '请选择收货地址'
  if (!pickUpStoreId) return '请选择自提门店地址'
  if (!receiverName || !receiverMobile) return '请填写联系人或联系人电话'
  // `\w` also admits the underscore; the anchors make the whole name count.
  if (!/^[\u4e00-\u9fa5\w]{2,16}$/.test(receiverName)) return '联系人姓名需2-16个字符（中文、字母或数字）'
  return isWholePhoneNumber(receiverMobile) ? '' : '请输入正确的手机号码'
}
