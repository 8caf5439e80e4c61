/*
 * Shows one dialog for two platforms, whose logo, wording and way to authorise come from a table.
 * The main button runs the authorisation and closes the dialog with its result, true or false. The
 * second button appears only when the caller passes a way to buy without it, and closes the dialog
 * without a result.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Button } from '#/ui/form/Button.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'
import { authorisePdd, authoriseTaobao } from './authorisePlatform.ts'

/**
 * The `texts` are keys of the app's configured texts, in the order title, description, label of
 * the second button. `as const` keeps them literal, so that they can index `appInfo`.
 */
const platforms = {
  tb: {
    logo: assetUrl('assets/images/mall/tb.svg'),
    name: '淘宝',
    action: '确认授权',
    authorise: authoriseTaobao,
    texts: ['tbAuthTitle', 'tbAuthDesc', 'tbAuthBottom'],
  },
  pdd: {
    logo: assetUrl('assets/images/mall/pdd.svg'),
    name: '拼多多',
    action: '前往拼多多授权',
    authorise: authorisePdd,
    texts: ['pddAuthTitle', 'pddAuthDesc', 'pddAuthBottom'],
  },
} as const

interface PlatformAuthDialogProps {
  platform: keyof typeof platforms
  /** Buys without the authorisation. The question stays until something has opened. */
  buyDirectly?: () => Promise<boolean>
}

/** Asks for the authorisation and closes with how it went. */
export const PlatformAuthDialog = observer(function PlatformAuthDialog(props: PlatformAuthDialogProps) {
  const { platform, buyDirectly } = props
  const close = useClose()
  const [isBuying, setBuying] = useState(false)
  const { logo, name, action, authorise, texts } = platforms[platform]
  const [title, description, bottom] = texts.map((text) => appGlobals.config.appInfo[text])
  // Closes after a failure too, with false; the dialog offers no second try.
  const run = async () => close(await authorise())
  async function runDirectly() {
    // Disables the second button while the purchase starts, so that another tap can't start one
    // more.
    setBuying(true)
    // On false the dialog stays open and the button works again.
    if (await buyDirectly?.()) close()
    setBuying(false)
  }
  return (
    <div className="-mx-2.5 flex flex-col items-center gap-2 text-center">
      <div className="flex items-center gap-2">
        <AssetPicture name="logo.svg" width={38} className="rounded-full" />
        <AssetPicture name="assets/svg/exchange.svg" width={38} colour="var(--main)" />
        <img src={logo} alt={name} className="size-9.5 rounded-full" />
      </div>
      <h2 className="line-clamp-1 font-semibold text-base">{title}</h2>
      <p className="line-clamp-2 text-balance text-muted">{description}</p>
      <Button size="wide" className="mt-2" onClick={run}>
        {action}
      </Button>
      {buyDirectly && (
        <Button size="wide" look="plain" className="-my-3" disabled={isBuying} onClick={runDirectly}>
          {bottom}
        </Button>
      )}
    </div>
  )
})
