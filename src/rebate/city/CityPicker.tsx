import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { SuggestionPanel } from '../search/page/SuggestionPanel.tsx'
import { SearchInputBar } from '../search/SearchInputBar.tsx'
import { SearchTopBar } from '../search/SearchTopBar.tsx'

/** Finds a city by a part of its name, and closes with it. */
export function CityPicker({ cities = [] }: { cities?: { name: string }[] }) {
  const close = useClose()
  const [text, setText] = useState('')
  const found = cities.map(({ name }) => name).filter((name) => name.includes(text))

  const choose = (name: string | undefined) => {
    if (name) close({ keyword: name })
    else showToast('请选择列表中的城市')
  }

  return (
    <PageFrame
      topBar={
        <SearchTopBar>
          <SearchInputBar
            text={text}
            look={{ placeholder: '输入城市名' }}
            autoFocus
            onChanged={setText}
            onSubmitted={(typed) =>
              choose(found.length === 1 ? found[0] : found.find((name) => name === typed))
            }
          />
        </SearchTopBar>
      }
    >
      <SuggestionPanel isOpen={text !== ''} words={found} onChosen={choose} />
    </PageFrame>
  )
}
