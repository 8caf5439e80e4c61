/** What a paid membership costs, by group. `key` and `expKey` name the user's fields for the grade and its end. */
export const memberLevels = [
  {
    name: '淘店会员',
    key: 'level',
    expKey: 'levelExpire',
    platform: 'tb',
    list: [
      { grade: 2, money: 99, validDate: 365, rechargeId: 'tb-2', discountOne: 10, discountTwo: 0 },
      { grade: 3, money: 299, validDate: 365, rechargeId: 'tb-3', discountOne: 15, discountTwo: 5 },
      { grade: 5, money: 999.9, validDate: 365, rechargeId: 'tb-5', discountOne: 20, discountTwo: 10 },
    ],
  },
  {
    name: '京店会员',
    key: 'levelJd',
    expKey: 'levelJdExpire',
    platform: 'jd',
    list: [
      { grade: 2, money: 39, validDate: 365, rechargeId: 'jd-2', discountOne: 8, discountTwo: 0 },
      { grade: 3, money: 109, validDate: 365, rechargeId: 'jd-3', discountOne: 12, discountTwo: 4 },
    ],
  },
]
