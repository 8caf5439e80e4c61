/*
 * Lays out shared goods as a poster: logo and title, prices with sales, rebate, picture, and at
 * the foot an invitation to scan. It keeps no state; the caller passes the goods, the link and the
 * invite code, and through `ref` gets the element that is turned into a picture. The link may be
 * missing, so the poster can be drawn before it has come. As nothing can be tapped in a picture,
 * the rebate badge is set not to react.
 */
import type { Ref } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { goodsDisplayTitle, salesText } from '#/ui/goods/goodsTexts.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { QrCode } from '#/ui/picture/QrCode.tsx'
import { ownRoles } from '#/ui/style/mixColours.ts'
import { posterLogo, type SharedGoods } from './goodsShareAddress.ts'

interface GoodsPosterProps {
  goods: SharedGoods
  /** Without one, the poster has no QR code. */
  shareLink?: string
  /**
   * "" leaves its line out of the invitation.
   */
  inviteCode: string
  /**
   * Set on the outermost element, so that a picture of it takes in the padding and the `paper`
   * colours.
   */
  ref: Ref<HTMLDivElement>
}

/** Friends see it as a picture: it looks the same in every theme, and in the dark. */
const paper = {
  ...ownRoles({ '--main': '#ff5000', '--text': '#000000', '--muted': '#707070' }),
  background: '#ffffff',
  color: '#000000',
}

const logo = assetUrl('assets/images/logo.svg')

/** What the goods are and cost, with a QR code that leads to them. */
export function GoodsPoster({ goods, shareLink, inviteCode, ref }: GoodsPosterProps) {
  const sales = salesText(goods.sales, (count) => `已售${count}件`)
  return (
    <div ref={ref} className="space-y-2.5 p-4" style={paper}>
      <div className="flex items-center gap-1.5">
        <img
          src={assetUrl(`assets/images/mall/${posterLogo(goods.platform)}`)}
          alt=""
          className="size-3.5 rounded-full"
        />
        <BuildTitleText text={goodsDisplayTitle(goods)} fontSize={16} />
      </div>
      <BuildPriceText
        price={goods.endPrice}
        listPrice={goods.startPrice}
        listPriceSign="原价 "
        signSize={16}
        priceSize={24}
      >
        {sales && <span className="text-muted text-xs">{sales}</span>}
      </BuildPriceText>
      <div className="flex empty:hidden">
        <BuildRebateBadge rebate={goods.feePlatform} fontSize={12} tappable={false} />
      </div>
      {goods.img && (
        <NetworkImageView
          data-optional
          address={goods.img}
          className="aspect-square rounded-2xl data-[state=failed]:hidden"
        />
      )}
      {shareLink && <ScanInvitation shareLink={shareLink} inviteCode={inviteCode} />}
    </div>
  )
}

/**
 * The logo lies over the middle of the code and hides some of it: at 24 of 120 pixels a side,
 * about 4% of the area. The high error correction lets scanners restore that; with a lower `ecc`
 * or a larger logo the code may become unreadable.
 */
function ScanInvitation({ shareLink, inviteCode }: { shareLink: string; inviteCode: string }) {
  // Either description may be missing: the star stands only between two.
  const { appName, appDesc1, appDesc2 } = appGlobals.config.appInfo
  return (
    <div className="flex items-center gap-3 pt-1">
      <div className="min-w-0 flex-1 space-y-2">
        <p className="flex items-center gap-2 font-bold text-xl">
          <img src={logo} alt="" className="size-7.5 rounded-[5px]" />
          {appName}
        </p>
        <p>{[appDesc1, appDesc2].filter(Boolean).join('★')}</p>
        {inviteCode && <p className="font-bold">邀请码：{inviteCode}</p>}
      </div>
      <div className="text-center font-bold">
        <div className="relative">
          <QrCode text={shareLink} ecc="high" className="size-30" />
          <img src={logo} alt="" className="absolute inset-0 m-auto size-6 rounded-[4px]" />
        </div>
        扫码领券购买
      </div>
    </div>
  )
}
