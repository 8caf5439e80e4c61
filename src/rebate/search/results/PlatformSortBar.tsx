import { observer } from 'mobx-react-lite'
import { DefaultSortBar, GoodsSortBar } from '#/ui/tabs/SortBar.tsx'
import type { PlatformSearch } from './PlatformSearch.ts'

/** These platforms offer no choice. */
const unsorted = ['idleFish', 'dy', 'mt']

/** The orders in which a platform can show what was found. */
export const PlatformSortBar = observer(function PlatformSortBar(props: {
  search: PlatformSearch
  platform: string
}) {
  const { search, platform } = props
  if (unsorted.includes(platform)) return null
  const sortCode = search.sortCodeOn(platform)
  const sort = (code: number) => {
    if (code !== sortCode) search.sort(platform, code)
  }
  if (platform === 'dyLife') return <GoodsSortBar key={search.keyword} onSortChanged={sort} />
  return <DefaultSortBar sortCode={sortCode} onSortChanged={sort} />
})
