/*
 * Lists the bargains of one category page by page, as lines that open the details on a tap. The
 * names of the columns appear twice: in the list below the picture, where they scroll away with
 * it, and in the copy handed to StickyCopy, together with the page's title. Both use the same
 * PickLeakColumnHeader, so their columns match.
 */
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import { StickyCopy } from './StickyCopy.tsx'

/** The bargains of one category, under the names of the columns. */
export function PickLeakList({ cid }: { cid: number | string }) {
  // The cid is fixed for a list: PickLeakCategories makes one PickLeakList per category instead of
  // changing the cid of a single one.
  const goods = usePagedList((page) => channelListApi.fetchPickList(page, cid))
  // The copy pads itself by the upper inset, which keeps its title clear of the status bar; the
  // header inside the list needs no such room.
  return (
    <StickyCopy
      copy={
        <div className="bg-[#538f45] pt-(--inset-top) shadow-md">
          <p className="grid h-14 place-items-center font-semibold text-lg text-white">捡漏清单</p>
          <PickLeakColumnHeader />
        </div>
      }
    >
      <RefreshList
        controller={goods}
        leadingViews={
          <>
            <NetworkImageView address={promotionPicture('pick-leak')} className="block aspect-[750/170]" />
            <PickLeakColumnHeader />
          </>
        }
        itemBuilder={(_, item) => (
          <ContainerTransformLink
            to={() => goodsDetailPageFor(0, item)}
            className="border-line border-b-[0.5px]"
          >
            {goodsCardByStyle(5, item)}
          </ContainerTransformLink>
        )}
      />
    </StickyCopy>
  )
}

/**
 * The order matters, since the second name gets the double width by its position. The names also
 * serve as keys and must differ.
 */
const columns = ['商品图', '商品标题', '优惠信息', '到手价', '购买']

/** Says what stands in the columns of the list; the titles of goods have twice the width. */
function PickLeakColumnHeader() {
  // Five columns share six parts: in a width of 360px the title has about 120px and each of the
  // others about 60px. The cells of the card have to follow the same division to stand below their
  // names.
  return (
    <div className="flex h-12 items-stretch divide-x-[0.5px] divide-white/40 bg-[#538f45] text-tight text-white">
      {columns.map((name) => (
        <span key={name} className="grid flex-1 place-items-center nth-2:flex-2">
          {name}
        </span>
      ))}
    </div>
  )
}
