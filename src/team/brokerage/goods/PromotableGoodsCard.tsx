/*
 * Draws one item of goods with its price, its expected commission and a button for sharing. A tap
 * on the card opens the goods' details, passing the name and picture already at hand along with
 * the id. Sharing goes through the login gate, whereas looking at the details does not.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { TapArea } from '#/ui/TapArea.tsx'
import { type Commission, commissionText } from './commissionText.ts'

/**
 * The commission is Partial because its request may have failed. `commissionText` counts a missing
 * amount as 0 and reads '计算中' when both are 0; a lowest of 0 with a highest of 500 fen still gives
 * '¥0.00 ~ ¥5.00'.
 */
export function PromotableGoodsCard({ goods }: { goods: MallSpu & Partial<Commission> }) {
  // An empty introduction leaves no gap, and a market price of 0 is left out instead of being
  // struck through as ¥0.00.
  const { id, name, introduction, picUrl, price, marketPrice } = goods
  return (
    <div className="py-1.25">
      <TapArea
        className="rounded-xl bg-surface active:brightness-97"
        onTap={() => pushNamedRoute('/mallGoodsDetailPage', { id, name, picUrl })}
      >
        <div className="flex gap-2.5 p-2.5">
          <NetworkImageView address={picUrl} width={120} height={120} className="shrink-0 rounded-lg" />
          <div className="flex min-w-0 flex-1 flex-col py-0.5">
            <h3 className="wrap-anywhere line-clamp-2 font-medium text-sm">{name}</h3>
            {introduction && <p className="mt-1 truncate text-muted text-xs">{introduction}</p>}
            <p className="mt-auto flex flex-wrap items-baseline gap-x-1.5">
              <span className="font-semibold text-base text-main">{yuanText(price)}</span>
              {marketPrice > 0 && <s className="text-muted text-xs">{yuanText(marketPrice)}</s>}
            </p>
          </div>
        </div>
        <div className="mx-2.5 flex items-center justify-between gap-2 border-line border-t py-2">
          <span className="font-medium text-success text-xs">预计佣金：{commissionText(goods)}</span>
          <button
            type="button"
            className="finger-sized shrink-0 rounded-full bg-linear-to-r from-main to-[color-mix(in_srgb,var(--main),var(--danger))] px-3.5 py-1.5 text-on-main text-xs active:brightness-90"
            onClick={() => pushRouteRequiringLogin('/sharePage')}
          >
            分享赚
          </button>
        </div>
      </TapArea>
    </div>
  )
}
