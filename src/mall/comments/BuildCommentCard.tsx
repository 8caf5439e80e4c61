/*
 * Shows a customer's comment as a card: author, chosen specification, text, pictures, the shop's
 * reply and the day. Parts without content are left out, so a bare comment shrinks to its author.
 * Tapping a picture opens a viewer on all pictures of the comment.
 */
import { formatDay } from '#/lib/times.ts'
import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { openImagePreviewRoute } from '#/ui/picture/openImagePreviewRoute.tsx'
import { PhotoViewerPage } from '#/ui/picture/PhotoViewerPage.tsx'
import { CommentAuthor } from './CommentAuthor.tsx'

/** A comment as a whole, with the answer of the shop. */
export function BuildCommentCard({ comment }: { comment: ProductComment }) {
  const { skuProperties, content, picUrls, replyTime, replyContent, createTime } = comment
  const specification = formatSkuProperties(skuProperties)
  // The reply needs both a time and a text; either one alone shows nothing. Line breaks typed in
  // the comment are kept by `whitespace-pre-line`.
  return (
    <article className="mb-2 rounded-lg bg-surface p-3.5">
      <CommentAuthor comment={comment} avatarSize={32} />
      {specification && <p className="mt-1.5 text-[11px] text-muted">{specification}</p>}
      {content && <p className="mt-2 whitespace-pre-line leading-[1.4] wrap-anywhere">{content}</p>}
      {picUrls.length > 0 && <CommentPictures urls={picUrls} />}
      {replyTime && replyContent && (
        <p className="mt-2.5 rounded-md bg-fill p-2.5 text-[13px] leading-[1.4] wrap-anywhere">
          <strong className="font-semibold">商家回复：</strong>
          {replyContent}
        </p>
      )}
      {createTime && <time className="mt-2 block text-[11px] text-muted">{formatDay(createTime)}</time>}
    </article>
  )
}

function CommentPictures({ urls }: { urls: string[] }) {
  // Keys are positions, as the same address may occur twice. The position also tells the viewer
  // where to begin: the third picture has index 2 but is labelled 第3张, counting from one.
  return (
    <div className="mt-2 flex flex-wrap gap-1.5">
      {urls.map((address, index) => (
        <button
          key={index}
          type="button"
          aria-label={`查看第${index + 1}张图片`}
          className="active:opacity-60"
          onClick={() =>
            openImagePreviewRoute(<PhotoViewerPage urls={urls} initialIndex={index} maxZoom={4} />)
          }
        >
          <NetworkImageView address={address} width={80} height={80} className="rounded-sm" />
        </button>
      ))}
    </div>
  )
}
