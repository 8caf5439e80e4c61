/*
 * Shows up to two comments on the goods in a card, with a button that leads to the page with all
 * of them. The comments come from outside as a loaded value, which feeds both the button and the
 * list view, so nothing is fetched here.
 */
import { observer } from 'mobx-react-lite'
import { BuildCommentPreviewItem } from '#/mall/comments/BuildCommentPreviewItem.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { SectionCard } from './SectionCard.tsx'

interface BuildCommentsPreviewProps {
  /**
   * Used just for the route to the full list; the comments passed in must belong to the same
   * goods.
   */
  spuId: number
  comments: LoadedValue<ProductComment[]>
}

/** The newest comments, and the way to all of them. */
export const BuildCommentsPreview = observer(function BuildCommentsPreview(props: BuildCommentsPreviewProps) {
  // The button waits for the status 'ready', so it is absent while loading. Of five loaded
  // comments the list shows the first two, in the order in which they came. Their index is the
  // key, which suits a short list that keeps no state per row here.
  const { spuId, comments } = props
  return (
    <SectionCard>
      <div className="mb-2.5 flex items-center justify-between">
        <h2 className="font-bold text-[15px]">商品评价</h2>
        {comments.status === 'ready' && (
          <button
            type="button"
            className="finger-sized flex items-center text-main text-xs active:opacity-60"
            onClick={() => pushNamedRoute('/mallCommentListPage', { spuId })}
          >
            查看全部
            <Icon name="chevronRight" size={16} />
          </button>
        )}
      </div>
      {/* The height of two short comments is kept free while they load, so that the page does not jump. */}
      <div className="flex min-h-29 flex-col">
        <DataListView
          controller={comments}
          expand
          loadingCentred
          emptyView={<p className="text-[13px] text-muted">暂无评价</p>}
          contentBuilder={(newest) => (
            <ul className="space-y-3">
              {newest.slice(0, 2).map((comment, index) => (
                <li key={index}>
                  <BuildCommentPreviewItem comment={comment} />
                </li>
              ))}
            </ul>
          )}
        />
      </div>
    </SectionCard>
  )
})
