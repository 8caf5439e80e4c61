import * as v from 'valibot'
import { formatOrderTime } from '#/lib/times.ts'
import { id, needed, number, type Read, record, type Schema, text, time } from '#/net/schema.ts'
import { picture } from '#/services/mall/picture.ts'
import { formatSkuProperties, skuProperties } from '#/services/mall/skuProperties.ts'
import { amountText } from '../amountText.ts'

/** What a row shows of something that one of the assistant's tools has found. */
export interface ToolRecord {
  /** Of what the row opens; 0 when the server sent none. Rows that open a whole list have no id. */
  id?: number
  picture?: string
  title: string
  /** Those that are missing are "". */
  lines: string[]
}

/** A value behind its label, such as "退款 ¥5"; "" when the value is missing. */
const labelled = (label: string, schema: Schema<string> = text) =>
  v.pipe(
    schema,
    v.transform((value) => value && label + value),
  )

/** A moment; one that can't be read stays as it came. */
const moment = v.union([
  v.pipe(
    needed(time),
    v.transform((date) => formatOrderTime(date)),
  ),
  text,
])

const specification = v.union([
  v.pipe(
    v.array(v.unknown()),
    v.transform((values) => formatSkuProperties(v.parse(skuProperties, values))),
  ),
  text,
])

export const cartItem: Schema<ToolRecord> = v.pipe(
  record({
    spuId: id,
    picUrl: picture,
    name: text,
    count: v.optional(needed(number), 1),
    price: amountText,
    properties: specification,
  }),
  v.transform((item) => ({
    id: item.spuId,
    picture: item.picUrl,
    title: item.name,
    lines: [`x${item.count}`, item.price, item.properties],
  })),
)

export const afterSale: Schema<ToolRecord> = v.pipe(
  record({
    id,
    spuName: text,
    wayName: text,
    refundPrice: labelled('退款 ', amountText),
    applyReason: text,
    createTime: moment,
  }),
  v.transform(({ id, spuName, wayName, refundPrice, applyReason, createTime }) => ({
    id,
    title: spuName,
    lines: [wayName, refundPrice, applyReason, createTime],
  })),
)

export const commissionRecord: Schema<ToolRecord> = v.pipe(
  record({
    title: text,
    orderId: text,
    platformName: text,
    fee: labelled('佣金 ', amountText),
    payPrice: labelled('实付 ', amountText),
    createTime: moment,
  }),
  v.transform(({ title, orderId, platformName, fee, payPrice, createTime }) => ({
    title: title || orderId,
    lines: [platformName, fee, payPrice, createTime],
  })),
)

/** Goods of the mall. */
export const favourite = record({ spuId: v.pipe(needed(number), v.minValue(1)), createTime: moment })

export type Favourite = Read<typeof favourite>

export const mealSignup: Schema<ToolRecord> = v.pipe(
  record({
    poiName: text,
    statusName: text,
    maxCommission: labelled('返 ¥'),
    applyTime: labelled('报名: ', moment),
    expireTime: labelled('过期: ', moment),
  }),
  v.transform(({ poiName, statusName, maxCommission, applyTime, expireTime }) => ({
    title: poiName,
    lines: [statusName, maxCommission, applyTime, expireTime],
  })),
)
