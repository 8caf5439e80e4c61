/*
 * Runs the check on one complete order of each delivery type and on variants with a single flaw.
 */
import { expect, test } from 'vitest'
import type { OrderRequest } from '#/services/mall/OrderSettlement.ts'
import { missingForOrder } from './missingForOrder.ts'

const sent: OrderRequest = { items: [], deliveryType: 1, pointStatus: false, addressId: 5 }
/**
 * The name mixes a Chinese character, an underscore, a letter and a digit, all of which are
 * accepted.
 */
const fetched: OrderRequest = {
  ...sent,
  deliveryType: 2,
  addressId: undefined,
  pickUpStoreId: 1,
  receiverName: '林_a1',
  receiverMobile: '13800138000',
}

// An address doesn't stand in for a store, a space spoils a name, and a number of 12 digits is too
// long.
test.each<[OrderRequest, string]>([
  [sent, ''],
  [{ ...sent, addressId: undefined }, '请选择收货地址'],
  [fetched, ''],
  [{ ...fetched, pickUpStoreId: undefined, addressId: 5 }, '请选择自提门店地址'],
  [{ ...fetched, receiverMobile: undefined }, '请填写联系人或联系人电话'],
  [{ ...fetched, receiverName: '林' }, '联系人姓名需2-16个字符（中文、字母或数字）'],
  [{ ...fetched, receiverName: '林 晓南' }, '联系人姓名需2-16个字符（中文、字母或数字）'],
  [{ ...fetched, receiverMobile: '12800138000' }, '请输入正确的手机号码'],
  [{ ...fetched, receiverMobile: '138001380001' }, '请输入正确的手机号码'],
])('%j: "%s"', (order, text) => expect(missingForOrder(order)).toBe(text))
