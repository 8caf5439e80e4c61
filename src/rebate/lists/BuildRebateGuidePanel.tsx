/*
 * Shows three steps, joined by arrows, between two headings: open the goods in the platform's app,
 * copy their link, come back here. The caller gives the platform's logo and name, while the name
 * of this app comes from the shared configuration.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { TintedPicture } from '#/ui/picture/TintedPicture.tsx'
import { RedPacketHeading } from '#/ui/redPacket/RedPacketHeading.tsx'

/**
 * `logo` is a file name without folder or ending, and `appName` is put into the first step as it
 * is.
 */
interface PlatformApp {
  logo: string
  appName: string
}

/** How to earn a rebate, and the heading of the goods below. */
export function BuildRebateGuidePanel(app: PlatformApp) {
  return (
    <div className="rounded-t-lg bg-surface px-2 pt-1">
      <RedPacketHeading text="简单三步 轻松领返利" />
      <BuildRebateStepsRow {...app} />
      <RedPacketHeading text="返利推荐" />
    </div>
  )
}

/**
 * An observer of its own, so a change of the configured name redraws the steps and not the
 * headings.
 */
const BuildRebateStepsRow = observer(function BuildRebateStepsRow({ logo, appName }: PlatformApp) {
  const ourName = appGlobals.config.appInfo.appName
  return (
    <ol className="my-1 flex h-[130px] justify-between rounded-lg bg-fill px-1 pt-4">
      <Step picture={`assets/images/new/${logo}.png`}>
        在<Mark>{appName}</Mark>打开
        <br />
        你想要购买的商品
      </Step>
      <Arrow />
      <Step picture="assets/images/new/copy-link.png">
        点击<Mark>分享</Mark>
        <br />
        然后<Mark>复制链接</Mark>
      </Step>
      <Arrow />
      <Step picture="assets/images/logo.png">
        返回<Mark>{ourName}</Mark>
        <br />
        领取返利
      </Step>
    </ol>
  )
})

/**
 * The text never wraps by itself, so lines break only at the `<br />` in the children, and a long
 * app name makes its line wider.
 */
function Step({ picture, children }: { picture: string; children: ReactNode }) {
  return (
    <li className="flex flex-1 flex-col items-center text-center text-xs leading-normal">
      <img src={assetUrl(picture)} alt="" className="mb-1.5 size-14 rounded-full" />
      <p className="whitespace-nowrap">{children}</p>
    </li>
  )
}

function Mark({ children }: { children: ReactNode }) {
  return <span className="text-main">{children}</span>
}

/**
 * The empty text stands in when `assetUrl` gives no address, as `src` is passed a string in either
 * case.
 */
function Arrow() {
  return (
    <TintedPicture
      src={assetUrl('assets/svg/arrow.svg') ?? ''}
      width={24}
      height={24}
      colour="var(--faint)"
      className="mt-4"
    />
  )
}
