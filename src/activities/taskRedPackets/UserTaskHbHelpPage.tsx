/*
 * A static tutorial made of three cards: binding a packet from the order page, using it from the
 * list of packets, and finding it afterwards. It loads nothing but its pictures and keeps no
 * state. The small components below carry the repeated markup, so the page reads as text.
 */
import type { ReactNode } from 'react'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'

/** Two ways to use a red packet from tasks. */
export function UserTaskHbHelpPage() {
  return (
    <PageFrame topBar={<BuildAppBar title="红包使用教程" />}>
      <div className="h-full space-y-5 overflow-y-auto px-3 pt-3 pb-[calc(var(--inset-bottom)+20px)]">
        <Method title="方法一：订单页绑定红包">
          <Step picture="order-centre" width={363} height={107}>
            1.进入【<Word>订单中心</Word>】
          </Step>
          <Step picture="open-red-packet" width={364} height={164}>
            2.点击【<Word>领奖励</Word>】
          </Step>
          <Step picture="bind-red-packet" width={336} height={160}>
            3.点击【<Word>去绑定</Word>】
          </Step>
          <Step picture="use-red-packet" width={336} height={180}>
            4.点击【<Word>使用</Word>】
          </Step>
        </Method>
        <Method title="方法二：直接使用红包">
          <Step picture="own-red-packets" width={313} height={235}>
            1.进入【<Word>我的红包</Word>】点击【<Word>使用</Word>】
          </Step>
          <Step picture="redeem-red-packet" width={324} height={235}>
            2.点击【<Word>兑现红包</Word>】
          </Step>
          <Step picture="confirm-use" width={210} height={150}>
            3.点击【<Word>确定</Word>】
          </Step>
        </Method>
        <Method title="使用后如何查看">
          <p>在【订单中心】，点击约返金额旁的红包可查看佣金来源，红包金额随订单佣金一起结算到余额</p>
          <Step picture="reward-shown" width={436} height={212}>
            若订单失效，在有效期的红包将返回
          </Step>
        </Method>
      </div>
    </PageFrame>
  )
}

/**
 * Spaces whatever it is given, so steps and plain paragraphs can be mixed.
 */
function Method({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className="space-y-4 rounded-xl bg-surface p-4 leading-normal">
      <h2 className="text-center font-semibold text-base">{title}</h2>
      {children}
    </section>
  )
}

interface StepProps {
  /**
   * The bare name of an SVG in assets/images/task, without folder or extension.
   */
  picture: string
  /**
   * Width and height are the picture's size in pixels at full scale. Together they give the
   * browser its proportions before it has loaded, so the text below doesn't jump.
   */
  width: number
  height: number
  children: ReactNode
}

/**
 * The rest parameter collects width and height for the image. The classes then shrink it to fit: a
 * picture of 436 by 212 in a space 300 wide becomes about 146 high. Its alt text is empty because
 * the caption already says what to do.
 */
function Step({ picture, children, ...size }: StepProps) {
  return (
    <div>
      <p>{children}</p>
      <img
        src={assetUrl(`assets/images/task/${picture}.svg`)}
        alt=""
        {...size}
        className="mx-auto mt-2 h-auto max-w-full"
      />
    </div>
  )
}

/**
 * Highlights the name of a button or page within a step.
 */
function Word({ children }: { children: string }) {
  return <b className="text-base text-main">{children}</b>
}
