/*
 * Lays out one card for goods whose price is watched: picture on the left, platform tag, title and
 * shop name on the right, and two slots that the caller fills. It keeps no state and loads nothing
 * itself, so what the prices mean is decided by the caller.
 */
import type { ReactNode } from 'react'
import { platformDisplayName } from '#/bridge/outsideApps.ts'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { TapArea } from '#/ui/TapArea.tsx'
import { PlatformTag } from './PlatformTag.tsx'

interface GoodsRecordCardProps {
  image: string
  /**
   * A key such as "jd". It picks both the tag's colours and, through platformDisplayName, the word
   * on it.
   */
  platform: string
  title: string
  shopName: string
  /** Marks the card: the price has fallen. */
  highlighted: boolean
  /**
   * Runs for a tap on the card, which is one tap area.
   */
  onTap: () => void
  /** The prices, beside the picture. */
  children: ReactNode
  /**
   * Below the picture, over the full width of the card.
   */
  bottomRow: ReactNode
}

/** Goods whose price is watched. */
export function GoodsRecordCard(props: GoodsRecordCardProps) {
  const { image, platform, title, shopName, highlighted, onTap, children, bottomRow } = props
  return (
    <TapArea
      onTap={onTap}
      className={`overflow-hidden rounded-2xl bg-surface p-3 active:brightness-97 ${highlighted ? 'border-[#4caf50] border-l-3' : ''}`}
    >
      <div className="flex gap-3">
        <NetworkImageView address={image} width={100} height={100} className="shrink-0 rounded-lg" />
        <div className="min-w-0 flex-1">
          <p className="mb-1 line-clamp-2 wrap-anywhere font-medium leading-[1.3]">
            <PlatformTag platform={platform}>{platformDisplayName(platform)}</PlatformTag> {title}
          </p>
          <BuildShopNameText text={shopName} />
          <div className="pt-2">{children}</div>
        </div>
      </div>
      <div className="mt-2.5">{bottomRow}</div>
    </TapArea>
  )
}
