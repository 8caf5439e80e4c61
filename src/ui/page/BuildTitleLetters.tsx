import { SlideFadeIn } from '../SlideFadeIn.tsx'

/** A page title that enters letter by letter. Screen readers get it as one text. */
export function BuildTitleLetters({ title }: { title: string }) {
  if (!title) return null
  return (
    <h1 aria-label={title} className="truncate whitespace-pre text-xl font-semibold">
      <span aria-hidden="true">
        {[...title].map((letter, index) => (
          <SlideFadeIn
            key={index}
            axis="horizontal"
            offset={16}
            durationMillis={750}
            delayMillis={50 * index + 50}
            curve="var(--ease-out-cubic)"
            className="inline-block"
          >
            {letter}
          </SlideFadeIn>
        ))}
      </span>
    </h1>
  )
}
