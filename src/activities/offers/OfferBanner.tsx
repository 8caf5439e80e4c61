/**
 * Draws the coloured head of a page, with a title and a line of text over two faint discs.
 * `colours` goes into the CSS gradient as it is, so it must be a comma-separated list such as
 * "#FFC300, #FFA500".
 */
export interface OfferBannerProps {
  title: string
  text: string
  /** Of its background, from corner to corner. */
  colours: string
}

export function OfferBanner({ title, text, colours }: OfferBannerProps) {
  return (
    <header
      className="relative overflow-hidden px-5 py-8 text-black/85"
      style={{ background: `linear-gradient(to bottom right, ${colours})` }}
    >
      <span className="absolute -top-8 -right-6 size-30 rounded-full bg-white/10" />
      <span className="absolute right-20 -bottom-8 size-20 rounded-full bg-white/8" />
      <h1 className="font-semibold text-[28px]">{title}</h1>
      <p className="mt-2 text-sm opacity-90">{text}</p>
    </header>
  )
}
