/*
 * Draws pictures as buttons on a grid, each opening the link of its own cell. The shape of the
 * grid and the place of each cell are worked out from the same row and column counts, so the two
 * must not be changed apart. Numeric settings are converted before use, as they may come as texts.
 */
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { cellPlace, gridShape, type UnitCell } from '#/ui/style/unitGrid.ts'

/** A picture that leads somewhere. */
interface CubeCell extends LinkItem, UnitCell {
  imgUrl?: string
}

interface MagicCubeProperty {
  /** Height and width of the grid in units. It is as wide as its place. */
  row?: number
  column?: number
  /**
   * Each cell takes half of it as padding on every side: 12 leaves 6 + 6 = 12 between neighbours,
   * but 6 at the outer edge.
   */
  space?: number
  /**
   * Rounds the upper corners of each picture, not those of the whole cube.
   */
  borderRadiusTop?: number
  borderRadiusBottom?: number
  list?: CubeCell[]
  style?: ComponentStyle
}

/** Pictures on a grid of squares. */
export function MagicCube({ property }: { property: MagicCubeProperty }) {
  const { list, style } = property
  const row = toDoubleOr(property.row, 4)
  const column = toDoubleOr(property.column, 4)
  const top = toDoubleOr(property.borderRadiusTop)
  const bottom = toDoubleOr(property.borderRadiusBottom)
  return (
    <BuildDiyStyledContainer map={style}>
      <div className="relative overflow-hidden" style={gridShape(row, column)}>
        {list?.map((cell, index) => (
          <button
            key={index}
            type="button"
            aria-label={cell.appBarTitle || `图片 ${index + 1}`}
            className="active:opacity-80"
            style={{ ...cellPlace(cell, row, column), padding: toDoubleOr(property.space) / 2 }}
            onClick={() => openDiyLinkWithLogin(cell)}
          >
            <NetworkImageView
              address={cell.imgUrl}
              height="100%"
              style={{ borderRadius: `${top}px ${top}px ${bottom}px ${bottom}px` }}
            />
          </button>
        ))}
      </div>
    </BuildDiyStyledContainer>
  )
}
