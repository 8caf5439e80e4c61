/*
 * Builds gallery sections for free meal cards, one for each entry of a table of sample shops, and
 * one more whose action opens the shop list in a bottom sheet. The samples go through the
 * freeMealShop schema before a card gets them.
 */
import * as v from 'valibot'
import { FreeMealActivityCard } from '#/activities/freeMeals/FreeMealActivityCard.tsx'
import { FreeMealShopListView } from '#/activities/freeMeals/list/FreeMealShopListView.tsx'
import { freeMealShop } from '#/services/activities/BaodanService.ts'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Actions } from './frame/Actions.tsx'
import type { Section } from './frame/GalleryPage.tsx'

/**
 * The last activity has no keys, so the schema and the card also meet one without a type,
 * commission or inventory.
 */
const activities = [
  { planActivityType: '1', userMaxCommission: 1549, inventory: 5, totalInventory: 20 },
  { planActivityType: '2', userMaxCommission: 123450, inventory: 99999, totalInventory: 0 },
  {},
]

const shops: Record<string, object> = {
  'A shop': {
    name: '川渝小馆(人民路店)',
    picture: '/pictures/goods/hotpot-2.svg',
    deliveryDistance: '1.2km',
    planActivityInfoList: activities,
  },
  'Long names, a lost picture': {
    name: '名字特别特别长的餐厅'.repeat(4),
    picture: '/pictures/goods/gone.svg',
    deliveryDistance: '距离您大约一百二十三点四公里，骑手可能不接单',
    planActivityInfoList: activities.slice(1),
  },
  Nothing: {},
}

/**
 * The parsing runs while this module loads, so a sample that the schema rejects makes the import
 * itself fail.
 */
export const sections: Section[] = [
  ...Object.entries(shops).map(([title, shop]) => ({
    title,
    view: <FreeMealActivityCard shop={v.parse(freeMealShop, shop)} onTap={() => {}} />,
  })),
  {
    title: 'All shops',
    view: <Actions actions={{ 查看更多: () => showBottomSheet(<FreeMealShopListView />) }} />,
  },
]
