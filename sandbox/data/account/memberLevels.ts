/** What a paid membership costs, by group. `key` and `expKey` name the fields of the user that tell of it. */
export const memberLevels = [
  {
    name: '全平台会员',
    key: 'level',
    expKey: 'levelExpire',
    platform: 'all',
    list: [
      { grade: 1, money: 0, validDate: 0, rechargeId: 'all-1', discountOne: 0, discountTwo: 0 },
      { grade: 2, money: 99, validDate: 30, rechargeId: 'all-2', discountOne: 10, discountTwo: 0 },
      { grade: 3, money: 299, validDate: 90, rechargeId: 'all-3', discountOne: 15, discountTwo: 5 },
      { grade: 5, money: 999.9, validDate: 365, rechargeId: 'all-5', discountOne: 20, discountTwo: 10 },
    ],
  },
  {
    name: '京东会员',
    key: 'levelJd',
    expKey: 'levelJdExpire',
    platform: 'jd',
    list: [
      { grade: 2, money: 39, validDate: 30, rechargeId: 'jd-2', discountOne: 8, discountTwo: 0 },
      { grade: 3, money: 109, validDate: 90, rechargeId: 'jd-3', discountOne: 12, discountTwo: 4 },
    ],
  },
]
