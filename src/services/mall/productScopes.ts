/** What a coupon or an activity is good for: all goods, those listed, or those of the categories listed. */
export const productScopes = { all: 1, goods: 2, categories: 3 } as const
