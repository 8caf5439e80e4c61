/*
 * Draws a panel for new users with a title line, a red packet on the left and a scrolling row of
 * goods on the right. The button in the title line and the packet each open a link of their own,
 * while every product leads to the zero-buy page. Colours come from one palette, made from the
 * theme's primary colour and the dark setting. The goods load separately, so the rest of the panel
 * does not wait for them.
 */
import { observer } from 'mobx-react-lite'
import { openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { GiftMoneyGoods } from '#/services/activities/GiftMoneyGoods.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { presentTheme } from '#/ui/style/themes.ts'
import { newUserZonePalette } from './newUserZonePalette.ts'
import { useZeroPriceGoods } from './useZeroPriceGoods.ts'

interface NewUserZoneProperty {
  /** Takes the place of the title. */
  titleImg?: string
  /**
   * Still needed beside a title picture, as its alternative text.
   */
  title?: string
  btnText?: string
  linkType?: number
  url?: string
  packetImg?: string
  /**
   * The packet's own link, apart from linkType and url, which belong to the button in the title
   * line.
   */
  packetLinkType?: number
  packetUrl?: string
  style?: ComponentStyle
}

/** What new users get: a red packet, or goods that cost them next to nothing. */
export const DiyNewUserZone = observer(function DiyNewUserZone({
  property,
}: {
  property: NewUserZoneProperty
}) {
  // These defaults stand in for missing values only; an empty string from the operator is kept and
  // shows as an empty title or button.
  const { titleImg, title = '新人福利专区', btnText = '去抢名额', packetImg, style } = property
  const { linkType, url, packetLinkType, packetUrl } = property
  const goods = useZeroPriceGoods()
  // Theme and dark setting are read while rendering, inside observer, so that the panel can follow
  // them when they are observable.
  const palette = newUserZonePalette(presentTheme().primary, isDarkTheme())
  const border = `1px solid ${palette.line}`
  // Shared by the title line's button and the round mark between packet and goods, so the two keep
  // the same colours.
  const button = { background: palette.button, color: palette.onButton }
  // The lower row gives the packet and the goods 42 and 58 parts of what the round mark and the
  // gaps leave. With 338px inside, 22px for the mark and two gaps of 8px leave 300px: 126px and
  // 174px. Without a packet picture an empty bordered box holds its place.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <div
        className="rounded-xl p-3"
        style={{ background: `linear-gradient(${palette.top}, ${palette.bottom})`, border }}
      >
        <div className="mb-2.5 flex items-center justify-between gap-2">
          {titleImg ? (
            <NetworkImageView
              address={titleImg}
              alt={title}
              height={26}
              fit="contain"
              alignment="left"
              className="min-w-0 flex-1"
            />
          ) : (
            <h2 className="truncate font-bold text-[15px]" style={{ color: palette.title }}>
              {title}
            </h2>
          )}
          <button
            type="button"
            className="finger-sized shrink-0 rounded-full px-3 py-1 text-xs active:opacity-60"
            style={button}
            onClick={() => openDiyLinkWithLogin({ linkType, url })}
          >
            {btnText}
          </button>
        </div>
        <div className="flex items-center gap-2">
          <button
            type="button"
            aria-label="红包"
            className="h-22 min-w-0 flex-42 active:opacity-60"
            onClick={() => openDiyLinkWithLogin({ linkType: packetLinkType, url: packetUrl })}
          >
            {packetImg ? (
              <NetworkImageView address={packetImg} height={88} fit="contain" />
            ) : (
              <span className="block h-full rounded-xl bg-surface/50" style={{ border }} />
            )}
          </button>
          <span className="grid size-5.5 shrink-0 place-items-center rounded-full text-[11px]" style={button}>
            或
          </span>
          <div className="flex h-29.5 min-w-0 flex-58 gap-2 scroll-x">
            {goods?.map((item, index) => (
              <BuildNewUserZoneGoods key={index} goods={item} />
            ))}
          </div>
        </div>
      </div>
    </BuildDiyStyledContainer>
  )
})

/**
 * The price is fixed at 0.01, with startPrice beside it as the list price. A tap does not depend
 * on the product.
 */
function BuildNewUserZoneGoods({ goods: { img, title, startPrice } }: { goods: GiftMoneyGoods }) {
  return (
    <button
      type="button"
      className="w-21 shrink-0 rounded-lg bg-surface p-1 text-left active:opacity-60"
      onClick={() => pushNamedRoute('/zeroBuyPage')}
    >
      <NetworkImageView
        address={img && `${img}_310x310`}
        alt={title}
        width={76}
        height={76}
        className="mb-1 rounded-md"
      />
      <BuildPriceText price={0.01} listPrice={startPrice} signSize={10} priceSize={14} />
    </button>
  )
}
