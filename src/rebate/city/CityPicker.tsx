/*
 * Filters the city names by the typed text and closes with the chosen one as a keyword. Tapping a
 * suggestion and submitting the text both end in choose, so only a name from the list can be
 * returned.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { locationApi } from '#/services/LocationApi.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { SuggestionPanel } from '../search/page/SuggestionPanel.tsx'
import { SearchInputBar } from '../search/SearchInputBar.tsx'
import { SearchTopBar } from '../search/SearchTopBar.tsx'

interface CityPickerProps {
  /** Loaded here when the caller has none yet. */
  cities?: { name: string }[]
}

/** Finds a city by a part of its name, and closes with it. */
export const CityPicker = observer(function CityPicker({ cities }: CityPickerProps) {
  const close = useClose()
  const [text, setText] = useState('')
  // Only a missing list is fetched; an empty one from the caller is kept as it is.
  const list = useLoadedValue(async () => cities ?? (await locationApi.fetchCityList()))
  // Empty text matches every name. The suggestion panel is therefore opened by the text and not by
  // the number of matches.
  const found = (list.value ?? []).map(({ name }) => name).filter((name) => name.includes(text))

  // On submitting, a single match is taken even if typed in part; among several, only the exact
  // name counts. Without either, name is undefined and the user is told to pick from the list.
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
      <DataListView
        controller={list}
        loadingCentred
        loadingView={text !== '' && <Spinner />}
        contentBuilder={() =>
          found.length > 0 ? (
            <SuggestionPanel isOpen={text !== ''} words={found} onChosen={choose} />
          ) : (
            <EmptyStateView message="没有找到这个城市" />
          )
        }
      />
    </PageFrame>
  )
})
