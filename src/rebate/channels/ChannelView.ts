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
  background: Colour
  /** Of what is written on that background, where the theme's colours don't suit it. */
  textColour?: Colour
  /** The operator's own background. It takes the place of `background`, except in the dark theme. */
  colour?: Colour
  lists?: ChannelList<Item>[]
  /** One item with its frame and what a tap on it does. */
  row: (item: Item) => ReactNode
  columns?: number
  /** Between the rows, and around them. */
  spacing?: number
  hasBackToTop?: boolean
}
