/*
 * Lists the goods of one category that follow its podium. `ranking.others` both loads them and
 * controls the list. Ranks go on from the podium, so with three places taken the first row here is
 * 4 (3 + 0 + 1).
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { EndLine } from '#/ui/list/EndLine.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import type { RankedGoods } from './RankedGoods.ts'
import { RankedRow } from './RankedRow.tsx'
import type { RankingLook } from './RankingLook.ts'

interface RankingCategoryListProps {
  ranking: RankedGoods
  look: RankingLook
}

/** The places of a category that are not on its podium. */
export const RankingCategoryList = observer(function RankingCategoryList(props: RankingCategoryListProps) {
  const { ranking, look } = props
  // `void` drops the promise, since an effect may return nothing but a clean-up function. Another
  // `ranking` object starts another load.
  useEffect(() => void ranking.others.refresh(), [ranking])
  return (
    <RefreshList
      controller={ranking.others}
      header={<ClassicPullHeader doneText="刷新成功" failText="刷新失败" />}
      padding="0 12px"
      emptyText="暂无榜单数据"
      endView={<EndLine text="没有更多了" />}
      itemBuilder={(index, item) => (
        <RankedRow rank={ranking.podium.length + index + 1} item={item} look={look} />
      )}
    />
  )
})
