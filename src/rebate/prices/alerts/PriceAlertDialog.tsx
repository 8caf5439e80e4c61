/*
 * Asks for a price in a dialog and creates an alert with it. The typed price goes from
 * PriceAlertForm to create, then through askServer to createForSure, and the boolean that comes
 * back decides whether the dialog closes.
 */
import { type Fen, yuanToFen } from '#/lib/money.ts'
import { isRefusal } from '#/net/RequestFailure.ts'
import { type GoodsToWatch, priceAlertApi } from '#/services/platforms/PriceAlertApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { PriceAlertForm } from './PriceAlertForm.tsx'

export interface PricedGoods extends GoodsToWatch {
  /** What they cost now, in yuan. */
  endPrice: string | undefined
}

/** Lets the user set an alert for goods, and returns whether they have. */
export async function showPriceMonitorDialog(goods: PricedGoods): Promise<boolean> {
  // Cancelling closes the dialog without a value, so only a strict true counts as an alert that
  // was set.
  return (await showAppDialog(<PriceAlertDialog goods={goods} />, { width: 340 })) === true
}

function PriceAlertDialog({ goods }: { goods: PricedGoods }) {
  const { title, img, endPrice } = goods
  // Without a readable price the form begins with 0, which it refuses to submit until the user
  // enters a positive amount.
  const currentPrice = yuanToFen(endPrice) ?? 0

  async function create(price: Fen) {
    const isCreated = await askServer(() => createForSure(goods, price), { refusal: '监控失败' })
    if (isCreated) showToast('监控成功')
    // True lets the form close. With false it stays open and keeps what was typed.
    return isCreated === true
  }

  // Proposes a tenth less than the current price, in whole fen: 1999 becomes 1799.1 and is rounded
  // to 1799.
  return (
    <PriceAlertForm
      title="降价提醒"
      hint="输入提醒价格"
      emptyText="请输入提醒价格"
      price={Math.round(currentPrice * 0.9)}
      onConfirm={create}
    >
      <div className="mt-4 flex items-center gap-3">
        {img && <NetworkImageView address={img} width={48} height={48} className="shrink-0 rounded-lg" />}
        <div className="min-w-0">
          <BuildTitleText text={title} maxLines={2} />
          <BuildPriceText price={endPrice} currencySign="当前价 ¥" short />
        </div>
      </div>
    </PriceAlertForm>
  )
}

/** Without a reply the alert may have been set all the same, so the server is asked. */
async function createForSure(goods: PricedGoods, price: Fen) {
  try {
    await priceAlertApi.createPriceAlert(goods, price)
  } catch (error) {
    const { goodsId, platform } = goods
    // A refusal is a definite answer and is passed on at once. After other failures an existing
    // alert counts as success, and if there is none the first error is thrown. Should the check
    // itself fail, its own error goes out instead.
    if (isRefusal(error) || !(await priceAlertApi.fetchPriceAlertCheck(goodsId, platform))) throw error
  }
}
