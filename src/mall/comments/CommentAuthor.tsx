/*
 * Lays out avatar, nickname and stars in one row. The nickname takes the width that is left and is
 * cut off when too long, so the stars keep their place at the end.
 */
import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import { BuildStars } from './BuildStars.tsx'

interface CommentAuthorProps {
  comment: ProductComment
  /**
   * When left out, undefined goes on to the avatar as its size.
   */
  avatarSize?: number
}

/** Who has written a comment, and how many stars they give. */
export function CommentAuthor({ comment, avatarSize }: CommentAuthorProps) {
  const { userAvatar, userNickname, scores } = comment
  return (
    <div className="flex items-center gap-2">
      <BuildNameInitialAvatar name={userNickname} address={userAvatar} size={avatarSize} />
      <span className="min-w-0 flex-1 truncate text-[13px]">{userNickname}</span>
      <BuildStars count={scores} />
    </div>
  )
}
