/** Whether there are two goods that can't come the same way. */
export function hasDeliveryTypeConflict(typesOfGoods: number[][]): boolean {
  return typesOfGoods.some((types, index) =>
    typesOfGoods.slice(index + 1).some((others) => !types.some((type) => others.includes(type))),
  )
}
