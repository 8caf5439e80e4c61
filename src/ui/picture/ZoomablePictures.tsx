/*
 * A slider of pictures that tells one tap from two. One tap has to wait, because it closes the
 * viewer and a second may follow that means zoom. Page changes go straight to the parent.
 */
import { useRef } from 'react'
import type { Swiper as Slider } from 'swiper'
import { Zoom } from 'swiper/modules'
import { Swiper, SwiperSlide } from 'swiper/react'
import 'swiper/css'
import 'swiper/css/zoom'
import { NetworkImageView } from './NetworkImageView.tsx'

interface ZoomablePicturesProps {
  urls: string[]
  initialIndex: number
  maxZoom: number
  onIndexChange: (index: number) => void
  onTap: () => void
}

/** Pictures to swipe through and to enlarge with two fingers or two taps. */
export function ZoomablePictures(props: ZoomablePicturesProps) {
  // The id of the timer that a first tap has started; 0 before that and after a second tap. A ref,
  // since no render depends on it.
  const firstTap = useRef(0)
  // The slider's own zoom on two taps is off (`toggle: false`); with both at work, one would undo
  // the other.
  function tap(slider: Slider, event: Event) {
    const isSecond = firstTap.current !== 0
    clearTimeout(firstTap.current)
    // One tap at 0 ms calls `onTap` at 300 ms. With another at 200 ms the timer is cleared first,
    // so the picture zooms and the viewer stays.
    firstTap.current = isSecond ? 0 : window.setTimeout(props.onTap, 300)
    if (isSecond) slider.zoom.toggle(event as TouchEvent)
  }
  return (
    <Swiper
      className="size-full"
      modules={[Zoom]}
      zoom={{ maxRatio: props.maxZoom, toggle: false }}
      initialSlide={props.initialIndex}
      spaceBetween={16}
      onSlideChange={({ activeIndex }) => props.onIndexChange(activeIndex)}
      onTap={tap}
    >
      {props.urls.map((url, index) => (
        <SwiperSlide key={index} zoom>
          <NetworkImageView
            address={url}
            fit="contain"
            className="max-h-full !bg-transparent"
            alt={`第${index + 1}张图片`}
          />
        </SwiperSlide>
      ))}
    </Swiper>
  )
}
