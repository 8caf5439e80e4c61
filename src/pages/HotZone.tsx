/*
 * Lays buttons over a picture and opens the link of a zone when it is tapped. The measures of a
 * zone become shares of the container's width, so the zones scale with the picture. A zone without
 * a link gets no button, but it still counts for the height that is held free until the picture is
 * there.
 */
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { cqw } from '#/ui/style/cqw.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

/** Place and size are those on a picture 375 wide. */
interface TapZone extends LinkItem {
  left?: number
  top?: number
  width?: number
  height?: number
}

interface HotZoneProperty {
  imgUrl?: string
  list?: TapZone[]
  style?: ComponentStyle
}

/** A picture across the page, some parts of which lead somewhere. */
export function HotZone({ property }: { property: HotZoneProperty }) {
  const { imgUrl, style } = property
  const zones = (property.list ?? []).map((zone) => ({
    ...zone,
    left: toDoubleOr(zone.left),
    top: toDoubleOr(zone.top),
    width: toDoubleOr(zone.width, 100),
    height: toDoubleOr(zone.height, 100),
  }))
  // The bottom edge of the lowest zone: top 200 with height 100 and top 50 with height 80 give
  // max(0, 300, 130) = 300. The 0 keeps an empty list from giving -Infinity.
  const lowestZone = Math.max(0, ...zones.map(({ top, height }) => top + height))
  return (
    <BuildDiyStyledContainer map={style}>
      <div className="@container relative overflow-hidden">
        {imgUrl?.trim() && (
          <NetworkImageView
            address={imgUrl}
            // Until the picture is there, its zones show best how high it will be.
            className="not-data-[state]:min-h-(--expected-height) data-[state=failed]:h-50"
            style={{ '--expected-height': onPicture(lowestZone) } as object}
          />
        )}
        {zones.map((zone, index) => {
          const { left, top, width, height, url, appBarTitle } = zone
          return (
            url?.trim() && (
              <button
                key={index}
                type="button"
                aria-label={appBarTitle || `链接 ${index + 1}`}
                className="absolute"
                style={{
                  left: onPicture(left),
                  top: onPicture(top),
                  width: onPicture(width),
                  height: onPicture(height),
                }}
                onClick={() => openDiyLinkWithLogin(zone)}
              />
            )
          )
        })}
      </div>
    </BuildDiyStyledContainer>
  )
}

/**
 * A length of 75 gives 75 / 375 * 100 = 20, a fifth of the container's width. Tops and heights are
 * measured by the width too, which keeps the proportions of the picture.
 */
function onPicture(length: number): string {
  return cqw((length / 375) * 100)
}
