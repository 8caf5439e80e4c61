import { pushNamedRoute } from '#/navigator/stack.ts'

interface SearchTarget {
  /** The search page offers cities and hands back the one that was chosen. */
  isLocation?: boolean
  cityList?: { name: string }[]
  onKeyword?: (keyword: string) => void
}

export async function openSearchForKeyword({ isLocation = false, cityList, onKeyword }: SearchTarget) {
  const args = { isLocation, cityList, showArrowBack: true }
  const result = (await pushNamedRoute('/search', args)) as { keyword?: string } | undefined
  if (isLocation && result?.keyword) onKeyword?.(result.keyword)
}
