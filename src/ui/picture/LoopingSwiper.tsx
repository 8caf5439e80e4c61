import { type ReactNode, useEffect, useState } from 'react'
import type { Swiper as Slider } from 'swiper'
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
export function LoopingSwiper({ pages, autoAdvance, seconds = 10, ...props }: LoopingSwiperProps) {
  const [slider, setSlider] = useState<Slider>()
  useEffect(
    () => (autoAdvance && slider ? advance(slider, seconds) : undefined),
    [slider, autoAdvance, seconds],
  )
  return (
    <Swiper
      className={`size-full ${props.showsNeighbours ? '!overflow-visible' : ''}`}
      loop
      // Else it would wait for the end of the last turn, which never comes where animations are switched off.
      loopPreventsSliding={false}
      loopAdditionalSlides={props.showsNeighbours ? 1 : 0}
      initialSlide={props.initialPage}
      speed={500}
      onSwiper={setSlider}
      onRealIndexChange={(swiper) => props.onPage?.(swiper.realIndex)}
    >
      {pages.map((page, index) => (
        <SwiperSlide key={index}>{page}</SwiperSlide>
      ))}
    </Swiper>
  )
}

/** Turns the pages in sight unless a finger holds them. The slider's own way would work at every frame. */
function advance(slider: Slider, seconds: number): () => void {
  let timer: ReturnType<typeof setInterval> | undefined
  const hold = () => clearInterval(timer)
  const goOn = () => {
    hold()
    timer = setInterval(() => slider.el.checkVisibility() && slider.slideNext(), seconds * 1000)
  }
  goOn()
  slider.on('touchStart', hold)
  slider.on('touchEnd', goOn)
  return () => {
    hold()
    slider.off('touchStart', hold)
    slider.off('touchEnd', goOn)
  }
}
