/*
 * Puts the goods page together from sections that can be scrolled to, a bar with the buttons and a
 * floating platform icon. The page state supplies the data, and sections appear as it loads. The
 * bar and the icon wait until after the first frame, so that the goods themselves show sooner.
 */
import { observer } from 'mobx-react-lite'
import { FloatingPlatformIcon } from '#/actions/platforms/FloatingPlatformIcon.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SectionPage } from '#/ui/page/SectionPage.tsx'
import { AfterFirstFrame } from './AfterFirstFrame.tsx'
import { BuildDetailBuyBar } from './BuildDetailBuyBar.tsx'
import type { DetailPageState } from './DetailPageState.ts'
import { detailPlatforms } from './detailPlatforms.ts'
import { DetailImageBlock } from './sections/DetailImageBlock.tsx'
import { GoodsSection } from './sections/GoodsSection.tsx'
import { SimilarGoods } from './sections/SimilarGoods.tsx'

/** Goods of an outside platform: what they are and cost, who sells them, and the buttons to buy and share them. */
export const DetailPage = observer(function DetailPage({ state }: { state: DetailPageState }) {
  const { goods, platform, isLoaded, isGone, findSimilar, actions } = state
  const { accent } = detailPlatforms[platform]
  const pictures = goods.details ?? []
  // A section whose condition fails leaves false or undefined in the list, and the filter below
  // removes both. Undefined comes from findSimilar, which serves here just as a sign that the
  // platform has similar goods to show.
  const sections = [
    { title: '商品', view: <GoodsSection state={state} /> },
    pictures.length > 0 && {
      title: '详情',
      view: (
        <div className="mt-2 bg-surface p-4">
          <DetailImageBlock pictures={pictures} accent={accent} />
        </div>
      ),
    },
    isLoaded && findSimilar && { title: '同款', view: <SimilarGoods goods={state.similar} /> },
  ]
  // The bar goes away when the detail has come back without a title, not while it is still
  // loading: until then the tapped card's values fill it.
  return (
    <PageFrame
      bottomBar={<AfterFirstFrame>{!isGone && <BuildDetailBuyBar state={state} />}</AfterFirstFrame>}
    >
      <SectionPage
        sections={sections.filter((section) => section !== false && section !== undefined)}
        accent={accent}
        onRefresh={() => state.detail.refresh()}
      />
      <AfterFirstFrame>
        <FloatingPlatformIcon monitor={actions.authorisation} />
      </AfterFirstFrame>
    </PageFrame>
  )
})
