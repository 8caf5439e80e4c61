import type { ReactNode } from 'react'
import { lateView } from '../lateView.tsx'
import { NetworkImageView } from './NetworkImageView.tsx'

/** The first banner stands alone until the code of the slider is there. */
const LoopingSwiper = lateView(
  async () => (await import('./LoopingSwiper.tsx')).LoopingSwiper,
  ({ pages }) => pages[0],
)

interface Banner {
  img: string
  title?: string
}

interface ImageBannerCarouselProps<Item extends Banner> {
  /** A list in place of a banner leaves its page empty. */
  items: (Item | unknown[])[]
  /** Without it the banners are only looked at. */
  onItemTap?: (item: Item) => void
  /** Width divided by height. */
  aspectRatio: number
  autoAdvance: boolean
  /** Seconds between two banners that advance by themselves. */
  seconds?: number
  onPage?: (index: number) => void
  cornerRadius?: number
  imagePadding?: number
  /** Width asked of the server's picture store; 0 asks for the pictures as they are. */
  resizeWidth?: number
}

export function ImageBannerCarousel<Item extends Banner>(props: ImageBannerCarouselProps<Item>) {
  const { onItemTap } = props
  const pages: ReactNode[] = props.items.map((item, index) => {
    if (Array.isArray(item)) return null
    const picture = (
      <NetworkImageView
        key={index}
        address={item.img}
        width="100%"
        height="100%"
        resizeWidth={props.resizeWidth ?? 1000}
        style={{ borderRadius: props.cornerRadius }}
      />
    )
    if (!onItemTap) return picture
    return (
      <button
        key={index}
        type="button"
        aria-label={item.title || `广告 ${index + 1}`}
        className="block size-full"
        style={{ padding: props.imagePadding }}
        onClick={() => onItemTap(item)}
      >
        {picture}
      </button>
    )
  })
  return (
    <div className="w-full shrink-0 overflow-hidden" style={{ aspectRatio: props.aspectRatio }}>
      {pages.length > 1 ? (
        <LoopingSwiper
          pages={pages}
          autoAdvance={props.autoAdvance}
          seconds={props.seconds}
          onPage={props.onPage}
        />
      ) : (
        pages[0]
      )}
    </div>
  )
}
