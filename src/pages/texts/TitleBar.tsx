/*
 * Draws a heading bar: title and description stacked on the left, and on the right a link to more.
 * Sizes, weights and colours come from the configuration, with defaults applied where each value
 * is used. The description's size and colour are worked out once and shared with the link, so that
 * the two match.
 */
import { observer } from 'mobx-react-lite'
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { backgroundPicture } from '#/ui/style/boxStyle.ts'
import { darkModeTextColor, parseCssColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

interface TitleBarProperty {
  title?: string
  description?: string
  titleSize?: number
  descriptionSize?: number
  titleWeight?: number
  descriptionWeight?: number
  titleColor?: string
  descriptionColor?: string
  textAlign?: string
  bgImgUrl?: string
  height?: number
  marginLeft?: number
  more?: MoreLink
  /** The only part of the style that counts here. */
  style?: { bgColor?: string }
}

/**
 * The link appears only with show set and a url that is not empty.
 */
interface MoreLink {
  show?: boolean
  /** "icon", "text" or "all". */
  type?: string
  text?: string
  url?: string
  linkType?: number
}

/** The heading of what follows, with a second line and a link to more. */
export const TitleBar = observer(function TitleBar({ property }: { property: TitleBarProperty }) {
  const { title, description, bgImgUrl, more, style } = property
  const background = parseCssColor(style?.bgColor ?? '')
  // This reads the end of the text that parseCssColor returns, so it depends on how that function
  // writes a colour with zero alpha.
  const isClear = background.endsWith('/ 0)')
  const colourOf = (text: string, role: string) => darkModeTextColor(text, role, parseCssColor)
  // The weight is left out, since it applies to the description alone and not to the link.
  const descriptionLook = {
    fontSize: toDoubleOr(property.descriptionSize, 12),
    color: colourOf(property.descriptionColor || '#969799', 'var(--muted)'),
  }
  // In the light theme the configured background holds. In the dark theme only a clear one does;
  // with any other the inline colour is undefined and the surface class shows through.
  return (
    <div
      className="flex items-center gap-2 bg-surface bg-cover bg-top bg-no-repeat px-3"
      style={{
        height: toDoubleOr(property.height, 40),
        backgroundColor: isClear || !isDarkTheme() ? background : undefined,
        backgroundImage: bgImgUrl && backgroundPicture(absoluteImageUrl(bgImgUrl)),
      }}
    >
      <div
        className={`min-w-0 flex-1 ${property.textAlign === 'center' ? 'text-center' : ''}`}
        style={{ paddingLeft: toDoubleOr(property.marginLeft) }}
      >
        {title && (
          <h2
            className="truncate"
            style={{
              fontSize: toDoubleOr(property.titleSize, 16),
              fontWeight: fontWeight(property.titleWeight, 400),
              color: colourOf(property.titleColor || '#323233', 'var(--text)'),
            }}
          >
            {title}
          </h2>
        )}
        {description && (
          <p
            className="truncate"
            style={{ ...descriptionLook, fontWeight: fontWeight(property.descriptionWeight, 200) }}
          >
            {description}
          </p>
        )}
      </div>
      {more?.show && more.url && <More link={more} look={descriptionLook} />}
    </div>
  )
})

/**
 * With the icon alone there is no visible text, so the text becomes the button's label. The
 * defaults stand in for missing fields only: an empty text stays empty.
 */
function More({ link, look }: { link: MoreLink; look: { fontSize: number; color: string } }) {
  const { type = 'icon', text = '查看更多', url = '', linkType = 0 } = link
  return (
    <button
      type="button"
      aria-label={type === 'icon' ? text : undefined}
      className="finger-sized flex shrink-0 items-center gap-0.5 active:opacity-60"
      style={look}
      onClick={() => openActivityLink(linkType, url)}
    >
      {(type === 'text' || type === 'all') && text}
      {(type === 'icon' || type === 'all') && <Icon name="chevronRight" size={18} />}
    </button>
  )
}

/** Only whole hundreds are weights. */
function fontWeight(weight: number | undefined, fallback: number): number {
  // The fraction is dropped first, so 700.9 counts as 700.
  const whole = Math.trunc(toDoubleOr(weight, fallback))
  // A weight that does not fit becomes 400, not the caller's fallback: a description with 450 gets
  // 400, while one without a weight gets its 200.
  return whole % 100 === 0 && whole >= 100 && whole <= 900 ? whole : 400
}
