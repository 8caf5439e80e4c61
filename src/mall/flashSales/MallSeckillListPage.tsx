/*
 * Shows the flash sales of the day: banners, a bar of slots, a countdown and the goods of the
 * chosen slot. One `MallSeckillListPageState` feeds them all. Choosing a slot in the bar changes
 * `selected` there, from which banners, countdown and phase are derived, and restarts the list of
 * goods. Pulling down reloads the goods from the top.
 */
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
  // The slots and the countdown stick to the top while the goods scroll beneath, so they need a
  // background of their own and a higher layer. `phase` is read when a row is built, not in this
  // component, which is no observer.
  return (
    <PageFrame
      statusBarIconBrightness="light"
      topBar={
        <div className="bg-[#f51c13]">
          <BuildAppBar title="限时秒杀" color="#fff" />
        </div>
      }
    >
      <PullRefreshWrapper onRefresh={() => state.goods.refreshFromTop()}>
        <Banners state={state} />
        <div className="sticky top-0 z-10 bg-page">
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
    </PageFrame>
  )
}

/** The banners of the chosen slot. The red of the top bar fades out behind them. */
const Banners = observer(function Banners({ state: { slot } }: { state: MallSeckillListPageState }) {
  // Without a slot there are no banners, and the gradient below remains by itself.
  const banners = slot?.sliderPicUrls.map((img) => ({ img })) ?? []
  // The slot's id as key makes React build a new carousel for another slot, so that no position is
  // carried over from the previous banners.
  return (
    <div className="bg-linear-to-b from-[#f51c13] via-[#d41510] to-page px-3 pt-1 pb-3">
      {banners.length > 0 && (
        <ImageBannerCarousel
          key={slot?.id}
          items={banners}
          aspectRatio={351 / 140}
          autoAdvance={false}
          cornerRadius={10}
        />
      )}
    </div>
  )
})
