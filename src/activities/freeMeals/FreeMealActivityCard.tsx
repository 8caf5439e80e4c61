/*
 * Draws a shop with its picture, distance, number of activities and a row for each.
 * FreeMealActivityCard fills the frame with plain rows, while FreeMealCardFrame takes rows from
 * its caller, which may hold controls of their own. Both pass on the same optional tap handler.
 */
import type { ReactNode } from 'react'
import type { FreeMealShop } from '#/services/activities/BaodanService.ts'
import { BuildFreeMealActivityRow } from './BuildFreeMealActivityRow.tsx'
import { MealPicture } from './MealPicture.tsx'

interface FreeMealCardProps {
  shop: FreeMealShop
  /** Without it the card can't be tapped. */
  onTap?: () => void
}

/** A shop with all its free meals, to choose as a whole. */
export function FreeMealActivityCard({ shop, onTap }: FreeMealCardProps) {
  // The mapped array has to be the frame's only child, as it then arrives unchanged and its length
  // is the number of rows. With a second child beside it the length would be 2 even for a shop
  // without activities, and the empty list would show its line.
  return (
    <FreeMealCardFrame shop={shop} onTap={onTap}>
      {shop.planActivityInfoList.map((activity, index) => (
        <BuildFreeMealActivityRow key={index} activity={activity} index={index} />
      ))}
    </FreeMealCardFrame>
  )
}

interface FrameProps extends FreeMealCardProps {
  /** Rows of activities. What can be tapped by itself has to be `relative`. */
  children: ReactNode[]
}

/**
 * The tap button is a sibling laid over the card rather than a wrapper, since a button may not
 * contain other buttons.
 */
export function FreeMealCardFrame({ shop, onTap, children }: FrameProps) {
  const { name, picture, deliveryDistance, planActivityInfoList } = shop
  return (
    <article aria-label={name} className="relative mb-3 overflow-hidden rounded-2xl bg-surface p-3">
      {onTap && (
        <button type="button" aria-label={name} className="absolute inset-0 active:bg-fill" onClick={onTap} />
      )}
      <div className="flex gap-3">
        <MealPicture address={picture} />
        <div className="min-w-0 flex-1">
          <h2 className="wrap-anywhere line-clamp-2 font-semibold text-base">{name}</h2>
          <p className="mt-1 flex items-center gap-1.5 text-muted text-xs">
            <span className="shrink-0 rounded bg-[#ff9800]/12 px-1 text-[color-mix(in_srgb,#ff9800_50%,var(--text))] text-[11px] leading-4.5">
              美团
            </span>
            <span className="truncate">{deliveryDistance}</span>
          </p>
          <p className="mt-1 text-muted text-xs">共 {planActivityInfoList.length} 个活动</p>
        </div>
      </div>
      {children.length > 0 && <ul className="mt-3 space-y-3 border-line border-t pt-3">{children}</ul>}
    </article>
  )
}
