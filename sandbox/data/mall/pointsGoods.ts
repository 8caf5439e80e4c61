import { findSpus, spuOf } from './spus.ts'

/** Every eleventh article can be had for points alone. */
export const pointsGoods = findSpus({})
  .filter(({ id }) => id % 11 === 4)
  .slice(0, 34)
  .flatMap(({ id }) => {
    const spu = spuOf(id)
    if (!spu) return []
    const price = Math.ceil(spu.price / 100) * 10
    return [{ ...spu, points: price }]
  })
