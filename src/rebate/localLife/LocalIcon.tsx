import { assetUrl } from '#/ui/picture/assets.ts'
import { localIconAddress } from './localIconAddress.ts'

/** The icon of a sub-category; one that was never drawn has the icon for all others. */
export function LocalIcon({ category, title }: { category: string; title: string }) {
  return (
    <span className="relative block size-full">
      <img
        src={localIconAddress(category, title)}
        alt=""
        className="peer size-full data-[state=failed]:invisible"
      />
      <img
        src={assetUrl('assets/svg/local.svg')}
        alt=""
        className="absolute inset-0 hidden size-full peer-data-[state=failed]:block"
      />
    </span>
  )
}
