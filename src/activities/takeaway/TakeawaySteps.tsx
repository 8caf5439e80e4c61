/*
 * Draws the way to a rebate as three pictures with captions, joined by arrows: claim the packet,
 * order in the platform's mini program, come back for the money. The platform changes just the
 * middle step.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { type TakeawayPlatform, takeawayPlatforms } from './takeawayPlatforms.ts'

/**
 * The captions are evaluated here and handed down as children, so this observer tracks the app's
 * name and Step needn't be one.
 */
export const TakeawaySteps = observer(function TakeawaySteps({ platform }: { platform: TakeawayPlatform }) {
  const { icon, shortName } = takeawayPlatforms[platform]
  return (
    <ol className="mt-5 flex px-2">
      <Step picture="new/claim">
        <p>点击下方按钮</p>
        <p>领红包</p>
      </Step>
      <Arrow />
      <Step picture={icon}>
        <p>
          跳转到<span className="text-main">{shortName}</span>
        </p>
        <p>小程序点外卖</p>
      </Step>
      <Arrow />
      <Step picture="logo">
        <p className="line-clamp-2">回{appGlobals.config.appInfo.appName}领返现</p>
        <p>(均返1.8元)</p>
      </Step>
    </ol>
  )
})

/**
 * The steps share the width equally and can shrink below their text's natural width.
 */
function Step({ picture, children }: { picture: string; children: ReactNode }) {
  return (
    <li className="flex min-w-0 flex-1 flex-col items-center gap-1 text-balance text-xs">
      <AssetPicture name={picture} width={48} className="rounded-full" />
      {children}
    </li>
  )
}

function Arrow() {
  return (
    <li aria-hidden="true" className="mt-3">
      <AssetPicture name="assets/svg/arrow.svg" colour="var(--faint)" />
    </li>
  )
}
