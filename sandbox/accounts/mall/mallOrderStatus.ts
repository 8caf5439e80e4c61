/** `unsent` includes orders that wait at a shop to be collected. */
export const mallOrderStatus = { unpaid: 0, unsent: 10, sent: 20, received: 30, cancelled: 40 } as const
