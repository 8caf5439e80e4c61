import type { UploadedPicture } from '#/actions/upload/AddedPictures.ts'
import { UploadPreview } from '#/actions/upload/UploadPreview.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

interface BuildIdPhotoTileProps {
  label: string
  picture: UploadedPicture | undefined
  /** Chooses a photo, also in place of one that is there. */
  onTap: () => void
}

export function BuildIdPhotoTile({ label, picture, onTap }: BuildIdPhotoTileProps) {
  return (
    <button
      type="button"
      className="flex min-w-0 flex-1 flex-col items-center gap-1.5 rounded-xl bg-surface py-3 text-xs active:brightness-97"
      onClick={onTap}
    >
      {picture ? (
        <UploadPreview picture={picture} />
      ) : (
        <span className="flex size-20 flex-col items-center justify-center gap-1 rounded-lg border border-main/60 text-main">
          <Icon name="camera" size={28} />
          上传
        </span>
      )}
      {label}
    </button>
  )
}
