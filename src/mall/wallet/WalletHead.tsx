/*
 * Shows the wallet's money and points, and next to them the way to the recharge records. Each of
 * the three cells opens its own page. Both figures come from one loaded wallet and pass through
 * `shown`, which chooses between the value, dashes while there is none, and stars while they are
 * hidden.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { Wallet } from '#/services/mall/WalletService.ts'
import { EyeButton } from '#/ui/icons/EyeButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { fittingSize } from '#/ui/style/fittingSize.ts'
import { TapArea } from '#/ui/TapArea.tsx'
import { BalanceCard } from './BalanceCard.tsx'

/** Money and points, which the user may hide from whoever looks over their shoulder. */
export const WalletHead = observer(function WalletHead(props: { balance: LoadedValue<Wallet> }) {
  const { value: wallet } = props.balance
  // Local to this component: the choice is not stored, and the figures are visible again when the
  // head is mounted anew.
  const [isShown, show] = useState(true)
  // Hiding comes before the check for a missing value. The number of stars is fixed, so it gives
  // no hint of how long the amount is.
  const shown = (text: string | undefined) => (isShown ? (text ?? '--') : '*****')
  const balance = shown(wallet && yuanText(wallet.balance))
  // The text is made only once there is a wallet, so 0 points show as "0" and not as dashes. The
  // font size follows the text on screen: hidden figures are sized for five characters.
  const points = shown(wallet && String(wallet.point))
  return (
    <BalanceCard>
      <Cell route="/mallRechargePage" className="flex-2">
        <span className="flex h-7 max-w-full items-center gap-1 font-bold">
          <span style={{ fontSize: fittingSize(balance.length, 22, 0.8) }}>{balance}</span>
          <EyeButton label="金额" isOpen={isShown} onChange={show} />
        </span>
        <span>余额(元)</span>
        <span className="rounded-full bg-on-main/25 px-3 py-0.5">充值</span>
      </Cell>
      <Cell route="/mallPointPage" className="flex-1">
        <span
          className="flex h-7 items-center font-bold"
          style={{ fontSize: fittingSize(points.length, 18) }}
        >
          {points}
        </span>
        <span>积分</span>
      </Cell>
      <Cell route="/mallRechargeLogPage" className="flex-1">
        <span className="grid h-7 place-items-center">
          <Icon name="orderForm" size={22} />
        </span>
        <span>充值记录</span>
      </Cell>
    </BalanceCard>
  )
})

interface CellProps {
  /**
   * Limited to these routes because `Cell` opens each with empty arguments.
   */
  route: '/mallRechargePage' | '/mallPointPage' | '/mallRechargeLogPage'
  /**
   * Carries the cell's share of the width: `flex-2` beside two `flex-1` gives the money about half
   * the card.
   */
  className: string
  children: ReactNode
}

function Cell({ route, className, children }: CellProps) {
  return (
    <TapArea
      className={`@container flex min-w-0 flex-col items-center gap-1.5 whitespace-nowrap border-on-main/30 border-l px-1 text-xs first:border-none active:opacity-70 ${className}`}
      onTap={() => pushNamedRoute(route, {})}
    >
      {children}
    </TapArea>
  )
}
