/** How an order reaches the user: it is sent, or they fetch it at a store. */
export const deliveryTypes = { express: 1, pickUp: 2 } as const
export type DeliveryType = (typeof deliveryTypes)[keyof typeof deliveryTypes]
