import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ImageBannerCarousel } from '#/ui/picture/ImageBannerCarousel.tsx'
import { FlashGoodsRow } from './FlashGoodsRow.tsx'
import { MallSeckillListPageState } from './MallSeckillListPageState.ts'
import { SlotBar } from './SlotBar.tsx'
import { SlotCountdown } from './SlotCountdown.tsx'

/** Goods of the mall that are sold cheaper at certain hours. */
export function MallSeckillListPage() {
  const state = usePageState((closed) => new MallSeckillListPageState(closed))
  return (
    <PageFrame statusBarIconBrightness="light">
      <PullRefreshWrapper>
        <Head state={state} />
        <div className="sticky top-[calc(var(--inset-top)+56px)] z-10 bg-page">
          <SlotBar state={state} />
          <SlotCountdown state={state} />
        </div>
        <RefreshList
          controller={state.goods}
          padding="10px 12px 0"
          emptyText="暂无秒杀活动"
          itemBuilder={(_, goods) => <FlashGoodsRow goods={goods} phase={state.phase} />}
        />
      </PullRefreshWrapper>
      <div className="absolute inset-x-0 top-0 z-20 bg-linear-to-b from-[#f51c13] to-[#d41510]">
        <BuildAppBar title="限时秒杀" color="#fff" />
      </div>
    </PageFrame>
  )
}

/** Begins below the top bar. */
const Head = observer(function Head({ state: { slot } }: { state: MallSeckillListPageState }) {
  const banners = slot?.sliderPicUrls.map((img) => ({ img })) ?? []
  return (
    <div className="pt-[calc(var(--inset-top)+56px)]">
      {banners.length > 0 && (
        <ImageBannerCarousel key={slot?.id} items={banners} aspectRatio={375 / 140} autoAdvance={false} />
      )}
    </div>
  )
})
