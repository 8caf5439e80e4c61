/*
 * Shows the user's commission with estimates for today and this month, and opens the earnings page
 * on a tap or the cash page from its button. Two requests run through useUserData: the estimates
 * are used from the returned value, while the commission is read from the record in appGlobals.
 * Amounts are masked with asterisks for someone not logged in and stand as dashes until their data
 * is there.
 */
import { observer } from 'mobx-react-lite'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { CountUpText } from '#/ui/CountUpText.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { parseHexColor, textColourOn } from '#/ui/style/colours.ts'
import { useUserData } from './useUserData.ts'

/** The user's commission, and what this day and this month will probably bring. */
export const BuildCommissionCard = observer(function BuildCommissionCard(props: {
  property: { style?: ComponentStyle }
}) {
  const { style } = props.property
  // The result is dropped on purpose of the call alone: Commission below reads
  // currentBrokerageUserRecord from appGlobals instead.
  useUserData(earningsService.refreshBrokerageUserRecord)
  const fee = useUserData(earningsService.fetchUserFee)
  // On the operator's own background the text colour is derived from that background. Without one
  // the card is filled with the theme's main colour, and its matching text colour applies.
  const colour = style?.bgColor ? textColourOn(parseHexColor(style.bgColor)) : 'var(--on-main)'
  // The light gradient is laid only over the theme colour, never over a background the operator
  // chose. In the estimates, fee && keeps undefined as "not here yet", while a fee that came
  // without a figure counts as 0.
  return (
    <BuildDiyStyledContainer
      map={{ ...style, bgColorTheme: 'var(--main)' }}
      onTap={() => pushRouteRequiringLogin('/feeTabPage')}
    >
      <div
        className={`flex h-36.25 flex-col ${style?.bgColor ? '' : 'bg-linear-115 from-transparent to-white/25'}`}
        style={{ color: colour }}
      >
        <div className="flex items-center pl-2.5 pr-0.5">
          <p className="min-w-0 flex-1">
            佣金 <Commission />
          </p>
          <button
            type="button"
            className="m-2 shrink-0 rounded-full border border-main bg-surface px-4 py-2 font-semibold text-main text-xs active:opacity-60"
            onClick={() => pushRouteRequiringLogin('/cashIndex')}
          >
            立即提现&gt;
          </button>
        </div>
        <div className="mx-4 h-px bg-current opacity-25" />
        <div className="flex flex-1 items-center">
          <Estimate label="今日预估" fen={fee && (fee.today ?? 0)} />
          <div className="h-5.75 w-px bg-current opacity-40" />
          <Estimate label="本月预估" fen={fee && (fee.month ?? 0)} />
        </div>
      </div>
    </BuildDiyStyledContainer>
  )
})

/**
 * An observer of its own, so a new record redraws this piece without the whole card.
 */
const Commission = observer(function Commission() {
  const { loggedIn, currentBrokerageUserRecord: record } = appGlobals
  if (!loggedIn) return <b className="text-xl">****</b>
  // Frozen money counts too: 1000 cents free and 250 frozen are formatted as 1250.
  return (
    <>
      <b className="text-xl">
        {record ? formatCentsAsYuan(record.brokeragePrice + record.frozenPrice) : '--'}
      </b>
      元
    </>
  )
})

interface EstimateProps {
  label: string
  /** Undefined until it has come. */
  fen: Fen | undefined
}

const Estimate = observer(function Estimate({ label, fen }: EstimateProps) {
  return (
    <p className="min-w-0 flex-1 text-center text-xs">
      <span className="block font-medium text-base">{estimatedFeeText(fen)}</span>
      <span className="mt-1.25 block">{label}</span>
    </p>
  )
})

/**
 * A plain function, but called while Estimate renders, so that observer tracks loggedIn and
 * redraws after login or logout.
 */
function estimatedFeeText(fen: Fen | undefined) {
  if (!appGlobals.loggedIn) return '****'
  // The test is against undefined so that 0 shows as an amount. 12345 fen are counted up to
  // 123.45.
  return fen === undefined ? '--' : <CountUpText value={fen / 100} decimals={2} prefix="￥" />
}
