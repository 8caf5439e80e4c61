/*
 * Shows a promoter's picture beside the nickname, or '用户' where the nickname is empty.
 */
import { PersonPicture } from '../PersonPicture.tsx'

export function PromoterHeader({ avatar, nickname }: { avatar: string; nickname: string }) {
  return (
    <div className="flex items-center gap-3 px-1 py-2">
      <PersonPicture address={avatar} size={46} />
      <h2 className="wrap-anywhere line-clamp-2 font-bold text-lg">{nickname || '用户'}</h2>
    </div>
  )
}
