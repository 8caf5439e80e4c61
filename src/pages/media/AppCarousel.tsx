/*
 * Chooses where a carousel gets its slides. With `autoData` false the template's own go to
 * `DiyCarousel`; otherwise `autoDataType` picks a feed, and `AutoCarousel` loads and shows it.
 */
import { openActivityEntry } from '#/actions/links/openActivityEntry.ts'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import type { TileEntry } from '#/services/ContentService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ImageBannerCarousel } from '#/ui/picture/ImageBannerCarousel.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { useComponentData } from '../useComponentData.ts'
import { loadBannerCarouselData, loadTileCarouselData } from './carouselFeeds.ts'
import { type CarouselProperty, DiyCarousel } from './DiyCarousel.tsx'

/** Where the slides come from when the template brings none, and how high they are. */
const feeds = {
  banners: { fetch: loadBannerCarouselData, aspectRatio: 750 / 280 },
  tiles: { fetch: loadTileCarouselData, aspectRatio: 710 / 170 },
}

interface AutoCarouselProperty {
  autoData?: boolean
  /** 1: the operator's banners; any other number: his tiles. */
  autoDataType?: number
  /**
   * Whether a tap on a slide from the server asks for a login first.
   */
  isLogin?: boolean
  style?: ComponentStyle
}

/** Pictures to swipe through: those of the template, or what the server has at present. */
export function AppCarousel({ property }: { property: AutoCarouselProperty & CarouselProperty }) {
  if (property.autoData === false) return <DiyCarousel property={property} />
  const type = toDoubleOr(property.autoDataType, Number.NaN)
  // A type that cannot be read as a number names no feed, so nothing is loaded or drawn.
  if (Number.isNaN(type)) return null
  // Type 1 gives banners at 750 / 280, about 2.68 times as wide as high; type 2 gives tiles at 710
  // / 170, about 4.18.
  const feed = type === 1 ? feeds.banners : feeds.tiles
  return <AutoCarousel property={property} {...feed} />
}

interface AutoCarouselProps {
  property: AutoCarouselProperty
  fetch: () => Promise<TileEntry[] | undefined>
  aspectRatio: number
}

/**
 * Stands apart so that its loading hook runs only once a feed has been chosen.
 */
function AutoCarousel({ property, fetch, aspectRatio }: AutoCarouselProps) {
  const entries = useComponentData(fetch)
  // Null takes the whole component away, while undefined goes on with an empty list of slides.
  if (entries === null) return null
  return (
    <BuildDiyStyledContainer map={{ ...property.style, bgColorTheme: 'transparent' }}>
      <ImageBannerCarousel
        items={entries ?? []}
        aspectRatio={aspectRatio}
        cornerRadius={8}
        autoAdvance
        onItemTap={(entry) => {
          if (property.isLogin) void ensureLoggedIn(() => openActivityEntry(entry))
          else openActivityEntry(entry)
        }}
      />
    </BuildDiyStyledContainer>
  )
}
