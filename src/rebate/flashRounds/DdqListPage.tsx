/*
 * Shows the flash rounds as tabs over a list of goods. Choosing a tab calls the page state, whose
 * roundData feeds the list below. The tabs stick under a top bar that lies over the scrolling
 * content.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'
import { RoundTabs } from '#/ui/tabs/RoundTabs.tsx'
import { DdqGoodsRow } from './DdqGoodsRow.tsx'
import { DdqListPageState } from './DdqListPageState.ts'

/**
 * Used both for the scrolling picture and for the top bar, so that the two look like one image
 * before scrolling.
 */
const head = assetUrl('assets/images/mall/flash-sale.png')

/** Taobao goods that are sold in rounds, each beginning at its hour. */
export function DdqListPage() {
  const state = usePageState(() => new DdqListPageState())
  return (
    <PageFrame statusBarIconBrightness="light">
      <PullRefreshWrapper>
        <img src={head} alt="" width={750} height={400} className="w-full" />
        <div className="sticky top-[calc(var(--inset-top)+50px)] z-10 bg-page">
          <DdqRounds state={state} />
        </div>
        <RefreshList controller={state.roundData} itemBuilder={(_, item) => <DdqGoodsRow item={item} />} />
      </PullRefreshWrapper>
      <TopBar />
    </PageFrame>
  )
}

/** Its background is the top of the picture that scrolls away under it. */
function TopBar() {
  // It is 50px high plus the inset, the same sum at which the round tabs stick; change both
  // together. The empty span is as wide as the back arrow and keeps the title centred.
  return (
    <header
      className="absolute inset-x-0 top-0 bg-cover bg-top pt-(--inset-top)"
      style={{ backgroundImage: `url(${head})` }}
    >
      <div className="flex h-[50px] items-center justify-between px-2 text-white">
        <BackArrow className="w-10" />
        <img
          src={assetUrl('assets/images/mall/flash-sale-title.png')}
          alt="整点秒杀"
          width={71}
          height={24}
        />
        <span className="w-10" />
      </div>
    </header>
  )
}

/**
 * The index is the status of a round: 2 reads '即将开始', a missing status counts as 0, and a number
 * beyond 2 gives no text.
 */
const statusTexts = ['已开抢', '疯抢中', '即将开始']

const DdqRounds = observer(function DdqRounds({ state }: { state: DdqListPageState }) {
  // The selected tab is found by its time, so it stays right when the rounds change places. If no
  // round has the current time the index is -1.
  const { rounds, currentDdqTime } = state
  return (
    <RoundTabs
      rounds={rounds.map(({ ddqTime, status }) => ({
        time: String(ddqTime),
        status: statusTexts[status ?? 0] ?? '',
      }))}
      selected={rounds.findIndex(({ ddqTime }) => ddqTime === currentDdqTime)}
      onSelect={(index) => rounds[index] && state.selectDdqRound(rounds[index])}
    />
  )
})
