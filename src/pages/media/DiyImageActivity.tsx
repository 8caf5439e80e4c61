/*
 * Draws a single linked picture from the template, rounded corner by corner.
 */
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

interface ImageActivityProperty extends LinkItem {
  imgUrl?: string
  /** Of each corner that the style leaves open. */
  borderRadius?: number
  style?: ComponentStyle
}

/** One picture that leads somewhere. */
export function DiyImageActivity({ property }: { property: ImageActivityProperty }) {
  const { imgUrl, borderRadius, style = {} } = property
  // Without a picture there is nothing to tap either, so the container is left out too.
  if (!imgUrl) return null
  // The order is that of CSS `border-radius`: clockwise from the top left. With 12 set for the top
  // left alone and a `borderRadius` of 8, the result is "12px 8px 8px 8px".
  const corners = [
    style.borderTopLeftRadius,
    style.borderTopRightRadius,
    style.borderBottomRightRadius,
    style.borderBottomLeftRadius,
  ]
  return (
    <BuildDiyStyledContainer
      map={{ ...style, bgColorTheme: 'transparent' }}
      onTap={() => openDiyLinkWithLogin(property)}
    >
      <NetworkImageView
        address={imgUrl}
        resizeWidth={1000}
        className="h-auto"
        style={{
          borderRadius: corners
            .map((radius) => `${toDoubleOr(radius, toDoubleOr(borderRadius))}px`)
            .join(' '),
        }}
      />
    </BuildDiyStyledContainer>
  )
}
