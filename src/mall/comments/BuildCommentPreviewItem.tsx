/*
 * Draws a shortened product comment: the author row, then the text if there is any, then at most
 * six pictures. With nine pictures the last three are left out, and a comment without text and
 * pictures shows its author alone.
 */
import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { CommentAuthor } from './CommentAuthor.tsx'

/** A comment in short, on the page of its goods. */
export function BuildCommentPreviewItem({ comment }: { comment: ProductComment }) {
  const { content, picUrls } = comment
  return (
    <>
      <CommentAuthor comment={comment} />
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
