/*
 * Shows the template's slides, with an optional page mark over them. The carousel reports its page
 * through `onPage`, and `current` feeds that to whichever mark `indicator` asks for.
 */
import { useState } from 'react'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ImageBannerCarousel } from '#/ui/picture/ImageBannerCarousel.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { PageMarks } from '#/ui/tabs/PageMarks.tsx'

export interface CarouselProperty {
  items?: (LinkItem & { imgUrl?: string })[]
  /** Height of a slide on a screen 375 wide. */
  height?: number
  /**
   * Slides advance by themselves unless this is false.
   */
  autoplay?: boolean
  /** Seconds between two slides. */
  interval?: number
  /**
   * "number" shows a count such as 2/5, "dot" a row of marks; any other value shows neither.
   */
  indicator?: string
  style?: ComponentStyle & { borderRadius?: number }
}

const designWidth = 375

/** Slides that stand in the template itself. */
export function DiyCarousel({ property }: { property: CarouselProperty }) {
  const { items = [], height, autoplay = true, interval, indicator, style = {} } = property
  const [current, setCurrent] = useState(0)
  // Has to come after `useState`, as hooks must run in the same order at each render.
  if (items.length === 0) return null
  const { marginLeft, marginRight, paddingLeft, paddingRight, borderRadius } = style
  const beside = [marginLeft, marginRight, paddingLeft, paddingRight]
  // The height is meant for the design width, so the ratio needs the width that margins and
  // paddings leave. With margins of 12 on both sides and paddings of 0 that is 375 - 24 = 351, and
  // a height of 150 gives 351 / 150 = 2.34. The slides thus keep their shape on wider screens.
  const width = beside.reduce<number>((left, side) => left - toDoubleOr(side), designWidth)
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <div className="relative">
        <ImageBannerCarousel
          items={items.map((item) => ({ ...item, img: absoluteImageUrl(item.imgUrl ?? '') }))}
          aspectRatio={width / toDoubleOr(height, 150)}
          autoAdvance={autoplay}
          seconds={toDoubleOr(interval, 5)}
          cornerRadius={toDoubleOr(borderRadius)}
          onPage={setCurrent}
          onItemTap={openDiyLinkWithLogin}
        />
        {indicator === 'number' && (
          <span className="absolute right-2 bottom-2 z-1 rounded-full bg-black/26 px-2 py-0.5 text-white text-xs">
            {current + 1}/{items.length}
          </span>
        )}
        {indicator === 'dot' && (
          <PageMarks
            count={items.length}
            selected={current}
            opacity={0.3}
            className="absolute inset-x-0 bottom-2 z-1"
          />
        )}
      </div>
    </BuildDiyStyledContainer>
  )
}
