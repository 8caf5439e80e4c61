import { useState } from 'react'
import { ImageBannerCarousel } from './ImageBannerCarousel.tsx'
import { openImagePreviewRoute } from './openImagePreviewRoute.tsx'
import { PhotoViewerPage } from './PhotoViewerPage.tsx'
import { resolveImageUrl } from './resolveImageUrl.ts'

interface GoodsImageSwiperProps {
  urls: string[]
  /** A picture that the browser has already. It stands in until the others have come. */
  firstSeen?: string
  /** False: only the user's finger turns them. */
  autoAdvance?: boolean
}

/** The pictures at the top of goods, as wide as the page. A tap shows them in full. */
export function GoodsImageSwiper({ urls, firstSeen = urls[0], autoAdvance = true }: GoodsImageSwiperProps) {
  const [shown, show] = useState(0)
  const items = urls.map((img, index) => ({ img, title: `第${index + 1}张图片`, index }))
  const open = (index: number) => openImagePreviewRoute(<PhotoViewerPage urls={urls} initialIndex={index} />)
  return (
    <div
      className="relative bg-center bg-cover"
      style={{ backgroundImage: firstSeen && `url(${JSON.stringify(resolveImageUrl(firstSeen))})` }}
    >
      <ImageBannerCarousel
        items={items}
        aspectRatio={1}
        autoAdvance={autoAdvance}
        resizeWidth={0}
        onPage={show}
        onItemTap={({ index }) => open(index)}
      />
      {urls.length > 1 && (
        <span className="absolute right-4 bottom-4 z-10 rounded-full bg-black/26 px-3 py-1 text-white tabular-nums">
          {shown + 1}/{urls.length}
        </span>
      )}
    </div>
  )
}
