/*
 * Draws recorded prices as a line over a shaded area, with price labels at the left and days
 * below. nicePriceScale turns the lowest and highest price into a rounded range, which both the
 * labels and PriceLine use, so that they agree on heights. placeOf does the same for the
 * horizontal: the days and the points of the line get their places from it.
 */
import { area, curveMonotoneX, line } from 'd3-shape'
import { useId } from 'react'
import type { PricePoint } from '#/services/platforms/PriceAlertApi.ts'
import { nicePriceScale } from './nicePriceScale.ts'
import { dayLabels, priceLabels } from './priceLabels.ts'
import { priceSourceName } from './priceSourceName.ts'

interface PriceHistoryChartProps {
  /** The oldest first. */
  points: PricePoint[]
  platform: string
}

/** The recorded prices of goods as a line. */
export function PriceHistoryChart({ points, platform }: PriceHistoryChartProps) {
  const [first] = points
  // Besides guarding the empty case, the first point gives the date in the caption, which is why
  // the order of the points matters.
  if (!first) return <p className="grid h-50 place-items-center text-[13px] text-muted">暂无价格数据</p>
  const prices = points.map(({ endPrice }) => endPrice)
  const range = nicePriceScale(Math.min(...prices), Math.max(...prices))
  // Percent from the left, which is also the unit of the drawing's square. Of five points the
  // second stands at 25; a single point stands in the middle, which also avoids dividing by zero.
  const placeOf = (index: number) => (points.length > 1 ? (100 * index) / (points.length - 1) : 50)
  return (
    <figure className="pt-3 text-[10px] text-muted">
      <div className="flex h-45 gap-1 pt-2 pb-5">
        <div className="flex min-w-9 flex-col justify-between text-center leading-0">
          {priceLabels(range).map((label, index) => (
            <span key={index}>{label}</span>
          ))}
        </div>
        <div className="relative mx-1 flex-1">
          <PriceLine prices={prices} range={range} placeOf={placeOf} />
          {dayLabels(points).map(([index, label]) => (
            <span
              key={index}
              className="absolute top-full -translate-x-1/2 pt-1"
              style={{ left: `${placeOf(index)}%` }}
            >
              {label}
            </span>
          ))}
        </div>
      </div>
      <figcaption className="text-balance pt-3 text-center text-[11px]">
        * 数据来源{priceSourceName(platform)}，<span className="whitespace-nowrap">{first.recordDate}</span>
        开始收录，共计{points.length}天 *
      </figcaption>
    </figure>
  )
}

interface PriceLineProps {
  prices: number[]
  range: [from: number, to: number]
  /** How far to the right a price stands, in percent. */
  placeOf: (index: number) => number
}

/** More of them would hide the line. */
const mostDots = 31

/** Drawn on a square of 100 that is stretched to its place; lines and dots keep their strength. */
function PriceLine({ prices, range: [from, to], placeOf }: PriceLineProps) {
  // References to a gradient go by id within the whole document, so each chart needs one of its
  // own.
  const shade = useId()
  // SVG counts downwards, so the highest price of the range is at 0. In a range from 18000 to
  // 28000 a price of 19900 lies at 81. The range from nicePriceScale is never empty, so the
  // divisor is not zero.
  const places = prices.map((price, index): [number, number] => [
    placeOf(index),
    (100 * (to - price)) / (to - from),
  ])
  // A stroke of no length with round caps shows as a dot. Circles would become ellipses when the
  // square is stretched.
  const dots = places.map(([x, y]) => `M${x} ${y}h0`).join('')
  // Dots shrink as they get closer: up to 20 prices have dots of 8, and 30 prices have dots of
  // about 5.3. The second path, half as wide and in the surface colour, turns them into rings.
  const dotSize = Math.min(8, 160 / prices.length)
  // The six grid lines, 20 apart, match the six labels of priceLabels.
  return (
    <svg
      role="img"
      aria-label="价格走势图"
      viewBox="0 0 100 100"
      preserveAspectRatio="none"
      className="absolute size-full overflow-visible text-[#ff3b30] *:[vector-effect:non-scaling-stroke]"
      fill="none"
      stroke="currentColor"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <linearGradient id={shade} x2="0" y2="1">
        <stop stopColor="currentColor" stopOpacity={0.16} />
        <stop offset="1" stopColor="currentColor" stopOpacity={0.02} />
      </linearGradient>
      <path d="M0 0h100M0 20h100M0 40h100M0 60h100M0 80h100M0 100h100" stroke="var(--line)" />
      <path d={area().y0(100).curve(curveMonotoneX)(places) ?? ''} fill={`url(#${shade})`} stroke="none" />
      <path d={line().curve(curveMonotoneX)(places) ?? ''} strokeWidth={2.5} />
      {prices.length <= mostDots && (
        <>
          <path d={dots} strokeWidth={dotSize} />
          <path d={dots} stroke="var(--surface)" strokeWidth={dotSize / 2} />
        </>
      )}
    </svg>
  )
}
