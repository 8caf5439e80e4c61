import { type ReactNode, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'

interface Card {
  id: number
  height: number
}

/** Cards of any height, the same on every run. */
function cards(from: number, count: number): Card[] {
  return Array.from({ length: count }, (_, index) => {
    const id = from + index
    return { id, height: 120 + ((id * 7919) % 161) }
  })
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/** A list whose server can be told to fail. */
export function PagedSample({ columns = 2, total = 45 }: { columns?: number; total?: number }) {
  const [controller] = useState(() => new PagedListController<Card>())
  const load = (refresh: boolean) =>
    controller.load(refresh, async (page) => {
      await pause(600)
      if ((window as unknown as { offline: boolean }).offline) return null
      return { items: cards((page - 1) * 10, Math.min(10, total - (page - 1) * 10)), total }
    })
  useState(() => void load(true))
  return (
    <RefreshList
      controller={controller}
      columns={columns}
      spacing={8}
      padding="8px"
      onRefresh={() => load(true)}
      onLoadMore={() => load(false)}
      itemBuilder={(index, card) => <SampleCard index={index} card={card} />}
    />
  )
}

export function ShortSample() {
  return <LongSample count={300} />
}
export function LongSample({ columns = 2, count = 10000 }: { columns?: number; count?: number }) {
  const [controller] = useState(() => {
    const filled = new PagedListController<Card>()
    filled.appendPageItems(cards(0, count), true, '0')
    return filled
  })
  return (
    <RefreshList
      controller={controller}
      columns={columns}
      spacing={8}
      padding="8px"
      itemBuilder={(index, card) => <SampleCard index={index} card={card} />}
    />
  )
}

function SampleCard({ index, card }: { index: number; card: Card }): ReactNode {
  return (
    <div className="pb-2" data-card={card.id}>
      <div className="flex flex-col overflow-hidden rounded-lg bg-surface" style={{ height: card.height }}>
        <div className="flex-1 bg-fill" />
        <div className="p-2">
          第 {index + 1} 件 <span className="text-main">¥{(card.id % 90) + 9}.9</span>
        </div>
      </div>
    </div>
  )
}
