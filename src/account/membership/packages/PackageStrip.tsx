/*
 * Shows the packages of a group as cards to swipe through, with a row of dots below. The parent
 * owns the index: a swipe reports the new place through `onChoose`, and it comes back as `index`
 * to mark the dot. A tap on a dot only moves the slider, whose change is then reported like a
 * swipe. For the slider itself, `index` is just the place to start from.
 */
import { useState } from 'react'
import type { Swiper as Slider } from 'swiper'
import { EffectCreative } from 'swiper/modules'
import { Swiper, SwiperSlide } from 'swiper/react'
import 'swiper/css'
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { ShopMemberGroup, ShopMemberPackage } from '#/store/memberships.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'

interface PackageStripProps {
  group: ShopMemberGroup
  /**
   * Counts from 0 within `group.list`; the labels of the dots add 1.
   */
  index: number
  onChoose: (index: number) => void
  /** The membership that the user has already. */
  held: { grade: number; expiry: string } | undefined
}

/** The cards come and go like spokes of a wheel. */
const wheel = {
  prev: { translate: ['-158%', 0, 0], rotate: [0, 0, 90] },
  next: { translate: ['158%', 0, 0], rotate: [0, 0, -90] },
}

/**
 * Only cards of the held grade get the expiry: with grade 3 held, a card of grade 5 gets an empty
 * string. Without `held`, the comparison is between `undefined` and a number, so no card gets one.
 */
export function PackageStrip({ group, index, onChoose, held }: PackageStripProps) {
  // Set by `onSwiper` once the slider exists; until then a tap on a dot does nothing.
  const [slider, setSlider] = useState<Slider>()
  return (
    <div className="overflow-hidden pt-3">
      <Swiper
        modules={[EffectCreative]}
        effect="creative"
        creativeEffect={wheel}
        initialSlide={index}
        onSwiper={setSlider}
        onActiveIndexChange={({ activeIndex }) => onChoose(activeIndex)}
      >
        {group.list.map((one) => (
          <SwiperSlide key={one.rechargeId}>
            <PackageCard
              name={group.name}
              price={one.money}
              expiry={held?.grade === one.grade ? held.expiry : ''}
            />
          </SwiperSlide>
        ))}
      </Swiper>
      <div className="flex justify-center">
        {group.list.map((one, place) => (
          <button
            key={one.rechargeId}
            type="button"
            aria-label={`第${place + 1}个套餐`}
            aria-current={place === index}
            className="group p-2.5"
            onClick={() => slider?.slideTo(place)}
          >
            <span className="block h-1.5 w-1.5 rounded-full bg-faint transition-all group-aria-current:w-4 group-aria-current:bg-main" />
          </button>
        ))}
      </div>
    </div>
  )
}

interface PackageCardProps {
  name: string
  price: ShopMemberPackage['money']
  /**
   * Empty where no date is to be shown. Otherwise the part before the first blank appears:
   * '2026-09-01 10:00:00' gives '2026-09-01'.
   */
  expiry: string
}

/**
 * A price of 0 is left out. The comparison yields `false`, which React draws as nothing, whereas a
 * bare `price &&` would put a 0 on the card.
 */
function PackageCard({ name, price, expiry }: PackageCardProps) {
  return (
    <div
      className="mx-auto flex h-[200px] w-[290px] max-w-[90%] flex-col bg-center bg-contain bg-no-repeat p-6 text-[#f6dca0]"
      style={{ backgroundImage: `url(${assetUrl('assets/images/lv/card.png')})` }}
    >
      <h2 className="line-clamp-2 pr-14 font-semibold text-lg">{name}</h2>
      {price > 0 && (
        <p className="mt-auto font-semibold text-2xl tabular-nums">￥{formatCentsAsYuan(price)}</p>
      )}
      {expiry && (
        <div className="mt-1 text-xs">
          <WrapShimmer baseColor="#f6dca0" highlightColor="white">
            {expiry.split(' ')[0]}到期
          </WrapShimmer>
        </div>
      )}
    </div>
  )
}
