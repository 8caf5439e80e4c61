/*
 * Builds sections that put pictures, icons and a card that opens its page side by side in their
 * different states. The broken addresses are deliberate: one names a picture called none, and one
 * is the text "null" rather than a null value.
 */
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { StyledNetworkImage } from '#/ui/style/StyledNetworkImage.tsx'
import type { Section } from './frame/GalleryPage.tsx'

/**
 * Spread into the plain pictures so that loaded and failed ones take up the same room. The round
 * one repeats the 76 in its list, with a radius of 38, which is half of it.
 */
const size = { width: 76, height: 76 }

/**
 * The banner's ratio of 71 / 28 equals the 710x280 in its address, about 2.54. The icons reuse one
 * address with and without a colour, so a difference between neighbours comes from the tint. Their
 * index can serve as key because the list never changes.
 */
export const sections: Section[] = [
  {
    title: 'Pictures: loaded, round, failed, missing',
    view: (
      <div className="flex justify-between">
        <NetworkImageView address="/pictures/goods/fruit-8.svg" {...size} />
        <StyledNetworkImage address="/pictures/avatar/3.svg" list={[76, 76]} map={{ br: 38 }} />
        <NetworkImageView address="/pictures/none.png" {...size} />
        <NetworkImageView address="null" {...size} />
      </div>
    ),
  },
  {
    title: 'As wide as its place, with a ratio',
    view: (
      <StyledNetworkImage
        address="/pictures/banner/710x280/年货节/领券再减/nuts,milk/0.svg"
        map={{ ar: 71 / 28 }}
      />
    ),
  },
  {
    title: 'Icons: own colours, tinted, built in, dark grey, animated, none',
    view: (
      <div className="flex items-center">
        {[
          { iconUrl: '/pictures/icon/bag-0.svg' },
          { iconUrl: '/pictures/icon/bag-0.svg', iconColor: '#e1251b' },
          { iconUrl: 'assets/svg/exchange.svg', color: 'var(--main)' },
          { iconUrl: 'assets/svg/exchange.svg', color: '#222222' },
          { iconUrl: 'assets/images/lottie/Ai.json' },
          { iconUrl: '' },
        ].map((item, index) => (
          <BuildIconFromUrl key={index} item={item} width={36} height={36} />
        ))}
      </div>
    ),
  },
  {
    title: 'A card that becomes its page',
    view: (
      <ContainerTransformLink
        to={() => ({ name: 'styles' })}
        className="w-40 overflow-hidden rounded-lg bg-surface shadow-sm"
      >
        <NetworkImageView address="/pictures/goods/dress-7.svg" className="aspect-square" />
        <p className="p-2">碎花连衣裙</p>
      </ContainerTransformLink>
    ),
  },
]
