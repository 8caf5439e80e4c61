/*
 * Shows the list views with made-up goods and simulated delays instead of real requests. An item
 * is nothing but a height: heights makes them, a controller hands them to RefreshList, and Card
 * draws each one with its number. PagedSample fetches page by page from a server that can be
 * switched while it runs, whereas useFilledList gives the other RefreshList samples their whole
 * list in one reply. CrossFadeSample holds a LoadedValue instead, to go through failure and
 * success.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type ListPage, PagedListController } from '#/net/PagedListController.ts'
import { RequestFailure, unknownUser } from '#/net/RequestFailure.ts'
import { StickyCopy } from '#/rebate/pickLeak/StickyCopy.tsx'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { BackToTop } from '#/ui/list/BackToTop.tsx'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { SeparatedList } from '#/ui/list/SeparatedList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import type { Section } from './frame/GalleryPage.tsx'

/** The height of each item; no two neighbours are alike. */
function heights(first: number, count: number) {
  // The height depends on the item's number alone, so a repeated request gives the same heights.
  // As 7919 leaves 30 when divided by 161, the numbers 0, 1 and 2 get 96, 126 and 156, and number
  // 6 wraps round to 115. The results stay between 96 and 256.
  return Array.from({ length: count }, (_, index) => ({ height: 96 + (((first + index) * 7919) % 161) }))
}

type Item = ReturnType<typeof heights>[number]

function Card({ index, item }: { index: number; item: Item }) {
  return (
    <div className="pb-2">
      <div className="flex flex-col overflow-hidden rounded-lg bg-surface" style={item}>
        <div className="flex-1 bg-fill" />
        <p className="p-2">商品{index + 1}</p>
      </div>
    </div>
  )
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/** What the server of the sample does: a list of 25 items, none, or no reply at all. */
const servers: Record<string, (page: number) => ListPage<Item>> = {
  // Pages 1 and 2 bring ten items each and page 3 brings five, which adds up to the total of 25.
  有商品: (page) => ({ items: heights(page * 10, page === 3 ? 5 : 10), total: 25 }),
  没有商品: () => ({ items: [], total: 0 }),
  // The throw happens inside the async fetchPage, so the controller receives it as a rejected
  // promise.
  断网: () => {
    throw new RequestFailure()
  },
}

function PagedSample({ classic = false }: { classic?: boolean }) {
  const [server, setServer] = useState('有商品')
  const [requests, setRequests] = useState(0)
  // An effect event sees the state of the latest render when it is called, so the next request
  // asks the server chosen last. A request that is already waiting keeps the server it began with.
  const fetchPage = useEffectEvent(async (page: number) => {
    // Counts at the start of the request, so failed ones are included.
    setRequests((count) => count + 1)
    await pause(server === '断网' ? 1000 : 300)
    return servers[server]?.(page) ?? { items: [] }
  })
  // The initializer runs once per mounted sample, so choosing another server replaces neither the
  // controller nor the items it holds. The choice shows with the next request.
  const [controller] = useState(() => new PagedListController((page) => fetchPage(page)))
  // The void keeps the promise from being returned, since React takes what an effect returns for
  // its cleanup function.
  useEffect(() => void controller.refresh(), [controller])
  return (
    <>
      <div className="mb-2 flex gap-4">
        {Object.keys(servers).map((name) => (
          <button
            key={name}
            type="button"
            aria-pressed={name === server}
            className="aria-pressed:text-main"
            onClick={() => setServer(name)}
          >
            {name}
          </button>
        ))}
        <button type="button" onClick={() => controller.restart()}>
          重新进入
        </button>
        <output>{requests} 次请求</output>
      </div>
      <div className="h-120">
        <RefreshList
          controller={controller}
          columns={2}
          spacing={8}
          header={classic ? <ClassicPullHeader /> : undefined}
          itemBuilder={(index, item) => <Card index={index} item={item} />}
        />
      </div>
    </>
  )
}

/**
 * No page number is read and no total is given: each request answers with the same full list,
 * starting at number 0.
 */
const useFilledList = (count: number) => usePagedList(async () => ({ items: heights(0, count) }))

/** Goods below other views, all in one scroll. */
function SharedScrollSample() {
  const controller = useFilledList(500)
  return (
    <div className="h-120">
      <PullRefreshWrapper onRefresh={() => pause(500)}>
        <div className="h-40 rounded-lg bg-fill p-4">会场</div>
        <div className="sticky top-0 z-10 bg-surface p-3">精选　女装　食品</div>
        <RefreshList
          controller={controller}
          columns={2}
          spacing={8}
          itemBuilder={(index, item) => <Card index={index} item={item} />}
        />
      </PullRefreshWrapper>
    </div>
  )
}

/** The names of the columns stay, and an arrow leads back to the first row. */
function PriceListSample() {
  const controller = useFilledList(50)
  // The same element serves twice, as the first view inside the list and as the copy that
  // StickyCopy gets, so the two cannot differ in their words.
  const names = <p className="bg-fill p-3 backdrop-blur-sm">商品　价格</p>
  return (
    <div className="h-80">
      <BackToTop>
        <StickyCopy copy={names}>
          <RefreshList
            controller={controller}
            leadingViews={names}
            itemBuilder={(index, item) => <Card index={index} item={item} />}
          />
        </StickyCopy>
      </BackToTop>
    </div>
  )
}

function LongSample() {
  const controller = useFilledList(10_000)
  return (
    <div className="h-[70vh]">
      <RefreshList
        controller={controller}
        columns={2}
        spacing={8}
        leadingViews={<p className="pb-2">10,000 件商品</p>}
        itemBuilder={(index, item) => <Card index={index} item={item} />}
      />
    </div>
  )
}

function CrossFadeSample() {
  const [goods] = useState(() => {
    // The count lives in the closure beside the LoadedValue, so renders do not reset it. The first
    // load fails after half a second, and later ones give three items, which makes a reload after
    // the failure succeed.
    let tries = 0
    return new LoadedValue(async () => {
      await pause(500)
      if (++tries === 1) throw new RequestFailure()
      return heights(0, 3)
    })
  })
  useEffect(() => void goods.refresh(), [goods])
  return (
    <DataListView
      controller={goods}
      contentBuilder={() => <p className="text-center">{goods.value?.length} 件商品</p>}
    />
  )
}

export const sections: Section[] = [
  { title: 'Paged list', view: <PagedSample /> },
  { title: 'Paged list that shows the time', view: <PagedSample classic /> },
  { title: 'One scroll with other views', view: <SharedScrollSample /> },
  { title: 'Names of columns that stay', view: <PriceListSample /> },
  {
    title: 'Rows with lines',
    view: (
      <div className="flex h-80 flex-col">
        <SeparatedList
          mode="SeparatedExpanded"
          itemCount={10}
          itemBuilder={(index) => <p className="px-4.5 py-3">订单{index + 1}</p>}
        />
      </div>
    ),
  },
  { title: 'Change of state', view: <CrossFadeSample /> },
  {
    title: 'First data on their way',
    view: (
      <div className="h-20">
        <LoadingOverlay />
      </div>
    ),
  },
  {
    title: 'No login',
    view: <EmptyStateView message={new RequestFailure('token', unknownUser)} onTap={() => {}} />,
  },
  { title: '10,000 items of any height', view: <LongSample /> },
]
