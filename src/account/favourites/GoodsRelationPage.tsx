/*
 * Builds the pages for collected goods and for footprints from one factory. Each page creates its
 * own state for its type, lists what that state loads, and hands deletions back to it.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import type { GoodsRelation, RelationType } from '#/services/account/GoodsRelationApi.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { GoodsRelationRow } from './GoodsRelationRow.tsx'
import { GoodsRelationState } from './GoodsRelationState.ts'

interface RelationList {
  title: string
  type: RelationType
  /** The date over each entry. */
  dateOf: (entry: GoodsRelation) => Date | undefined
}

/**
 * The factory can be called above its definition because function declarations are hoisted; as a
 * `const` it would throw here.
 */
export const CollectPage = goodsRelationPage({
  title: '我的收藏',
  type: 'collect',
  dateOf: ({ createTime }) => createTime,
})

export const FootprintPage = goodsRelationPage({
  title: '我的足迹',
  type: 'foot',
  dateOf: ({ updateTime }) => updateTime,
})

/** Makes the page of one kind of list: they differ in these values alone. */
function goodsRelationPage({ title, type, dateOf }: RelationList) {
  // Made once per list, when the module loads. Calling the factory during a render would give
  // React a new component type each time, and the page would lose its state.
  return function GoodsRelationPage() {
    const state = usePageState(() => new GoodsRelationState(type))
    useReturnIntoSight(() => void state.goods.refresh())
    return (
      <PageFrame topBar={<BuildAppBar title={title} />}>
        <RefreshList
          controller={state.goods}
          itemBuilder={(_, entry) => (
            <GoodsRelationRow
              entry={entry}
              date={dateOf(entry)}
              onDelete={() => state.deleteRelationEntry(entry)}
            />
          )}
        />
      </PageFrame>
    )
  }
}
