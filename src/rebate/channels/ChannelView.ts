import type { ReactNode } from 'react'
import type { ListPage } from '#/net/PagedListController.ts'
import type { Colour } from '#/ui/style/colours.ts'

export interface ChannelList<Item> {
  /** On its tab. A channel with one list may do without. */
  title?: string
  fetchPage: (page: number, cursor: string) => Promise<ListPage<Item>>
}

/** What one sees of a channel. */
export interface ChannelView<Item> {
  title?: string
  titleColour?: Colour
  /** The address of a picture that takes the place of the title bar. */
  banner?: string
  /** Behind the page. */
  ground: Colour
  /** Of what is written on that ground, where the theme's colours don't suit it. */
  ink?: Colour
  /** The operator's own colour for the page. The dark does without it. */
  colour?: Colour
  lists?: ChannelList<Item>[]
  /** One item with its frame and what a tap on it does. */
  row: (item: Item) => ReactNode
  columns?: number
  /** Between the rows, and around them. */
  spacing?: number
  hasBackToTop?: boolean
}
