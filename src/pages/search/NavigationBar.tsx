/*
 * Places configured cells on a grid of eight columns and fixed rows. The bar's own style goes to
 * the styled container, and each cell is positioned over it and filled by its type with a text or
 * the bell. A text can carry a link and a shimmer.
 */
import { observer } from 'mobx-react-lite'
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { NavigationCell, PageProperty } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import { tapProps } from '#/ui/TapArea.tsx'
import { MessageBell } from './MessageBell.tsx'

/**
 * In pixels. It is the height given to the container and also the unit of a cell's top and height,
 * so a cell with top 1 starts 34 pixels down.
 */
const rowHeight = 34

interface NavigationBarProps {
  navigationBar: NonNullable<PageProperty['navigationBar']>
}

/** The first row of a server page's header: texts and the bell of the message centre on a grid. */
export const NavigationBar = observer(function NavigationBar({ navigationBar }: NavigationBarProps) {
  // The cells are taken out so that only style fields reach the container. Without a list the bar
  // stays, but empty.
  const { otherCells = [], ...style } = navigationBar
  return (
    <BuildDiyStyledContainer
      map={{ ...style, bgColorTheme: isDarkTheme() ? 'var(--page)' : 'transparent' }}
      height={rowHeight}
    >
      <div className="relative overflow-x-clip">
        {otherCells.map((cell, index) => (
          <Cell key={index} cell={cell} />
        ))}
      </div>
    </BuildDiyStyledContainer>
  )
})

/**
 * Cells are out of the flow: they may overlap and add nothing to the bar's height. A type other
 * than the two below leaves an empty box.
 */
function Cell({ cell }: { cell: NavigationCell }) {
  const { left = 0, top = 0, width = 0, height = 0 } = cell
  return (
    <div
      className="absolute flex items-center justify-end px-3"
      style={{
        left: columns(left),
        top: top * rowHeight,
        width: columns(width),
        height: height * rowHeight,
      }}
    >
      {cell.type === 'text' && (
        <div className="mr-auto min-w-0 text-end">
          <TextCell cell={cell} />
        </div>
      )}
      {cell.type === 'msgCenter' && (
        <MessageBell colour={darkModeTextColor(cell.msgCenterColor, 'var(--main)')} />
      )}
    </div>
  )
}

/**
 * From grid units to a share of the bar's width: 2 gives 25% and 8 gives 100%.
 */
function columns(count: number) {
  return `${(count / 8) * 100}%`
}

/** A slanted letter leans out of its own width, so the text has some room at its end. */
function TextCell({ cell }: { cell: NavigationCell }) {
  const { text = '', url, textColor, textShimmer, textShimmerColor } = cell
  const colour = darkModeTextColor(textColor, 'var(--text)')
  const title = (
    <div
      {...tapProps(url ? () => openActivityLink(0, url) : null)}
      className="truncate pr-1 font-semibold text-xl italic"
      style={{ color: colour }}
    >
      {text}
    </div>
  )
  // The wrapper gets the finished title, so the link and the look are the same with and without
  // the shimmer. Its base is the text's own colour, and one period lasts 15 seconds.
  if (!textShimmer) return title
  return (
    <WrapShimmer
      baseColor={colour}
      highlightColor={textShimmerColor ? parseHexColor(textShimmerColor) : 'rgb(255 215 64)'}
      periodMillis={15_000}
    >
      {title}
    </WrapShimmer>
  )
}
