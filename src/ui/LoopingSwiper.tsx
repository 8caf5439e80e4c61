import type { ReactNode } from 'react'
import { Autoplay } from 'swiper/modules'
import { Swiper, SwiperSlide } from 'swiper/react'
import 'swiper/css'

/** Pages to swipe through without end. Load it lazily: it brings the code of the slider with it. */
export default function LoopingSwiper({ pages, autoAdvance }: { pages: ReactNode[]; autoAdvance: boolean }) {
  return (
    <Swiper
      className="size-full"
      modules={[Autoplay]}
      loop
      speed={500}
      autoplay={autoAdvance && { delay: 10_000, disableOnInteraction: false }}
    >
      {pages.map((page, index) => (
        <SwiperSlide key={index}>{page}</SwiperSlide>
      ))}
    </Swiper>
  )
}
