/*
 * Turns the hot words into lines for a `Ticker`, or draws one still line with the placeholder if
 * there are none. The step comes from the caller, so that `SearchInputBar` can search the very
 * word in sight.
 */
import { isNotBlank } from '#/lib/texts.ts'
import type { HotWord } from '#/services/platforms/SearchApi.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { Ticker } from '#/ui/ticker/Ticker.tsx'
import type { SearchLook } from './searchLook.ts'

interface SearchHintProps {
  look: SearchLook
  hotWords: HotWord[]
  /** From `useTicker`: which of the hot words is in sight. */
  step: number
}

/** What stands in an empty search field: hot words in turn, or the placeholder. */
export function SearchHint({ look, hotWords, step }: SearchHintProps) {
  const { placeholder = '搜索商品或粘贴宝贝标题', hintColour, textColour } = look
  if (hotWords.length === 0) return <HintLine colour={hintColour}>{placeholder}</HintLine>
  // An empty `hintColour` gives way to `textColour`, and a word without `words` shows its `theme`.
  const lines = hotWords.map((word, index) => (
    <HintLine key={index} picture={word.pic} colour={hintColour || textColour}>
      {word.words || word.theme}
    </HintLine>
  ))
  return <Ticker step={step} lines={lines} />
}

interface HintLineProps {
  picture?: string
  colour?: string
  children?: string
}

/**
 * Without a `colour` the muted class applies. A blank `picture` draws no image, since its address
 * would be the suffix alone.
 */
function HintLine({ picture, colour, children }: HintLineProps) {
  return (
    <span className="flex h-full items-center gap-0.5 px-2 text-muted" style={{ color: colour }}>
      {isNotBlank(picture) && (
        <NetworkImageView address={`${picture}_100x100`} width={18} height={18} className="rounded-lg" />
      )}
      <span className="truncate">{children}</span>
    </span>
  )
}
