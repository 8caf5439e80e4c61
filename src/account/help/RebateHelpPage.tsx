/*
 * Lays out a fixed tutorial as two cards on a coloured page: the three steps for a product, then
 * the two steps for a message from a group. The page itself holds no state; the small components
 * below it carry the shared look, so the texts stay readable in one place. The application's name
 * comes from the configuration, and the one control in the content is a logo that opens a video.
 */
import type { ReactNode } from 'react'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'
import { TapArea } from '#/ui/TapArea.tsx'

/** How to get a rebate, in three steps, and again for offers from WeChat groups. */
export function RebateHelpPage() {
  // Read anew on each render, but nothing here subscribes to it: a name that changes while the
  // page is open shows with the next render.
  const { appName } = appGlobals.config.appInfo
  return (
    <PageFrame
      topBar={<BuildAppBar title="返利教程" color="var(--on-main)" />}
      backgroundColor="var(--main)"
      statusBarIconBrightness="light"
    >
      <div className="h-full overflow-y-auto px-2 pb-[calc(var(--inset-bottom)+20px)] text-center text-2xl text-on-main">
        <div className="mx-auto mt-2.5 size-21 rounded-[28px] bg-surface p-0.5">
          <AssetPicture name="logo" width={80} className="rounded-[26px]" />
        </div>
        <h1 className="mt-7.5">
          “简单<b className="text-[#ffe082]">三步</b>，轻松领红包”
        </h1>
        <Card>
          <Step number="一">
            {' 打开 '}
            <Strong>淘宝、京东、拼多多、唯品会、抖音、任何直播间</Strong> 任意一款你想要的商品
          </Step>
          <Platforms />
          <Step number="二">
            点击右上角 <Strong>分享</Strong>，然后点击 <Strong>复制链接 </Strong>
          </Step>
          <Picture name="copy-link" width={336} height={150} />
          <Step number="三">
            打开 <Strong>{appName}</Strong> 领取优惠
          </Step>
          <Picture name="open-app" width={600} height={250} />
        </Card>
        <h2 className="mt-7.5">隐藏福利！</h2>
        <p className="mt-2.5 text-xl">
          <b>"微信群"</b>也可以领返利
        </p>
        <Card>
          <p className="text-center">
            很多小伙伴加入了各种发布优惠福利的微信群，
            <Strong>一定要记得，除了薅羊毛，还可以再领一次返利哦~</Strong>
          </p>
          <Step number="一">
            长按复制微信群里的<Strong> 整条消息</Strong>
          </Step>
          <Step number="二">
            打开 <Strong>{appName}</Strong>，再领一次返利
          </Step>
        </Card>
      </div>
    </PageFrame>
  )
}

/**
 * Sets alignment and text size again, because the page around it is centred and large. The gaps
 * come from space-y-5, which reaches direct children only, so steps and pictures are passed side
 * by side and not in a wrapper.
 */
function Card({ children }: { children: ReactNode }) {
  return (
    <section className="mx-2.5 mt-7.5 space-y-5 rounded-[10px] bg-surface px-4 py-4.5 text-left text-sm text-text leading-relaxed">
      {children}
    </section>
  )
}

/**
 * The content sits in a paragraph, so it has to be inline: text and Strong fit, but a block such
 * as Picture's neighbour Platforms, which is a div, belongs between two steps.
 */
function Step({ number, children }: { number: string; children: ReactNode }) {
  return (
    <p>
      <span className="text-base text-main">【{number}】</span>
      {children}
    </p>
  )
}

function Strong({ children }: { children: ReactNode }) {
  return <b className="text-main">{children}</b>
}

/**
 * The width and height are those of the drawing, not of the screen. As attributes they tell the
 * browser the proportions, such as 336 to 150, before the file has arrived, while w-full stretches
 * the picture to the card. The empty alt keeps it from screen readers, since the step above says
 * the same.
 */
function Picture({ name, ...size }: { name: string; width: number; height: number }) {
  return <img src={assetUrl(`assets/images/help/${name}.svg`)} alt="" {...size} className="w-full" />
}

/** The logos of the platforms. Vipshop's opens a video, as coupons are harder to find there. */
function Platforms() {
  // Only the file name is passed on; HelpVideoPage puts settings.helpVideoUrl in front of it.
  const openVideo = () => pushNamedRoute('/helpVideo', { title: '唯品会领券帮助', url: 'viphelp.mp4' })
  return (
    <div className="flex justify-center gap-2.5">
      <Platform name="tb" />
      <Platform name="jd" />
      <Platform name="pdd" />
      <TapArea pressScale aria-label="唯品会领券帮助" onTap={openVideo}>
        <Platform name="vip" />
      </TapArea>
      <Platform name="dy" />
    </div>
  )
}

/**
 * The name is a file in the mall folder of the assets, so a new platform needs its picture there.
 */
function Platform({ name }: { name: string }) {
  return <AssetPicture name={`mall/${name}`} width={32} className="rounded-lg" />
}
