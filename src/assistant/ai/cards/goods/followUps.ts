import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'

type FollowUp = [icon: IconName, label: string, question: string]

/** What the user may ask next about the goods that were found for a keyword. */
export function followUps(goods: RebateGoodsItem[], keyword: string): FollowUp[] {
  const name = nameIn(keyword)
  if (goods.some(({ platform }) => platform === 'mt'))
    return [
      ['search', '搜索更多', `帮我继续在美团搜索附近${name}的其他商家，返回不同的结果`],
      ['squares', '找相似', `帮我在美团搜索和${name}类似的其他店铺`],
      ['location', '离我最近', `帮我搜索附近${name}的商家，按距离从近到远排序`],
    ]
  return [
    ['search', '搜索更多商品', `帮我搜索更多${name}的商品，请返回下一页的不同商品`],
    ['squares', '找相似商品', `帮我找一些和${name}类似但不同款的商品`],
    ['swap', '跨平台比价', `帮我用${name}在淘宝、京东、拼多多等全部平台搜索，对比一下哪个平台更便宜`],
  ]
}

/** 帮我找附近的火锅 is about 「火锅」. A keyword that names nothing, such as 附近好吃的, is about 「美食」. */
function nameIn(keyword: string) {
  const name = keyword
    .replace(/^(帮我)?(搜索|找|搜)/, '')
    .replace(/^(附近|周边|周围)的?/, '')
    .replace(/的?(美食|好吃的|吃的|喝的)$/, '')
    .trim()
  return keyword && `「${name || '美食'}」`
}
