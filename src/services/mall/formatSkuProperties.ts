/** The chosen properties as carts, orders and comments show them: "红色 XL"; "" where there was nothing to choose. */
export function formatSkuProperties(properties: { propertyId?: number; valueName: string }[]): string {
  return properties
    .filter(({ propertyId, valueName }) => propertyId !== 0 && valueName)
    .map(({ valueName }) => valueName)
    .join(' ')
}
