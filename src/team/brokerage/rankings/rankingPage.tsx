/*
 * Builds two ranking pages, by people invited and by commission earned, from one factory. Each
 * call supplies texts, requests and a way to write the score; the factory adds the period switch,
 * the optional podium and the list. RankingPageState does the loading, and the page reads the
 * current Ranking from it on each render, so a change of period swaps list and own rank together.
 */
import { observer } from 'mobx-react-lite'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { RankedPromoter } from '#/services/team/promoters.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { mixColours } from '#/ui/style/mixColours.ts'
import { useNewDay } from '#/ui/useNewDay.ts'
import { LoadedFigure } from '../LoadedFigure.tsx'
import { PeriodSwitch } from './PeriodSwitch.tsx'
import { PromoterPodium } from './PromoterPodium.tsx'
import { RankedPromoterRow } from './RankedPromoterRow.tsx'
import { RankingPageState, type RankingRequests } from './RankingPageState.ts'

interface RankingLook extends RankingRequests {
  title: string
  emptyText: string
  /** What the promoters are ranked by. */
  scoreOf: (promoter: RankedPromoter) => string
  /** The first three stand above the list, if there are as many. */
  hasPodium?: boolean
}

/**
 * No `fetchOwnRank` here, so this page shows no place of the user's own.
 */
export const MallBrokeragePromoterPage = rankingPage({
  title: '推广人排行榜',
  emptyText: '暂无排行数据',
  fetchPage: brokerageService.fetchPromoterRankPage,
  scoreOf: ({ brokerageUserCount }) => `${brokerageUserCount}人`,
  hasPodium: true,
})

/**
 * Without a podium, the first three stay in the list and carry trophies.
 */
export const MallBrokerageRankingPage = rankingPage({
  title: '佣金排行榜',
  emptyText: '暂无排行～',
  fetchPage: brokerageService.fetchCommissionRankPage,
  fetchOwnRank: brokerageService.fetchMyCommissionRank,
  scoreOf: ({ brokeragePrice }) => `￥${formatCentsAsYuan(brokeragePrice)}`,
})

/**
 * Serves as the size of the podium and as the number of trophies. It must not exceed the number of
 * colours in `medals`.
 */
const places = 3

/** Makes the page of a ranking: who has done best in this week or month. */
function rankingPage({ title, emptyText, scoreOf, hasPodium = false, ...requests }: RankingLook) {
  // Made once per call, at module level. Calling the factory during a render would make a new
  // component type each time, and React would throw away the page's state.
  return observer(function RankingPage() {
    const state = usePageState(() => new RankingPageState(requests))
    // Read afresh at each render, since `showPeriod` puts a new Ranking in place; holding on to an
    // old one would show the former period.
    const { promoters, ownRank } = state.ranking
    // Starting again reloads page 1, which works out the bounds anew, so a page left open over
    // midnight on Sunday moves on to the new week.
    useNewDay(() => state.start())
    // With two promoters this is 0, and both appear as rows. With ten it is 3: the builder returns
    // false for indexes 0 to 2, and the first row has index 3 and place 4. The controller still
    // holds all the items, so places need no offset.
    const onPodium = hasPodium && promoters.items.length >= places ? places : 0
    return (
      <PageFrame
        topBar={<BuildAppBar title={title} color="var(--on-main)" />}
        backgroundColor={`linear-gradient(var(--main), ${mixColours('var(--main)', 70, 'var(--page)')} 320px)`}
        statusBarIconBrightness="light"
      >
        <div className="flex h-full flex-col">
          <div className="flex shrink-0 flex-col items-center gap-5 px-4 pt-1 pb-5 text-on-main">
            {ownRank && <OwnRank rank={ownRank} />}
            <PeriodSwitch selected={state.period} onSelect={(period) => state.showPeriod(period)} />
            {onPodium > 0 && (
              <PromoterPodium promoters={promoters.items.slice(0, places)} scoreOf={scoreOf} />
            )}
          </div>
          <div className="min-h-0 flex-1 overflow-hidden rounded-t-2xl bg-surface">
            <RefreshList
              key={state.period.name}
              controller={promoters}
              padding="8px 16px"
              emptyText={emptyText}
              itemBuilder={(index, promoter) =>
                index >= onPodium && (
                  <RankedPromoterRow
                    place={index + 1}
                    hasTrophy={!hasPodium && index < places}
                    promoter={promoter}
                    value={scoreOf(promoter)}
                  />
                )
              }
            />
          </div>
        </div>
      </PageFrame>
    )
  })
}

/** The user's own place. */
const OwnRank = observer(function OwnRank({ rank }: { rank: LoadedValue<number> }) {
  const { value } = rank
  // A rank of 0 is an answer, not a gap, so it is told apart from undefined, which falls through
  // to '--'.
  if (value !== undefined && value < 1) return <p className="w-full text-base">您目前暂无排名</p>
  return (
    <div className="w-full text-base">
      <p>您目前的排名</p>
      <LoadedFigure load={rank}>
        <p>
          <b className="text-[28px]">{value ?? '--'}</b> 名
        </p>
      </LoadedFigure>
    </div>
  )
})
