/*
 * Checks `categoryTree` with flat, parentless, nested and empty input, comparing by content.
 */
import { expect, test } from 'vitest'
import type { ProductCategory } from '#/services/mall/ProductCategoryService.ts'
import { categoryTree } from './categoryTree.ts'

/**
 * Sets just the fields that `categoryTree` reads; the cast covers the rest.
 */
const category = (id: number, parentId: number, children: ProductCategory[] = []) =>
  ({ id, parentId, children }) as ProductCategory

/**
 * Category 5 has parent 3, yet stays on top: one filled `children` is enough for the list to be
 * returned unchanged.
 */
const nested = [category(5, 3, [category(6, 5)]), category(7, 0)]

test.each<[string, ProductCategory[], ProductCategory[]]>([
  [
    'a flat list: who has no parent in it is left out',
    [category(2, 1), category(1, 0), category(3, 9), category(4, 1)],
    [category(1, 0, [category(2, 1), category(4, 1)])],
  ],
  ['only children', [category(2, 1), category(3, 1)], [category(2, 1), category(3, 1)]],
  ['a tree', nested, nested],
  ['nothing', [], []],
])('%s', (_, sent, tree) => expect(categoryTree(sent)).toEqual(tree))
