/*
 * Draws one of the goods as a wide button: the picture on the left, the title and a price band on
 * the right. What the user may do with the goods arrives ready in the offer, while the flags of
 * the goods themselves choose the tint and the veil over the picture. The tile changes nothing; a
 * tap goes to the caller.
 */
import type { GiftMoneyGoods } from '#/services/activities/GiftMoneyGoods.ts'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { ListPrice } from '#/ui/goods/ListPrice.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { fade } from '#/ui/style/colours.ts'
import type { zeroBuyOffer } from './giftMoney.ts'

interface ZeroBuyGoodsTileProps {
  goods: GiftMoneyGoods
  offer: ReturnType<typeof zeroBuyOffer>
  onTap: () => void
}

export function ZeroBuyGoodsTile({ goods, offer, onTap }: ZeroBuyGoodsTileProps) {
  // Gift money that is sent but not yet used tints the tile. The label lies over the picture once
  // tljGet is set or the goods are sold out; otherwise it is not shown, although the offer has
  // one.
  const { img, title, startPrice, tljSend, tljGet, tljUse } = goods
  // A closed offer fades the band but leaves the button active, since the tap is what tells the
  // user that a subsidy has expired or leads them to their order.
  const { label, isOpen, isSoldOut } = offer
  // Scales both ends of the gradient: 1 and 0.3 when open, 0.4 and 0.12 when closed.
  const strength = isOpen ? 1 : 0.4
  return (
    <div className="pb-2">
      <button
        type="button"
        className={`flex w-full gap-2 rounded-xl p-2 text-left active:brightness-97 ${tljSend && !tljUse ? 'bg-[color-mix(in_srgb,#8da962_14%,var(--surface))]' : 'bg-surface'}`}
        onClick={onTap}
      >
        <span className="relative shrink-0 overflow-hidden rounded-lg">
          <NetworkImageView address={img} width={114} height={114} className="block" />
          {(tljGet || isSoldOut) && (
            <span className="absolute inset-0 grid place-items-center bg-black/30 text-white">
              <span className="rounded-full bg-black/45 px-2.5 py-1">{label}</span>
            </span>
          )}
        </span>
        <span className="flex min-w-0 flex-1 flex-col justify-between">
          <BuildTitleText text={title} maxLines={2} />
          <span
            className="flex items-center justify-between rounded-lg px-2 py-1.5"
            style={{
              background: `linear-gradient(90deg, ${fade('var(--main)', strength)}, ${fade('var(--main)', 0.3 * strength)})`,
            }}
          >
            <span className={`text-xs leading-4.5 ${isOpen ? 'text-on-main' : 'text-muted'}`}>
              <span className="block">先付款￥1</span>
              <span className="block">后返现￥1</span>
            </span>
            <span className="text-right font-semibold">
              ¥<span className="text-2xl leading-6">0</span>
              <span className="block h-4">
                <ListPrice price={0} listPrice={startPrice} sign="¥" />
              </span>
            </span>
          </span>
        </span>
      </button>
    </div>
  )
}
