/*
 * Draws the head of a platform's page from three values given by the caller, with the shared
 * search bar beneath.
 */
import { BuildSearchBar } from '#/rebate/search/BuildSearchBar.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'
import type { Colour } from '#/ui/style/colours.ts'

interface BuildPlatformBrandHeaderProps {
  /**
   * The bare name of a picture: "x" becomes `assets/images/new/x.png`.
   */
  logo: string
  slogan: string
  colour: Colour
}

/** The platform's logo and slogan, and a bar that opens the search. */
export function BuildPlatformBrandHeader({ logo, slogan, colour }: BuildPlatformBrandHeaderProps) {
  // Line breaks in the slogan are kept. The search bar takes taps even where an element around the
  // header has turned them off.
  return (
    <div className="flex flex-col items-center">
      <img
        src={assetUrl(`assets/images/new/${logo}.png`)}
        alt=""
        className="size-14 rounded-[28px] border-2 border-white bg-surface"
      />
      <p className="mt-4 whitespace-pre text-center text-[22px]" style={{ color: colour }}>
        {slogan}
      </p>
      <div className="pointer-events-auto mt-1 mb-2 w-full">
        <BuildSearchBar height={56} radius={31} />
      </div>
    </div>
  )
}
