import type { ReactNode } from 'react'
import { Autoplay } from 'swiper/modules'
import { Swiper, SwiperSlide } from 'swiper/react'
import 'swiper/css'

interface LoopingSwiperProps {
  pages: ReactNode[]
  autoAdvance: boolean
  /** Between two pages that advance by themselves. */
  seconds?: number
  onPage?: (index: number) => void
  initialPage?: number
  /** The pages to both sides show beyond its edges. It takes five pages to have them there at all times. */
  showsNeighbours?: boolean
}

/** Pages to swipe through without end. Load it lazily: it brings the code of the slider with it. */
export default function LoopingSwiper({ pages, autoAdvance, seconds = 10, ...props }: LoopingSwiperProps) {
  return (
    <Swiper
      className={`size-full ${props.showsNeighbours ? '!overflow-visible' : ''}`}
      modules={[Autoplay]}
      loop
      loopAdditionalSlides={props.showsNeighbours ? 1 : 0}
      initialSlide={props.initialPage}
      speed={500}
      autoplay={autoAdvance && { delay: seconds * 1000, disableOnInteraction: false }}
      onRealIndexChange={(swiper) => props.onPage?.(swiper.realIndex)}
    >
      {pages.map((page, index) => (
        <SwiperSlide key={index}>{page}</SwiperSlide>
      ))}
    </Swiper>
  )
}
