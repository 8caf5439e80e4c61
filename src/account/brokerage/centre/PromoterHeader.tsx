/*
 * Shows a round picture with the nickname beside it. An empty avatar gives an icon in a circle of
 * the same 46 pixels, and an empty nickname gives a general word for a user.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

export function PromoterHeader({ avatar, nickname }: { avatar: string; nickname: string }) {
  return (
    <div className="flex items-center gap-3 px-1 py-2">
      {avatar ? (
        <NetworkImageView address={avatar} width={46} height={46} className="shrink-0 rounded-full" />
      ) : (
        <span className="grid size-[46px] shrink-0 place-items-center rounded-full bg-fill text-muted">
          <Icon name="person" size={26} />
        </span>
      )}
      <h2 className="wrap-anywhere line-clamp-2 font-bold text-lg">{nickname || '用户'}</h2>
    </div>
  )
}
