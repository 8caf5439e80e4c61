/*
 * Shows one of the goods with its pictures, its price of zero and the shares that make it up,
 * above a fixed button to buy it. The state loads the detail, and the content is drawn from it
 * once there is a title. Buying goes through the state as well, which asks for authorisation on
 * the platform before it fetches the link.
 */
import { FloatingPlatformIcon } from '#/actions/platforms/FloatingPlatformIcon.tsx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import { PriceShares } from './PriceShares.tsx'
import { ZeroDetailPageState } from './ZeroDetailPageState.ts'

/** Goods that cost a new user nothing: who pays for them, and the button to buy them. */
export function ZeroDetailPage({ args }: { args: ArgumentsOf<'/zeroDetailPage'> }) {
  const close = useClose()
  // The state receives close because it is the one that finds out that the goods are gone, and it
  // then shuts the page itself.
  const state = usePageState((closed) => new ZeroDetailPageState(closed, args, close))
  // An empty title makes contentBuilder return an empty string, so nothing is drawn while the
  // state leaves the page. The button lies outside that view and can work before the detail
  // arrives, since buying needs just the goods id from the arguments.
  return (
    <PageFrame
      bottomButton={
        <BottomSafeButton label="领券购买" spends cornerRadius={24} onTap={() => state.buyWithGiftMoney()} />
      }
    >
      <DataListView
        controller={state.detail}
        loadingCentred
        contentBuilder={() => state.title && <ZeroPriceGoods state={state} />}
      />
      <BackDisc />
      <FloatingPlatformIcon monitor={state.authorisation} />
    </PageFrame>
  )
}

function ZeroPriceGoods({ state }: { state: ZeroDetailPageState }) {
  const { title, pictures } = state
  // The empty object lets the fields below be read as undefined when there is no detail.
  const goods = state.detail.value ?? {}
  return (
    <PullRefreshWrapper className="isolate h-full">
      <GoodsImageSwiper urls={pictures} />
      <section className="space-y-2 bg-surface p-3">
        <BuildTitleText text={title} fontSize={16} maxLines={2}>
          <BuildPlatformIcon platform="tb" shopType={goods.shopType} />
        </BuildTitleText>
        <BuildPriceText
          price={0}
          listPrice={goods.startPrice}
          currencySign="新人到手￥"
          listPriceSign="原价 "
          signSize={16}
          priceSize={24}
        >
          <BuildSalesLabel value={goods.sales} textOnly />
        </BuildPriceText>
      </section>
      <PriceShares goods={goods} />
    </PullRefreshWrapper>
  )
}
