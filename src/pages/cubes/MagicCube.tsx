import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'

/** A picture that leads somewhere; its place and size are counted in units of the grid. */
interface CubeCell extends LinkItem {
  imgUrl?: string
  left?: number
  top?: number
  width?: number
  height?: number
}

interface MagicCubeProperty {
  /** Height and width of the grid in units. It is as wide as its place. */
  row?: number
  column?: number
  space?: number
  borderRadiusTop?: number
  borderRadiusBottom?: number
  list?: CubeCell[]
  style?: ComponentStyle
}

/** Pictures on a grid of squares. */
export function MagicCube({ property }: { property: MagicCubeProperty }) {
  const { list, style } = property
  const row = property.row ?? 4
  const column = property.column ?? 4
  const top = property.borderRadiusTop ?? 0
  const bottom = property.borderRadiusBottom ?? 0
  const share = (units = 0, all: number) => `${(units / all) * 100}%`
  return (
    <BuildDiyStyledContainer map={style}>
      <div className="relative overflow-hidden" style={{ aspectRatio: `${column} / ${row}` }}>
        {list?.map((cell, index) => (
          <button
            key={index}
            type="button"
            aria-label={cell.appBarTitle || `图片 ${index + 1}`}
            className="absolute active:opacity-80"
            style={{
              left: share(cell.left, column),
              top: share(cell.top, row),
              width: share(cell.width, column),
              height: share(cell.height, row),
              padding: (property.space ?? 0) / 2,
            }}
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
