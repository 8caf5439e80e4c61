/** Unsent is also what waits at a shop to be fetched. */
export const mallOrderStatus = { unpaid: 0, unsent: 10, sent: 20, received: 30, cancelled: 40 } as const
