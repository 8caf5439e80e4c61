import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { Fan } from '#/services/team/promoters.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { FanCard } from './FanCard.tsx'
import { keyOfFan, nameOfFan, publicNameOfFan } from './fanNames.ts'
import { formatFeeEstimate } from './formatFeeEstimate.ts'

/** What each of the user's fans may bring them. */
export function FansDetailPage({ args: { showName = '我' } }: { args: ArgumentsOf<'/fansDetailPage'> }) {
  const fans = usePagedList((page) => brokerageService.fetchBrokerageChildSummaryPage(page), {
    keyOf: keyOfFan,
  })
  return (
    <PageFrame topBar={<BuildAppBar title={`${showName}的用户`} />}>
      <RefreshList
        controller={fans}
        padding="8px 12px 72px"
        itemBuilder={(_, fan) => <FanContribution fan={fan} />}
      />
    </PageFrame>
  )
}

function FanContribution({ fan }: { fan: Fan }) {
  return (
    <FanCard fan={fan}>
      <h3 className="line-clamp-2 break-all font-semibold text-[15px] text-text">{nameOfFan(fan)}</h3>
      <button
        type="button"
        className="finger-sized flex w-full items-center whitespace-pre text-left active:opacity-60"
        onClick={() =>
          pushNamedRoute('/feeTabPage', { ...fan, uid: fan.uid ?? fan.id, showName: publicNameOfFan(fan) })
        }
      >
        {'近30天预估  '}
        <span className="truncate font-semibold text-main text-sm">{formatFeeEstimate(fan.fee)}</span>
        <Icon name="chevronRight" size={12} className="ml-auto shrink-0" />
      </button>
      {fan.updateTime && <p className="truncate whitespace-pre">{`最近登录  ${fan.updateTime}`}</p>}
    </FanCard>
  )
}
