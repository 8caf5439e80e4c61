/*
 * Draws a brand as a section: a header that opens its Taobao shop on a tap, a discount line where
 * there is one, and a strip of goods that scrolls sideways. The goods are drawn by BrandGoodsTile,
 * whose width is a share of that strip.
 */
import { openTaobaoShopByName } from '#/actions/platforms/openTaobaoShopByName.ts'
import type { Brand } from '#/services/platforms/ChannelListApi.ts'
import { salesText } from '#/ui/goods/goodsTexts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BrandGoodsTile } from './BrandGoodsTile.tsx'

/** A brand on sale, with some of its goods. */
export function BrandRow({ brand }: { brand: Brand }) {
  const { brandId = '', brandName, brandLogo, sales, maxDiscount, goodsList } = brand
  // The function given to salesText puts the count into words. The list's length is compared with
  // 0, since a bare length of 0 would be printed by React.
  return (
    <section className="rounded-xl bg-surface p-3">
      <button
        type="button"
        className="flex w-full items-center text-left active:opacity-60"
        onClick={() => openTaobaoShopByName(brandId)}
      >
        <NetworkImageView address={brandLogo} width={40} height={40} className="rounded-lg" />
        <span className="mx-2 min-w-0 flex-1 truncate font-medium text-base">{brandName}</span>
        <span className="text-muted text-xs">{salesText(sales, (count) => `已售${count}件`)}</span>
        <Icon name="chevronRight" size={18} colour="var(--muted)" />
      </button>
      {maxDiscount && <p className="mt-2 truncate text-main text-xs">品牌折扣低至{maxDiscount}折</p>}
      {goodsList.length > 0 && (
        <div className="-mx-1 mt-3 flex scroll-x">
          {goodsList.map((item, index) => (
            <BrandGoodsTile key={index} item={item} />
          ))}
        </div>
      )}
    </section>
  )
}
