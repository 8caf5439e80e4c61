import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { AddedPictures, UploadedPicture } from './AddedPictures.ts'
import { UploadPreview } from './UploadPreview.tsx'

interface PictureUploadsProps {
  pictures: AddedPictures
  /** Without room for more, nothing can be added. */
  limit: number
  /** Names the tile that adds a picture. */
  label: string
  /** A picture can be removed while it uploads. */
  cancellable?: boolean
}

/** The pictures that the user has added to a page, and a tile to add the next one. */
export const PictureUploads = observer(function PictureUploads(props: PictureUploadsProps) {
  const { pictures, limit, label, cancellable = false } = props
  return (
    <div className="flex flex-wrap gap-2.5">
      {pictures.all.map((picture) => (
        <PictureTile
          key={picture.preview}
          picture={picture}
          deletable={cancellable || picture.progress === undefined}
          onDelete={() => pictures.remove(picture)}
        />
      ))}
      {pictures.all.length < limit && (
        <button
          type="button"
          className="flex size-20 flex-col items-center justify-center gap-1 rounded-lg border border-line bg-surface text-[11px] text-muted active:bg-fill"
          onClick={() => pictures.add()}
        >
          <Icon name="plus" size={28} />
          {label}
        </button>
      )}
    </div>
  )
})

interface PictureTileProps {
  picture: UploadedPicture
  deletable: boolean
  onDelete: () => void
}

function PictureTile({ picture, deletable, onDelete }: PictureTileProps) {
  return (
    <div className="relative">
      <UploadPreview picture={picture} />
      {deletable && (
        <button
          type="button"
          aria-label="删除图片"
          className="absolute -top-1 -right-1 grid size-5 place-items-center rounded-full bg-black/60 text-white after:absolute after:-inset-2"
          onClick={onDelete}
        >
          <Icon name="close" size={14} />
        </button>
      )}
    </div>
  )
}
