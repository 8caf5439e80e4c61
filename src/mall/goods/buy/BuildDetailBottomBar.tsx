/*
 * Draws the bar with four small actions beside the buttons that buy. It keeps no state of its own:
 * as a MobX observer it reads the page's state and the cart store, and hands taps back to that
 * state or to routes that require a login. A successful addition to the cart returns here as
 * sale.added, which sends a picture flying into the cart's entry.
 */
import { observer } from 'mobx-react-lite'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { mallCartStore } from '#/mall/cart/MallCartStore.ts'
import { BuyBar, BuyBarAction } from '#/ui/goods/BuyBar.tsx'
import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'
import { BuyButtons } from './BuyButtons.tsx'
import { FlyingPicture } from './FlyingPicture.tsx'

/** Narrow, so that there is room for the buttons. */
const entry = 'min-w-9 min-[360px]:w-10 text-[11px]'

export const BuildDetailBottomBar = observer(function BuildDetailBottomBar({
  state,
}: {
  state: MallGoodsDetailPageState
}) {
  const { forUser, sale } = state
  // Until the value has loaded it is not true, so the heart starts out empty.
  const isFavorite = forUser.isFavorite.value === true
  // FlyingPicture animates only when it mounts. The number as its key forces a new mount, so
  // adding the same goods twice, number 1 and then 2, plays it twice.
  return (
    <BuyBar>
      <div className="flex">
        <BuyBarAction
          icon={isFavorite ? 'heartFilled' : 'heart'}
          label="收藏"
          isOn={isFavorite}
          colourWhenOn="var(--danger)"
          className={entry}
          onTap={() => forUser.toggleMallFavorite()}
        />
        <BuyBarAction
          icon="headset"
          label="客服"
          className={entry}
          onTap={() => pushRouteRequiringLogin('/kefuChatPage')}
        />
        <BuyBarAction icon="share" label="分享" className={entry} onTap={() => state.share()} />
        <BuyBarAction
          icon="cart"
          label="购物车"
          className={entry}
          onTap={() => pushRouteRequiringLogin('/mallCartPage')}
        >
          <CartBadge />
          {sale.added && <FlyingPicture key={sale.added.number} address={sale.added.picture} />}
        </BuyBarAction>
      </div>
      <div className="ml-auto flex min-w-0 max-w-60 flex-1 text-[min(14px,14.6px/var(--letter-scale,1))]">
        <BuyButtons sale={sale} />
      </div>
    </BuyBar>
  )
})

/** How many lines the cart has. */
const CartBadge = observer(function CartBadge() {
  // Read in an observer of its own, so a change of the cart redraws the badge without the whole
  // bar.
  const { lineCount } = mallCartStore
  if (lineCount === 0) return null
  return (
    <span className="absolute top-0 left-1/2 min-w-4 rounded-full bg-danger px-1 text-center font-medium text-[10px] text-page leading-4">
      {lineCount}
    </span>
  )
})
