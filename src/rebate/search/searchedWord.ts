interface Searched {
  keyword?: string
  itemName?: string
  item_title?: string
  originContent?: string
}

/** The word that a page of search results is opened with, or the goods of which it shall find more. */
export function searchedWord({ keyword, itemName, item_title, originContent }: Searched): string {
  return keyword ?? itemName ?? item_title ?? originContent ?? ''
}
