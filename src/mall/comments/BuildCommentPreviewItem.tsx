import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildStars } from './BuildStars.tsx'

/** A comment in short, on the page of its goods. */
export function BuildCommentPreviewItem({ comment }: { comment: ProductComment }) {
  const { userAvatar, userNickname, scores, content, picUrls } = comment
  return (
    <>
      <div className="flex items-center gap-2">
        <BuildNameInitialAvatar name={userNickname} address={userAvatar} />
        <span className="min-w-0 flex-1 truncate text-[13px]">{userNickname}</span>
        <BuildStars count={scores} />
      </div>
      {content && <p className="mt-1.5 text-[13px] leading-[1.4] wrap-anywhere">{content}</p>}
      {picUrls.length > 0 && (
        <div className="mt-2 flex flex-wrap gap-1.5">
          {picUrls.slice(0, 6).map((address, index) => (
            <NetworkImageView key={index} address={address} width={60} height={60} className="rounded-sm" />
          ))}
        </div>
      )}
    </>
  )
}
