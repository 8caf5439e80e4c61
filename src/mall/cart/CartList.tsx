import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { ElasticListItem } from '#/ui/list/ElasticListItem.tsx'
import { EndLine } from '#/ui/list/EndLine.tsx'
import { ItemGrid } from '#/ui/list/ItemGrid.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { CartLineCard } from './CartLineCard.tsx'
import { mallCartStore } from './MallCartStore.ts'

const linesBeforeEndLine = 9

/** The list holds places, and a card reads the line at its own: a change of one redraws nothing else. */
export const CartList = observer(function CartList() {
  const { lineCount } = mallCartStore
  const places = useMemo(() => Array.from({ length: lineCount }, (_, place) => place), [lineCount])
  return (
    <div className="min-h-0 flex-1 [--inset-bottom:0px]">
      <PullRefreshWrapper onRefresh={() => mallCartStore.loadCart()}>
        <div className="px-2.5">
          <ItemGrid
            items={places}
            elastic
            itemBuilder={(place) => {
              const line = mallCartStore.allCartItems[place]
              return line && <CartLineCard key={line.id} line={line} />
            }}
          />
        </div>
        {lineCount > linesBeforeEndLine && (
          <ElasticListItem position={lineCount} count={lineCount}>
            <EndLine text="暂无更多" />
          </ElasticListItem>
        )}
      </PullRefreshWrapper>
    </div>
  )
})
