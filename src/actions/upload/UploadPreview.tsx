import { observer } from 'mobx-react-lite'
import type { UploadedPicture } from './AddedPictures.ts'

/** A picture that the user has added, and how much of it has been sent while it uploads. */
export const UploadPreview = observer(function UploadPreview({ picture }: { picture: UploadedPicture }) {
  const { preview, progress } = picture
  return (
    <span className="relative block size-20">
      <img src={preview} alt="已选的图片" className="size-full rounded-lg object-cover" />
      {progress !== undefined && (
        <span
          role="status"
          className="absolute inset-0 grid place-items-center rounded-lg bg-black/50 font-semibold text-white text-xs"
        >
          {Math.trunc(progress * 100)}%
        </span>
      )}
    </span>
  )
})
