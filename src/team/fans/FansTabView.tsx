import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import type { FansTab } from '#/services/team/promoters.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { FanRow } from './FanRow.tsx'
import { FansListState } from './FansListState.ts'
import type { NameSearch } from './NameSearch.ts'

/** The fans of one level. */
export function FansTabView({ tab: { level }, search }: { tab: FansTab; search: NameSearch }) {
  const state = usePageState((closed) => new FansListState(level, search, closed))
  return (
    <RefreshList
      controller={state.fans}
      padding="0 12px"
      leadingViews={<FansSummary state={state} numberClass={level === 1 ? 'text-main' : 'text-danger'} />}
      itemBuilder={(_, fan) => <FanRow fan={fan} />}
    />
  )
}

/** The number of fans, once it has loaded, and who has invited the user. */
const FansSummary = observer(function FansSummary(props: { state: FansListState; numberClass: string }) {
  const { fans, inviter } = props.state
  const isCounted = fans.status === 'ready' || fans.status === 'empty'
  return (
    <div className="space-y-1.5 px-4 pt-3 pb-1.5 text-sm">
      {isCounted && (
        <p>
          共有<span className={`mx-1 font-semibold ${props.numberClass}`}>{fans.total}</span>人
        </p>
      )}
      {inviter.value && (
        <p className="flex items-center gap-1">
          <Icon name="person" size={16} className="shrink-0 text-main" />
          <span className="shrink-0">我的邀请人：</span>
          <b className="truncate">{inviter.value}</b>
        </p>
      )}
    </div>
  )
})
