/*
 * Keeps favourites and viewed goods in one list per account, told apart by type. Type, platform
 * and goods id together identify an entry. Adding goes through removal, which goes through the
 * search, so goods added again move to the head instead of appearing twice.
 */
import type { SentGoods } from '../data/platforms/rough.ts'
import { nextId } from '../nextId.ts'
import type { Account, Relation } from './Account.ts'

export type RelationType = 'collect' | 'foot'
export type RelatedGoods = Pick<
  Relation,
  'originalProductId' | 'category' | 'img' | 'title' | 'startPrice' | 'endPrice'
>

/** Puts goods at the head of the user's favourites ("collect") or of what they have looked at ("foot"). */
export function addRelation(account: Account, type: RelationType, goods: RelatedGoods, time = Date.now()) {
  const former = removeRelation(account, type, goods.category, goods.originalProductId)
  const id = nextId(account.relations)
  // The order of the spreads matters: a former entry overrides the new id and createTime, then the
  // goods override its old title and prices. Goods seen again thus keep their id and first date,
  // with a new updateTime.
  account.relations.unshift({ id, createTime: time, ...former, ...goods, type, updateTime: time })
}

export function removeRelation(account: Account, type: string, platform: string, goodsId: string) {
  const found = findRelation(account, type, platform, goodsId)
  // Without a match, found is undefined, which equals no entry, so all stay.
  account.relations = account.relations.filter((relation) => relation !== found)
  return found
}

export function findRelation(account: Account, type: string, platform: string, goodsId: string) {
  return account.relations.find(
    (relation) =>
      relation.type === type && relation.category === platform && relation.originalProductId === goodsId,
  )
}

/** Goods of a list in the fields of a relation. */
export function relatedGoods(goods: SentGoods): RelatedGoods {
  const text = (value: unknown) => String(value ?? '')
  return {
    originalProductId: goods.goodsId,
    category: goods.platform,
    img: text(goods.img),
    title: text(goods.title),
    startPrice: text(goods.startPrice),
    endPrice: text(goods.endPrice),
  }
}
