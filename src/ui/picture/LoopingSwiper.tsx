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
}

/** Pages to swipe through without end. Load it lazily: it brings the code of the slider with it. */
export default function LoopingSwiper({ pages, autoAdvance, seconds = 10, onPage }: LoopingSwiperProps) {
  return (
    <Swiper
      className="size-full"
      modules={[Autoplay]}
      loop
      speed={500}
      autoplay={autoAdvance && { delay: seconds * 1000, disableOnInteraction: false }}
      onRealIndexChange={(swiper) => onPage?.(swiper.realIndex)}
    >
      {pages.map((page, index) => (
        <SwiperSlide key={index}>{page}</SwiperSlide>
      ))}
    </Swiper>
  )
}
