/*
 * Draws the page title after an optional back arrow, in a container that takes the operator's
 * style. The colours of text and arrow both go through darkModeTextColor with the theme's text
 * colour beside them, while the operator's background is used in the light theme alone.
 */
import { observer } from 'mobx-react-lite'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentProperty } from '#/store/template.ts'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { StyledText } from '#/ui/style/StyledText.tsx'

interface TitleProperty extends ComponentProperty {
  text?: string
  textSize?: number
  textColor?: string
  arrowBackColor?: string
  backgroundColor?: string
}

/** A header row with the name of the page. */
export const TitleRow = observer(function TitleRow(props: { property: TitleProperty; showBack: boolean }) {
  // In the container's map below, style is spread last, so a bgColorTheme of its own replaces the
  // transparent default. Without a text the heading stays, but empty.
  const { text = '', textSize, textColor, arrowBackColor, backgroundColor, style } = props.property
  return (
    <BuildDiyStyledContainer map={{ bgColorTheme: 'transparent', ...style }}>
      <div
        className="flex h-13 items-center gap-1 px-4"
        style={{ background: backgroundColor && !isDarkTheme() ? parseHexColor(backgroundColor) : undefined }}
      >
        {props.showBack && (
          <BackArrow colour={darkModeTextColor(arrowBackColor, 'var(--text)')} className="-ml-4 w-11" />
        )}
        <h1 className="min-w-0 flex-1">
          <StyledText
            list={[2, false, textSize, darkModeTextColor(textColor, 'var(--text)')]}
            map={{ max: 2 }}
          >
            {text}
          </StyledText>
        </h1>
      </div>
    </BuildDiyStyledContainer>
  )
})
