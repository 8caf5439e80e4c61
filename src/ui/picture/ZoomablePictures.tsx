import { useRef } from 'react'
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

/** A second tap within this time enlarges the picture instead. */
const doubleTapTime = 300

/** Pictures to swipe through and to enlarge with two fingers or two taps. */
export default function ZoomablePictures(props: ZoomablePicturesProps) {
  const tap = useRef<ReturnType<typeof setTimeout>>(undefined)
  return (
    <Swiper
      className="size-full"
      modules={[Zoom]}
      zoom={{ maxRatio: props.maxZoom }}
      initialSlide={props.initialIndex}
      spaceBetween={16}
      onSlideChange={({ activeIndex }) => props.onIndexChange(activeIndex)}
      onTap={() => {
        clearTimeout(tap.current)
        tap.current = setTimeout(props.onTap, doubleTapTime)
      }}
      onDoubleTap={() => clearTimeout(tap.current)}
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
