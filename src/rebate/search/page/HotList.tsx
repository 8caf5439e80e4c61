/*
 * Draws the words as buttons that hand their word to `onSearch`. The position in `words` is the
 * rank: it gives the number, the badge and the bold type, so the list must arrive in order.
 */
import type { HotWord } from '#/services/platforms/SearchApi.ts'

interface HotListProps {
  words: HotWord[]
  onSearch: (word: string) => void
}

/** What is searched for most, in its order. The first three stand out. */
export function HotList({ words, onSearch }: HotListProps) {
  // Index 0 shows 1 with the strongest badge. From index 3 on `badges` has no entry, so the number
  // is muted and the word isn't bold.
  return (
    <section className="rounded-2xl bg-linear-to-b from-main/12 to-main/3 px-3 py-3">
      <h2 className="font-semibold text-base text-main">🔥 热门榜</h2>
      <ol className="mt-1">
        {words.map(({ words: word = '', hotValue }, index) => (
          <li key={index}>
            <button
              type="button"
              className="flex w-full items-center gap-2.5 py-2 text-left active:opacity-60"
              onClick={() => onSearch(word)}
            >
              <span
                className={`grid size-5.5 shrink-0 place-items-center rounded-md text-xs ${badges[index] ?? 'text-muted'}`}
              >
                {index + 1}
              </span>
              <span className="min-w-0">
                <span className={`block truncate text-[15px] ${badges[index] ? 'font-semibold' : ''}`}>
                  {word}
                </span>
                {hotValue && <span className="block text-[11px] text-muted">{hotValue}人在搜索</span>}
              </span>
            </button>
          </li>
        ))}
      </ol>
    </section>
  )
}

/**
 * Its length decides how many words stand out. It can stand below the component, as it is read
 * only while drawing.
 */
const badges = ['bg-main text-white', 'bg-main/72 text-white', 'bg-main/48 text-white']
