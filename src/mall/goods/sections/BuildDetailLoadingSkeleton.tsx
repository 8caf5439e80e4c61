import { SectionCard } from './SectionCard.tsx'

const cards = [
  ['w-30 h-6', 'w-full h-4', 'w-50 h-4'],
  ['w-20 h-5', 'w-40 h-5'],
  ['w-20 h-4', 'w-full h-3.5', 'w-60 h-3.5'],
]

/** Where the parts of the page will stand. The name may be known from a list. */
export function BuildDetailLoadingSkeleton({ name }: { name?: string }) {
  return (
    <div role="status" aria-label="加载中">
      {name && (
        <SectionCard>
          <p className="line-clamp-2 font-semibold text-base wrap-anywhere">{name}</p>
        </SectionCard>
      )}
      {cards.map((blocks, index) => (
        <SectionCard key={index}>
          <div className="animate-pulse space-y-2.5">
            {blocks.map((size) => (
              <div key={size} className={`max-w-full rounded-sm bg-fill ${size}`} />
            ))}
          </div>
        </SectionCard>
      ))}
    </div>
  )
}
