/*
 * Shows the zero-price goods as a paged list that can be refreshed, under a head with the
 * promotion picture and the rules button. The list loads through the controller in the page state,
 * which also works out the offer for each tile and answers its tap. Since an offer depends on more
 * than the goods, it is asked for while the item is built and not stored with it.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { BackToTop } from '#/ui/list/BackToTop.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import { showZeroBuyRules } from './showZeroBuyRules.tsx'
import { ZeroBuyGoodsTile } from './ZeroBuyGoodsTile.tsx'
import { ZeroBuyPageState } from './ZeroBuyPageState.ts'

/** Goods that cost new users nothing, since gift money of the operator pays for them. */
export function ZeroBuyPage() {
  const state = usePageState((closed) => new ZeroBuyPageState(closed))
  // The methods are called inside arrows because this state does not bind them. For repeated goods
  // itemBuilder returns false, so they draw nothing although they stay in the controller's items.
  return (
    <PageFrame statusBarIconBrightness="dark">
      <div className="h-full [--pull-inset:var(--inset-top)]">
        <BackToTop>
          <RefreshList
            controller={state.goods}
            onRefresh={() => state.refresh()}
            leadingViews={<ZeroBuyHead />}
            padding="8px 12px"
            itemBuilder={(_, goods) =>
              !state.isRepeated(goods) && (
                <ZeroBuyGoodsTile
                  goods={goods}
                  offer={state.offerOf(goods)}
                  onTap={() => state.openZeroBuyGoods(goods)}
                />
              )
            }
          />
        </BackToTop>
      </div>
      <BackDisc />
    </PageFrame>
  )
}

/**
 * The steps are pulled up over the picture by a negative margin that grows with their own letters:
 * at 13px it is 1.3 * 13 + 24 = 40.9px. The rules button is placed from the top inset, so it keeps
 * clear of the status bar.
 */
function ZeroBuyHead() {
  return (
    <header className="relative bg-[#ffe1d4] pb-3">
      <NetworkImageView
        address={promotionPicture('zero-buy')}
        alt="新人0元购"
        className="block aspect-[1.65]"
      />
      {/* Over the lower end of the picture; large letters need room below it, too. */}
      <p className="relative mx-3 mt-[calc(-1.3em-24px)] flex flex-wrap justify-center gap-x-3 rounded-2xl bg-white/70 px-3 py-1.5 font-medium text-[#fd4040] text-[min(13px,3.4vw)]">
        <span>①选择商品，领券购买</span>
        <span>②红包解锁，返现可提取</span>
      </p>
      <button
        type="button"
        className="finger-sized absolute! top-[calc(var(--inset-top)+16px)] right-0 rounded-l-full bg-black/40 py-1 pr-2 pl-3 text-white text-xs active:opacity-60"
        onClick={showZeroBuyRules}
      >
        规则
      </button>
    </header>
  )
}
