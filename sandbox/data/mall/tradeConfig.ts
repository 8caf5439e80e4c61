/** The operator's rules for the mall. Amounts are in fen. */
export const tradeConfig = {
  deliveryPickUpEnabled: true,
  afterSaleRefundReasons: ['多拍/错拍/不想要', '未按约定时间发货', '与商家协商一致退款', '其他'],
  afterSaleReturnReasons: ['七天无理由退货', '商品与描述不符', '质量问题', '少件/漏发', '其他'],
  brokerageWithdrawMinPrice: 100,
  brokerageFrozenDays: 28,
  // Somebody has filled it in by hand.
  brokerageWithdrawTypes: [1, 2, '3', 4, 5, 6, ''],
}
