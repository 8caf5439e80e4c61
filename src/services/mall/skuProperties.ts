import { listOf, number, record, text } from '#/net/schema.ts'

/** What was chosen of some goods; `formatSkuProperties` puts it into words. */
export const skuProperties = listOf(record({ propertyId: number, valueName: text }))
