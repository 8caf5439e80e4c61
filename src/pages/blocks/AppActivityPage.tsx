/*
 * Draws an activity's main button and, below it, a panel for inviting friends. Both work from the
 * same property: the main button opens it as a link, and the two copy buttons hand it to
 * copyShareWord, once with the operator's text and once without. The panel ends with a line of
 * three steps.
 */
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { copyShareWord } from '#/actions/links/copyShareWord.ts'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { BuildDiyStyledContainer, diyBackground } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { textColourOn } from '#/ui/style/colours.ts'

interface ActivityProperty extends LinkItem {
  buttonLabel?: string
  /** The button beats. */
  isBeat?: boolean
  /**
   * Shown when the setting is missing; only a given value such as false hides the panel.
   */
  showText?: boolean
  /** The text for friends; "#pwd#" stands for the share word. */
  textArea?: string
  textAreaColor?: string
  style?: ComponentStyle
}

/**
 * Each entry pairs a label with the name of its picture in assets/svg. The label is also the React
 * key, so labels must differ. Arrows go before every entry but the first: three steps, two arrows.
 */
const steps = [
  ['分享锁佣', 'share-lock'],
  ['好友下单', 'shopping-bag'],
  ['你赚佣金', 'earn'],
]

/** The way to an activity, and words with which friends get there too. */
export function AppActivityPage({ property }: { property: ActivityProperty }) {
  // In the container's map below, bgColorTheme comes after the style, so the frame is transparent
  // whatever the operator's style says.
  const { buttonLabel = '', isBeat, showText = true, style } = property
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <div className="space-y-6">
        <div className="px-12.5">
          <AppButton
            label={buttonLabel}
            height={60}
            fontSize={22}
            pulse={isBeat}
            onTap={() => openDiyLinkWithLogin(property)}
          />
        </div>
        {showText && <WordsForFriends property={property} />}
      </div>
    </BuildDiyStyledContainer>
  )
}

const WordsForFriends = observer(function WordsForFriends({ property }: { property: ActivityProperty }) {
  // An empty textArea is turned into undefined further down, so the first copy button then makes
  // the same request as the second.
  const { textArea, textAreaColor } = property
  // The text colour is worked out from this background, so both must come from the same value.
  // When diyBackground gives none, both get an empty string.
  const background = diyBackground({ bgColor: textAreaColor }, isDarkTheme()) ?? ''
  return (
    <div
      className="flex h-51 flex-col justify-between rounded-2xl px-4 py-5"
      style={{ background, color: textColourOn(background) }}
    >
      <h2 className="flex items-center justify-center gap-2 text-xl">
        <Sparkle />
        推广素材
        <Sparkle />
      </h2>
      <div className="flex gap-4 *:flex-1">
        <CopyButton label="复制文案" onTap={() => copyShareWord(property, textArea || undefined)} />
        <CopyButton label="仅复制口令" onTap={() => copyShareWord(property)} />
      </div>
      <p className="flex items-center justify-center gap-1 text-[min(16px,4.1vw/var(--letter-scale,1))]">
        {steps.map(([step, picture], index) => (
          <Fragment key={step}>
            {index > 0 && <Icon name="chevronRight" size={14} />}
            <AssetPicture name={`assets/svg/${picture}.svg`} width={16} />
            {step}
          </Fragment>
        ))}
      </p>
    </div>
  )
})

function Sparkle() {
  return <AssetPicture name="assets/svg/sparkle.svg" width={20} />
}

function CopyButton({ label, onTap }: { label: string; onTap: () => void }) {
  return <AppButton label={label} height={40} fontSize={18} fontWeight={400} onTap={onTap} />
}
