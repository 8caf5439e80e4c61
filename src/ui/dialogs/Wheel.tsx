import { useRef } from 'react'
import type { Swiper as Slider } from 'swiper'
import { FreeMode } from 'swiper/modules'
import { Swiper, SwiperSlide } from 'swiper/react'
import 'swiper/css'
import 'swiper/css/free-mode'

interface WheelProps {
  label: string
  names: string[]
  /** Runs as soon as it is clear where the wheel comes to rest. */
  onChosen: (index: number) => void
}

const namesInSight = 5

/** A column of names that is turned until the wanted one stands in the middle; a tap on a name brings it there. */
export function Wheel({ label, names, onChosen }: WheelProps) {
  const slider = useRef<Slider>(null)
  return (
    <Swiper
      role="group"
      aria-label={label}
      className="h-55 min-w-0 flex-1"
      direction="vertical"
      slidesPerView={namesInSight}
      centeredSlides
      modules={[FreeMode]}
      freeMode={{ enabled: true, sticky: true }}
      onSwiper={(swiper) => {
        slider.current = swiper
      }}
      onSlideChange={({ activeIndex }) => onChosen(activeIndex)}
    >
      {names.map((name, index) => (
        <SwiperSlide key={index}>
          {({ isActive }) => (
            <button
              type="button"
              aria-pressed={isActive}
              className="flex size-full items-center justify-center px-1 text-center text-muted leading-tight aria-pressed:text-base aria-pressed:text-text"
              onClick={() => slider.current?.slideTo(index)}
            >
              <span className="line-clamp-2">{name}</span>
            </button>
          )}
        </SwiperSlide>
      ))}
    </Swiper>
  )
}
