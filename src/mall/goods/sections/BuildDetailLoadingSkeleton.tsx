/*
 * Draws grey pulsing bars in the same cards that the loaded page uses, announced to screen readers
 * as loading. Each inner list of sizes becomes one card, and each size one bar.
 */
import { SectionCard } from './SectionCard.tsx'

/**
 * Tailwind finds class names by scanning the source, so sizes must stand here as whole words and
 * not be put together.
 */
const priceBlock = ['w-30 h-7']
const nameBlocks = ['w-full h-4', 'w-50 h-4']
const otherCards = [
  ['w-20 h-5', 'w-40 h-5'],
  ['w-20 h-4', 'w-full h-3.5', 'w-60 h-3.5'],
]

/** Where the parts of the page will stand. The name may be known from a list. */
export function BuildDetailLoadingSkeleton({ name }: { name?: string }) {
  return (
    <div role="status" aria-label="加载中">
      <SectionCard className="space-y-3 p-3.5">
        <Blocks sizes={priceBlock} />
        {name ? (
          <p className="line-clamp-2 font-semibold text-base wrap-anywhere">{name}</p>
        ) : (
          <Blocks sizes={nameBlocks} />
        )}
      </SectionCard>
      {otherCards.map((sizes, index) => (
        <SectionCard key={index}>
          <Blocks sizes={sizes} />
        </SectionCard>
      ))}
    </div>
  )
}

/**
 * The size is also the key, so no list may hold the same size twice.
 */
function Blocks({ sizes }: { sizes: string[] }) {
  return (
    <div className="animate-pulse space-y-2.5">
      {sizes.map((size) => (
        <div key={size} className={`max-w-full rounded-sm bg-fill ${size}`} />
      ))}
    </div>
  )
}
