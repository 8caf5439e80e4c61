import type { Ref } from 'react'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { QrCode } from '#/ui/picture/QrCode.tsx'

interface InvitePosterProps {
  picture: string
  address: string
  code: string
  ref: Ref<HTMLDivElement>
}

/** The operator's picture, which leaves room for the QR code and the invitation code. Its lengths are shares of its width. */
export function InvitePoster({ picture, address, code, ref }: InvitePosterProps) {
  return (
    <div className="overflow-hidden rounded-xl">
      <div ref={ref} className="relative aspect-[9/16] text-black [container-type:inline-size]">
        <NetworkImageView address={picture} height="100%" />
        {address && <QrCode text={address} className="absolute top-[130.4cqw] left-[34.45cqw] w-[31.1cqw]" />}
        <p className="absolute inset-x-0 top-[168.9cqw] text-center text-[calc(4.2cqw/var(--letter-scale,1))]/[1.2]">
          {code}
        </p>
      </div>
    </div>
  )
}
