/*
 * Shows parsed goods in a dialog whose buttons lead to the detail page or to a search. Whether
 * there is a title decides everything: the card or the text, and one button or two. Both buttons
 * go through the same helper, which closes the dialog and then pushes the route.
 */
import type { RouteArguments } from '#/navigator/Entry.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import type { ParsedContent } from '#/services/platforms/SearchApi.ts'
import { DialogButton } from '#/ui/dialogs/DialogButton.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { detailRouteForPlatType } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** Shows what was found for a copied text. */
export function showClipboardGoodsDialog(data: ParsedContent) {
  // The caller gets the dialog's promise and may wait for it.
  return showAppDialog(<ClipboardGoodsView data={data} />, { dismissible: true })
}

function ClipboardGoodsView({ data }: { data: ParsedContent }) {
  const close = useClose()
  // Closes first, so that the dialog is not left between the old page and the new one. The push is
  // not awaited.
  const open = (name: string, args: RouteArguments) => {
    close()
    void pushAnyRoute(name, args)
  }
  // The platform type picks the route, and a copy of the data goes along as its arguments.
  const openDetail = () => {
    const { name, args } = detailRouteForPlatType(data.platType, { ...data })
    open(name, args)
  }
  // An empty title counts as not found, just like a missing one. The search button is then the
  // only one, and so takes the filled look.
  const isFound = Boolean(data.title)
  return (
    <>
      {isFound ? (
        <FoundGoods data={data} />
      ) : (
        <>
          <p className="my-2 line-clamp-2 break-all text-center text-muted">
            {data.title || data.originContent}
          </p>
          <h2 className="my-5 text-center font-semibold">暂无优惠，试试全网搜索相似商品</h2>
        </>
      )}
      <div className="flex gap-2">
        <DialogButton
          look={isFound ? 'outlined' : 'filled'}
          onClick={() => open('/searchResult', { ...data, showArrowBack: true })}
        >
          全网搜索
        </DialogButton>
        {isFound && (
          <DialogButton look="filled" onClick={openDetail}>
            领取优惠
          </DialogButton>
        )}
      </div>
    </>
  )
}

/**
 * The coupon goes through Number before it is compared and printed: a value of 3.5 reads "3.50元",
 * while a missing one becomes NaN, fails the comparison and shows no subsidy line.
 */
function FoundGoods({ data }: { data: ParsedContent }) {
  return (
    <>
      <h2 className="text-center text-lg font-semibold">已为您找到</h2>
      <div className="my-4 flex gap-2.5">
        <NetworkImageView address={data.img} width={100} height={100} className="rounded-lg" />
        <div className="flex min-w-0 flex-1 flex-col">
          <p className="line-clamp-2 text-sm">{data.title}</p>
          {Number(data.coupon) > 0 && (
            <p className="mt-2 text-xs text-danger">补贴 {Number(data.coupon).toFixed(2)}元</p>
          )}
          <div className="mt-auto flex items-baseline text-muted text-xs">
            <span className="shrink-0">到手约</span>
            <BuildPriceText price={data.endPrice} listPrice={data.startPrice} priceSize={18} asTold />
          </div>
        </div>
      </div>
    </>
  )
}
