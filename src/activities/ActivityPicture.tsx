import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface ActivityPictureProps {
  address: string
  /** Shows when the picture can't. */
  name: string
}

/** The picture that shows what an activity offers, as wide as its place. */
export function ActivityPicture({ address, name }: ActivityPictureProps) {
  return (
    <span className="relative block">
      <NetworkImageView
        address={address}
        alt={name}
        className="peer aspect-[auto_690/260] data-[state=failed]:aspect-[690/260]"
      />
      <span className="absolute inset-x-3 bottom-3 hidden truncate text-center text-base peer-data-[state=failed]:block peer-data-[state=missing]:block">
        {name}
      </span>
    </span>
  )
}
