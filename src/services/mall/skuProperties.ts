import { listOf, number, record, text } from '#/net/schema.ts'

/** The chosen properties of goods, such as their colour. */
export const skuProperties = listOf(record({ propertyId: number, valueName: text }))

/** The chosen properties as carts, orders and comments show them: "红色 XL"; "" where there was nothing to choose. */
export function formatSkuProperties(properties: { propertyId?: number; valueName: string }[]): string {
  return properties
    .filter(({ propertyId, valueName }) => propertyId !== 0 && valueName)
    .map(({ valueName }) => valueName)
    .join(' ')
}
