const localLifeKeywords =
  /美团|附近|外卖|到店|周边|吃喝|餐厅|团购|好吃的|好玩的|按摩|酒店|民宿|理发|美甲|洗车|电影票|本地|美食/

/** Whether the answer depends on where the user is. */
export const isLocalLifeQuery = (question: string) => localLifeKeywords.test(question)
