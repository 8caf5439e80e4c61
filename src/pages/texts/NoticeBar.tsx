/*
 * Shows the first configured announcement in a rounded bar, with an optional icon before it. The
 * text either runs or is cut off at the end of the line, depending on its length and on a setting.
 * A tap opens the announcement's link, and without one the button is disabled.
 */
import { observer } from 'mobx-react-lite'
import { openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { resolveImageUrl } from '#/ui/picture/resolveImageUrl.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { sidesToCss } from '#/ui/style/boxStyle.ts'
import { darkModeTextColor, parseHexArgbColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { RunningText } from '#/ui/ticker/RunningText.tsx'

interface NoticeBarProperty {
  iconUrl?: string
  textColor?: string
  textSize?: number
  /** A long text runs through the bar. */
  scrollable?: boolean
  /** Only the first is shown. */
  contents?: { text?: string; url?: string }[]
  style?: ComponentStyle
}

/**
 * In string length, not in width on screen: 20 characters stand still, 21 run.
 */
const longestStill = 20

/** One line with an announcement. The margins of its style count for the bar and for the frame around it. */
export const NoticeBar = observer(function NoticeBar({ property }: { property: NoticeBarProperty }) {
  const { iconUrl, textColor, textSize, scrollable, contents, style = {} } = property
  // No contents still give a bar; a non-breaking space then keeps the line at its height.
  const { text = '', url } = contents?.[0] ?? {}
  // A missing setting counts as true. With false, a long text stands still and is truncated.
  const runs = (scrollable ?? true) && text.length > longestStill
  // The sides go in as top, bottom, left, right, which is not the clockwise order of CSS.
  const margin = sidesToCss([
    toDoubleOr(style.marginTop, 8),
    toDoubleOr(style.marginBottom, 8),
    toDoubleOr(style.marginLeft, 16),
    toDoubleOr(style.marginRight, 16),
  ])
  return (
    <BuildDiyStyledContainer map={style}>
      <div className="flex items-center gap-2 rounded-lg bg-surface px-3 py-2" style={{ margin }}>
        {iconUrl?.trim() && <NoticeIcon address={iconUrl} />}
        <button
          type="button"
          className="finger-sized min-w-0 flex-1 text-left"
          style={{
            fontSize: toDoubleOr(textSize, 14),
            color: darkModeTextColor(textColor || '#333333', 'var(--text)', parseHexArgbColor),
          }}
          disabled={!url?.trim()}
          onClick={() => openDiyLinkWithLogin({ url })}
        >
          {runs ? <RunningText text={text} /> : <span className="block truncate">{text || '\u00a0'}</span>}
        </button>
      </div>
    </BuildDiyStyledContainer>
  )
})

/**
 * The picture and its replacement are both in the page, and the failed state on the picture swaps
 * them by CSS alone. The picture must come first, because a peer class reaches only later
 * siblings. A failed picture turns invisible instead of being removed, so the 20 pixels stay taken
 * and the text does not move.
 */
function NoticeIcon({ address }: { address: string }) {
  return (
    <span className="relative shrink-0">
      <img
        src={resolveImageUrl(address)}
        alt=""
        className="peer size-5 object-contain data-[state=failed]:invisible"
      />
      <Icon
        name="megaphone"
        size={20}
        colour="rgb(255 152 0)"
        className="absolute inset-0 hidden peer-data-[state=failed]:block"
      />
    </span>
  )
}
