/** Whether the operator is still looking at what a user has sent in: it takes ten seconds. */
export const isUnderReview = (sentAt: number) => sentAt > Date.now() - 10_000
