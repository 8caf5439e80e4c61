import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** A picture across the top of a page, with the back button on it. */
export function ChannelBanner({ picture }: { picture: string }) {
  return (
    <header className="relative shrink-0">
      <NetworkImageView address={picture} className="block aspect-[750/310]" />
      <BackDisc />
    </header>
  )
}
