/*
 * Lays out the page that favourites and history share: title bar, count, list and, in the edit
 * mode, the bar with the actions. The pages pass in their texts and extras, and everything that
 * changes lives in `OwnGoodsState`. A tap on the trailing text switches the mode, which also
 * clears the choice, and title, bars and rows follow. The closing cast keeps the item type
 * generic, so that `rowAction` receives the page's own type.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { IconName } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { EditBar } from './EditBar.tsx'
import { OwnGoodsRow } from './OwnGoodsRow.tsx'
import type { OwnGoods, OwnGoodsState } from './OwnGoodsState.ts'

/**
 * `state` and `rowAction` share `Item`, so a page can use the fields of its own records in the
 * row.
 */
interface OwnGoodsViewProps<Item extends OwnGoods> {
  state: OwnGoodsState<Item>
  title: string
  /** The title in the edit mode. */
  editTitle: string
  emptyText: string
  emptyIcon: IconName
  /** The label of the button that removes the chosen goods. */
  removeLabel: string
  /** Removes everything after a question. Without it the page has no such button. */
  onClean?: () => void
  /** Stands at the end of a row, outside of the edit mode. */
  rowAction?: (item: Item) => ReactNode
}

export const OwnGoodsView = observer(function OwnGoodsView<Item extends OwnGoods>(
  props: OwnGoodsViewProps<Item>,
) {
  const { state, rowAction } = props
  const { goods, isEditing } = state
  // Hides the count and the edit text while there is nothing to edit. In the edit mode the text
  // stays even at 0, since the user would otherwise have no way to cancel there.
  const hasGoods = goods.total > 0
  return (
    <PageFrame
      topBar={
        <>
          <BuildAppBar
            title={isEditing ? props.editTitle : props.title}
            trailing={
              (hasGoods || isEditing) && <span className="text-muted">{isEditing ? '取消' : '编辑'}</span>
            }
            onTrailingTap={() => state.toggleEditing()}
          />
          {hasGoods && (
            <p className="bg-fill px-4 py-2 text-[13px] text-muted">
              共 <strong className="font-semibold text-main">{goods.total}</strong> 件商品
            </p>
          )}
        </>
      }
      bottomBar={
        isEditing && <EditBar state={state} removeLabel={props.removeLabel} onClean={props.onClean} />
      }
    >
      <RefreshList
        controller={goods}
        padding="10px 10px 0"
        emptyText={props.emptyText}
        emptyIcon={props.emptyIcon}
        itemBuilder={(_, item) => (
          <OwnGoodsRow state={state} item={item}>
            {!state.isEditing && rowAction?.(item)}
          </OwnGoodsRow>
        )}
      />
    </PageFrame>
  )
}) as <Item extends OwnGoods>(props: OwnGoodsViewProps<Item>) => ReactNode
