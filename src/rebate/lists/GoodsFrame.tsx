import type { ReactNode } from 'react'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { boxStyle } from '#/ui/style/boxStyle.ts'
import { makeShadowSpec } from '#/ui/style/styleMap.ts'
import { TapArea } from '#/ui/TapArea.tsx'

interface GoodsFrameProps {
  item: RebateGoodsItem
  /** The server's layout that the details open in; 0 for the usual one. */
  detailId?: number
  /** Width to height; a card that needs more height has it. */
  ratio?: number
  radii?: number | number[]
  /** In place of opening the details. */
  onTap?: () => void
  children: ReactNode
}

const shadow = makeShadowSpec('var(--shadow)')

/** The raised box around a goods card. A tap opens the details. */
export function GoodsFrame({ item, detailId = 0, ratio, radii, onTap, children }: GoodsFrameProps) {
  return (
    <div
      className="grid bg-surface"
      style={{ ...boxStyle([], { sd: shadow, crr: radii ?? 8 }), aspectRatio: ratio }}
    >
      {onTap ? (
        <TapArea onTap={onTap} className="min-w-0">
          {children}
        </TapArea>
      ) : (
        <ContainerTransformLink to={() => goodsDetailPageFor(detailId, item)} className="min-w-0">
          {children}
        </ContainerTransformLink>
      )}
    </div>
  )
}
