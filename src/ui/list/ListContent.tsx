import { observer } from 'mobx-react-lite'
import { Children, type CSSProperties, type ReactNode } from 'react'
import type { PagedListController } from '#/net/PagedListController.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'
import { SlideFadeIn } from '#/ui/SlideFadeIn.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import { ElasticListItem } from './ElasticListItem.tsx'
import { EndLine } from './EndLine.tsx'
import { type ItemBuilder, ItemGrid } from './ItemGrid.tsx'
import { LoadMore } from './LoadMore.tsx'
import { RefreshFooter } from './RefreshFooter.tsx'
import { StateNotice } from './StateNotice.tsx'

export interface ListContentProps<Item> {
  controller: PagedListController<Item>
  itemBuilder: ItemBuilder<Item>
  columns?: number
  /** Between the columns; rows touch. */
  spacing?: number
  /** Around the items, as in CSS. */
  padding?: CSSProperties['padding']
  /** Above the items, scrolled with them. */
  leadingViews?: ReactNode
  /** Below the last item of the last page; by default a line that only long lists have. */
  endView?: ReactNode
  /** Of what stands above and below the items while more are loaded. */
  hintColour?: Colour
  /** Says that there are no items. */
  emptyText?: string
  /** Stands above that text. */
  emptyIcon?: IconName
  footer?: ReactNode
}

const longList = 10

/** What scrolls in a `RefreshList`: the leading views, the items or the state of the list, its end. */
export const ListContent = observer(function ListContent<Item>(props: ListContentProps<Item>) {
  const { controller } = props
  const { hasNext, items } = controller
  const leadingViews = Children.toArray(props.leadingViews)
  const count = leadingViews.length + items.length
  const stateView = buildStateView(props)
  const endView = props.endView ?? (items.length > longList && <EndLine text="我是有底线的" />)
  return (
    <>
      {leadingViews.map((view, position) => (
        <ElasticListItem key={position} position={position} count={leadingViews.length} disabled={hasNext}>
          {view}
        </ElasticListItem>
      ))}
      <div data-list-items style={stateView ? undefined : { padding: props.padding }}>
        {stateView ?? (
          <ItemGrid
            items={items.slice()}
            itemBuilder={props.itemBuilder}
            columns={props.columns}
            spacing={props.spacing}
            placesAbove={leadingViews.length}
            elastic={!hasNext}
          />
        )}
      </div>
      {!stateView && hasNext && (
        <LoadMore
          after={items}
          onLoadMore={() => controller.loadMore()}
          footer={
            props.footer ?? <RefreshFooter color={props.hintColour} failText={controller.failure?.text} />
          }
        />
      )}
      {!stateView && !hasNext && endView && (
        <ElasticListItem position={count} count={count}>
          {endView}
        </ElasticListItem>
      )}
    </>
  )
}) as <Item>(props: ListContentProps<Item>) => ReactNode

/** Nothing when there are items to show. */
function buildStateView<Item>(props: ListContentProps<Item>): ReactNode {
  const { controller, emptyText = '暂无数据', emptyIcon } = props
  switch (controller.status) {
    case 'loading':
      return (
        <StateEntrance key="loading" offset={-50}>
          <Spinner />
        </StateEntrance>
      )
    case 'failed':
      return (
        <StateEntrance key="failed" offset={50}>
          <StateNotice message={controller.failure} onRetry={() => controller.retry()} />
        </StateEntrance>
      )
    case 'empty':
      return (
        <StateEntrance key="empty" offset={50}>
          <StateNotice icon={emptyIcon} message={emptyText} />
        </StateEntrance>
      )
  }
}

function StateEntrance({ offset, children }: { offset: number; children: ReactNode }) {
  return (
    <SlideFadeIn
      axis="vertical"
      offset={offset}
      curve="var(--ease-out-cubic)"
      className={`flex justify-center ${offset < 0 ? 'pt-2' : 'pt-[12vh]'}`}
    >
      {children}
    </SlideFadeIn>
  )
}
