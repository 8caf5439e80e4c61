/** The operator's rules for the mall. Amounts are in fen. */
export const tradeConfig = {
  deliveryPickUpEnabled: true,
  afterSaleRefundReasons: ['不想要了', '拍错 / 多拍 / 不喜欢', '未按约定时间发货', '少件 / 漏发', '其他'],
  afterSaleReturnReasons: [
    '商品与描述不符',
    '商品破损',
    '质量问题',
    '拍错 / 多拍 / 不喜欢',
    '七天无理由退货',
    '其他',
  ],
  brokerageWithdrawMinPrice: 1000,
  brokerageFrozenDays: 28,
  // Somebody has filled it in by hand.
  brokerageWithdrawTypes: [1, 2, '3', 4, 5, 6, ''],
}
