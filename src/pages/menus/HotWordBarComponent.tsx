/*
 * Shows words as chips in one scrolling row, and a tap sends the word's entry to
 * openDiyLinkWithLogin. Colours and sizes come from the component's settings, with fallbacks here;
 * one look is worked out for the whole bar, and just the text colour can differ from chip to chip.
 */
import { observer } from 'mobx-react-lite'
import { openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { BuildDiyStyledContainer, diyBackground } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import type { MenuEntry } from './MenuEntry.ts'

interface HotWordBarProperty {
  list?: MenuEntry[]
  itemBgColor?: string
  itemBorderColor?: string
  textColor?: string
  fontSize?: number
  iconSize?: number
  borderRadius?: number
  style?: ComponentStyle
}

/** A row of words to tap, which scrolls sideways. */
export const HotWordBarComponent = observer(function HotWordBarComponent(props: {
  property: HotWordBarProperty
}) {
  const { list, itemBgColor, itemBorderColor, textColor, style, ...sizes } = props.property
  // The settings are data from outside, so the list may be of another shape; anything but a filled
  // array draws nothing, not even the container.
  if (!Array.isArray(list) || list.length === 0) return null
  const isDark = isDarkTheme()
  // In the dark theme the line colour of the theme replaces the one that was set. Whether there is
  // a border at all still depends on itemBorderColor.
  const borderColour = isDark ? 'var(--line)' : parseHexColor(itemBorderColor ?? '')
  const iconSize = toDoubleOr(sizes.iconSize, 16)
  const chip = {
    fontSize: toDoubleOr(sizes.fontSize, 13),
    borderRadius: toDoubleOr(sizes.borderRadius, 14),
    background: diyBackground({ bgColor: itemBgColor }, isDark),
    border: itemBorderColor ? `1px solid ${borderColour}` : undefined,
  }
  // Text colour is chosen with ||, so an empty titleColor also gives way to the textColor of the
  // bar.
  return (
    <BuildDiyStyledContainer map={style}>
      {/* Higher than the row by what the fingers need. */}
      <div className="-my-2 flex scroll-x py-3">
        {list.map((entry, index) => (
          <button
            key={index}
            type="button"
            className="finger-sized mx-1 flex shrink-0 items-center gap-1 px-2.5 py-1.25 active:opacity-60"
            style={{ ...chip, color: darkModeTextColor(entry.titleColor || textColor, 'var(--main)') }}
            onClick={() => openDiyLinkWithLogin(entry)}
          >
            <BuildIconFromUrl item={entry} width={iconSize} height={iconSize} className="" />
            {entry.title}
          </button>
        ))}
      </div>
    </BuildDiyStyledContainer>
  )
})
