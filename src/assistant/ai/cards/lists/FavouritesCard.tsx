/*
 * Shows favourites with the name, picture and price that the mall has for them. One request covers
 * all the numbers, and the rows share its `LoadedValue`, each finding its own goods there by id.
 * Rows can therefore be seen and tapped before the request is done.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { RecordRow } from './RecordRow.tsx'
import type { Favourite } from './records.ts'
import { ToolListCard } from './ToolListCard.tsx'

/** The goods of the mall that the user has marked. The assistant knows only their numbers, the mall the rest. */
export function FavouritesCard({ favourites }: { favourites: Favourite[] }) {
  const goods = usePageState((closed) => {
    // Joined by commas, 17 and 23 go out as "17,23".
    const ids = favourites.map(({ spuId }) => spuId).join()
    return new LoadedValue(() => keepTrying(() => productService.fetchSpusByIds(ids), closed))
  })
  // The rows observe `goods` on their own, so those that `ToolListCard` moves into a sheet fill in
  // there too when the goods arrive.
  const rows = favourites.map((favourite, index) => (
    <FavouriteRow key={index} favourite={favourite} goods={goods} />
  ))
  return <ToolListCard title="收藏商品" rows={rows} />
}

interface FavouriteRowProps {
  favourite: Favourite
  goods: LoadedValue<MallSpu[]>
}

const FavouriteRow = observer(function FavouriteRow({ favourite, goods }: FavouriteRowProps) {
  const { spuId, createTime } = favourite
  const spu = goods.value?.find(({ id }) => id === spuId)
  // Used while there is no name: "…" during loading, afterwards the number, as in "SPU: 17", for
  // goods that the mall didn't return.
  const otherTitle = goods.status === 'loading' ? '…' : `SPU: ${spuId}`
  return (
    <RecordRow
      picture={spu?.picUrl}
      title={spu?.name || otherTitle}
      lines={[spu ? yuanText(spu.price) : '', createTime]}
      onTap={() => pushNamedRoute('/mallGoodsDetailPage', { id: spuId })}
    />
  )
})
