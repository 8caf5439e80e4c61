import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'

/** The user's picture, or an icon of a person without one. */
export function PersonPicture({ address, size }: { address: string; size: number }) {
  return (
    <BuildNameInitialAvatar name="" address={address} size={size}>
      <Icon name="person" size={size * 0.6} />
    </BuildNameInitialAvatar>
  )
}
