/*
 * Builds whole page components out of a few options, so that pages of offers differ only in their
 * texts, link type and requests. A page loads its offers through `load` and draws a card for each.
 * A tap on a card either opens the offer by `claim.linkType` and its id, or shares it; the address
 * to share is fetched only then.
 */
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { OfferCard, type OutsideOffer } from './OfferCard.tsx'
import { shareOffer } from './shareOffer.ts'

interface OfferPageOptions {
  title: string
  banner: OfferBannerProps
  /** The button that opens an offer, by a link of this type. */
  claim: { label: string; linkType: number }
  /**
   * Takes no arguments and must return offers already in the common shape. Their ids serve as
   * React keys, so they have to differ within a list.
   */
  load: () => Promise<OutsideOffer[]>
  /** The web page of an offer, to be shared; "" when there is none. */
  fetchAddress: (id: string) => Promise<string>
}

/** Makes a page of offers that open in an outside app and can be shared. */
export function offerPage({ title, banner, claim, load, fetchAddress }: OfferPageOptions) {
  // Each call of `offerPage` makes a new component type. Call it once, at module level: a call
  // during a render would make React throw the old page away with its state and load again.
  return function OfferPage() {
    // `load` comes from the enclosing call, so the hook gets the same function at every render.
    const offers = useLoadedValue(load)
    return (
      <PageFrame topBar={<BuildAppBar title={title} />}>
        <PullRefreshWrapper>
          <OfferBanner {...banner} />
          <div className="flex min-h-60 flex-col px-3 pt-4.5 pb-6.5">
            <DataListView
              controller={offers}
              expand
              loadingCentred
              contentBuilder={(found) => (
                <div className="space-y-3">
                  {found.map((offer) => (
                    <OfferCard
                      key={offer.id}
                      {...offer}
                      claimLabel={claim.label}
                      onClaim={() => openActivityLink(claim.linkType, offer.id)}
                      onShare={() => shareOffer(offer.title, () => fetchAddress(offer.id))}
                    />
                  ))}
                </div>
              )}
            />
          </div>
        </PullRefreshWrapper>
      </PageFrame>
    )
  }
}

/**
 * `title` here is the large heading inside the page, apart from the one in the app bar: "吃喝玩乐"
 * under "美团优惠", for example.
 */
interface OfferBannerProps {
  title: string
  text: string
  /** Of its background, from corner to corner. */
  colours: string
}

/**
 * The discs reach beyond the edges and are cut off by `overflow-hidden`; they are placed against
 * the header, which must therefore stay `relative`.
 */
function OfferBanner({ title, text, colours }: OfferBannerProps) {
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
