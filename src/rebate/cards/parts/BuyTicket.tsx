import { assetUrl } from '#/ui/picture/assets.ts'

const ticket = { backgroundImage: `url(${assetUrl('assets/images/mall/buy-ticket.jpg')})` }

/** Looks like a button that tears the goods off; the tap belongs to the card around it. */
export function BuyTicket({ text, className }: { text: string; className: string }) {
  return (
    <span
      className={`shrink-0 bg-[length:100%_100%] pb-1 text-center font-semibold text-on-main leading-[calc(35px/var(--letter-scale,1))] ${className}`}
      style={ticket}
    >
      {text}
    </span>
  )
}
