/*
 * Maps kinds of results to cards that read a `data` list and make a row of each entry. All but
 * `favorite` are built by `listCard`, directly or through `recordsCard`, which fixes the row to
 * `RecordRow`. Favourites have a card of their own because their rows wait for goods from the
 * mall.
 */
import { Fragment, type ReactNode } from 'react'
import { FreeMealActivityCard } from '#/activities/freeMeals/FreeMealActivityCard.tsx'
import { FreeMealShopListView } from '#/activities/freeMeals/list/FreeMealShopListView.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { listOf, record, type Schema, text } from '#/net/schema.ts'
import { freeMealShop } from '#/services/activities/BaodanService.ts'
import { card, type ToolCard } from '../card.tsx'
import { FavouritesCard } from './FavouritesCard.tsx'
import { RecordRow } from './RecordRow.tsx'
import { RideBanner } from './RideBanner.tsx'
import { afterSale, cartItem, commissionRecord, favourite, mealSignup, type ToolRecord } from './records.ts'
import { ToolListCard } from './ToolListCard.tsx'

/** The kinds of results that are lists, by their `cardType`. */
export const listCards: Record<string, ToolCard> = {
  ride: listCard('打车活动', record({ activityId: text, bgImage: text }), ({ activityId, bgImage }) => (
    <RideBanner activityId={activityId} picture={bgImage} />
  )),
  baodan: listCard(
    '霸王餐',
    freeMealShop,
    (shop) => (
      <FreeMealActivityCard
        shop={shop}
        onTap={() => pushNamedRoute('/baodanDetailPage', { poi: shop, meituanPvId: '' })}
      />
    ),
    <FreeMealShopListView />,
  ),
  baodan_record: recordsCard('霸王餐记录', mealSignup, () => pushNamedRoute('/baodanTaskPage')),
  cart: recordsCard('购物车', cartItem, (id) => pushNamedRoute('/mallGoodsDetailPage', { id })),
  favorite: card(record({ data: listOf(favourite) }), ({ data }) => <FavouritesCard favourites={data} />),
  aftersale: recordsCard('售后记录', afterSale, (id) => pushNamedRoute('/mallAfterSaleDetailPage', { id })),
  brokerage: recordsCard('佣金明细', commissionRecord, () =>
    pushNamedRoute('/moneyList', { title: '佣金明细' }),
  ),
}

/**
 * `id` is taken out first, and the rest of the record becomes the props of `RecordRow`. An id of 0
 * gives a row that leads nowhere. A missing id still gives one that can be tapped, which suits an
 * `open` that takes no id, such as the one for 佣金明细; an `open` that uses it would get 0.
 */
function recordsCard(title: string, entry: Schema<ToolRecord>, open: (id: number) => unknown) {
  return listCard(title, entry, ({ id, ...row }) => (
    <RecordRow {...row} onTap={id === 0 ? undefined : () => open(id ?? 0)} />
  ))
}

/**
 * `Entry` ties the schema to `rowOf`, so a row gets exactly what the schema reads. Without
 * `sheet`, `ToolListCard` makes a sheet of the same rows.
 */
function listCard<Entry>(
  title: string,
  entry: Schema<Entry>,
  rowOf: (entry: Entry) => ReactNode,
  sheet?: ReactNode,
) {
  // An empty `data` shows 暂无数据, whereas a result that the schema can't read shows nothing at all.
  // The Fragment carries the key, so `rowOf` needn't set one.
  return card(record({ data: listOf(entry) }), ({ data }) => (
    <ToolListCard
      title={title}
      rows={data.map((one, index) => <Fragment key={index}>{rowOf(one)}</Fragment>)}
      sheet={sheet}
    />
  ))
}
