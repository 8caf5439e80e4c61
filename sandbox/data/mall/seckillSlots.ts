import { banner } from '../../pictures/addresses.ts'

const hour = (value: number) => `${String(value % 24).padStart(2, '0')}:00:00`

/** Flash sales change every two hours. The last ones of the day end at 00:00. */
export const seckillSlots = Array.from({ length: 12 }, (_, index) => ({
  id: index + 1,
  startTime: hour(index * 2),
  endTime: hour(index * 2 + 2),
  sliderPicUrls: [
    banner('750x280', '整点开抢', '好货半价 手慢无', 'phone,bag', index),
    banner('750x280', '今日必抢', '每两小时换一批', 'nuts,mug', index + 3),
  ].slice(0, index % 3),
}))

/** Each slot has goods of its own, and none whose sale is over. */
export function isSoldIn(slotId: number, spuId: number) {
  return spuId % 9 !== 0 && Math.floor(spuId / 10) % 3 === slotId % 3
}
