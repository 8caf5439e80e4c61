/*
 * Takes typed text while the parent owns it: a change goes out through `onChanged` and comes back
 * as `text`. An empty field shows the hint behind the input and a pill that submits; a filled one
 * shows a cross that clears. The same ticker step picks the hint and the word that an empty submit
 * searches, so the two agree.
 */
import { useEffect, useRef, useState } from 'react'
import type { HotWord } from '#/services/platforms/SearchApi.ts'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { fade } from '#/ui/style/colours.ts'
import { useTicker } from '#/ui/ticker/useTicker.ts'
import { SearchBox } from './SearchBox.tsx'
import { SearchHint } from './SearchHint.tsx'
import { SearchPill } from './SearchPill.tsx'
import type { SearchLook } from './searchLook.ts'

interface SearchInputBarProps {
  text: string
  onChanged: (text: string) => void
  /** After the cross has emptied the field. */
  onCleared?: () => void
  /** An empty field searches the hot word in sight. */
  onSubmitted: (keyword: string) => void
  hotWords?: HotWord[]
  autoFocus?: boolean
  look?: SearchLook
}

/** The search field to type into. `SearchEntryBar` looks the same and leads to the search page. */
export function SearchInputBar(props: SearchInputBarProps) {
  const { text, onChanged, onCleared, onSubmitted, hotWords = [], autoFocus = false, look = {} } = props
  const field = useRef<HTMLInputElement>(null)
  // Fixed at the first render: a field that opens with text gives the ticker no words to count,
  // even after it has been emptied.
  const [startedEmpty] = useState(text === '')
  const step = useTicker(startedEmpty ? hotWords.length : 0)

  // Runs whenever `autoFocus` turns true, not only on mount: `SearchPage` sets it again when the
  // results page returns true. Turning false doesn't take the focus away.
  useEffect(() => {
    if (autoFocus) field.current?.focus({ preventScroll: true })
  }, [autoFocus])

  const submit = () => {
    // The remainder keeps the index in range: step 7 with 5 words gives 2. With no words it is
    // NaN, the lookup gives undefined, and the field gets the focus in place of a search.
    const keyword = text || hotWords[step % hotWords.length]?.words
    if (!keyword) return field.current?.focus()
    // The field gives up the focus before the parent starts the search.
    field.current?.blur()
    onSubmitted(keyword)
  }

  const clear = () => {
    onChanged('')
    onCleared?.()
  }

  return (
    <SearchBox look={look}>
      {/* Typed words stand on a ground of their own: the bar's colour is made for the hint. */}
      <div className={`relative flex h-full min-w-0 flex-1 ${text && 'rounded-[20px] bg-surface'}`}>
        {text === '' && (
          <div aria-hidden className="pointer-events-none absolute inset-0">
            <SearchHint look={look} hotWords={hotWords} step={step} />
          </div>
        )}
        <BuildInputField
          ref={field}
          value={text}
          hint=""
          label={look.placeholder || '搜索'}
          inputMode="search"
          autoComplete="off"
          padding="0 8px"
          textColour={fade('var(--text)', 0.75)}
          onChange={onChanged}
          onSubmit={submit}
        />
      </div>
      {text === '' ? (
        <button type="button" className="h-full p-[3px] active:opacity-60" onClick={submit}>
          <SearchPill look={look} />
        </button>
      ) : (
        <button
          type="button"
          aria-label="清空"
          className="h-full px-1 active:opacity-60"
          style={{ color: look.hintColour }}
          // The keyboard stays open.
          onPointerDown={(event) => event.preventDefault()}
          onClick={clear}
        >
          <span className="grid size-7 place-items-center rounded-full bg-main/10">
            <Icon name="close" size={16} />
          </span>
        </button>
      )}
    </SearchBox>
  )
}
