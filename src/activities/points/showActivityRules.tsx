import type { ReactNode } from 'react'
import { pushView } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Barrier } from '#/ui/dialogs/Barrier.tsx'
import { useDialogPanel } from '#/ui/dialogs/useDialogPanel.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'

/** Tells how points are earned and what they are good for. */
export function showActivityRules() {
  pushView(<ActivityRulesDialog />, { seeThrough: true })
}

function ActivityRulesDialog() {
  const close = useClose()
  const { pointsAlias: points, config } = appGlobals
  return (
    <div className="relative flex h-full flex-col items-center gap-4 px-4 pt-[calc(var(--inset-top)+min(100px,12vh))] pb-[calc(var(--inset-bottom)+24px)]">
      <Barrier dismissible={false} />
      <div
        {...useDialogPanel()}
        className="relative min-h-0 space-y-4 overflow-y-auto rounded-2xl bg-surface p-5 leading-relaxed outline-none transition-opacity duration-200 starting:opacity-0"
      >
        <h2 className="mb-6 text-center font-bold text-base">活动规则</h2>
        <Rule title={`1.你可以通过完成签到和每日任务来获取${points}；`} />
        <Rule title="2.如何完成签到：">
          {`每日首次点击赚${points}，则自动签到并获得${points}；\n7天为一个签到周期，每完成7天签到，自动开启新的周期；\n签到中断，则从第一天开始重新计算（断签无法补签）；\n连续签到3天和7天，可获得更多的奖励。`}
        </Rule>
        <Rule title="3.如何完成每日任务：">
          {`你可以在赚${points}页面的每日任务中，查看所有可参与的任务，按照任务说明完成任务即可领取${points}奖励；\n每日任务`}
          <span className="text-main">需当天领取奖励</span>，逾期不领则第二天清空奖励。
        </Rule>
        <Rule title={`4.如何使用${points}奖励：`}>
          {`获得的${points}可在${points}商城兑换现金红包及兑换商品补贴。`}
        </Rule>
        <Rule title={`本规则最终解释权在法律允许范围内，归${config.appInfo.appName}所有`} />
      </div>
      <RoundButton icon="close" label="关闭" className="relative size-12 shrink-0" onTap={() => close()} />
    </div>
  )
}

function Rule({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <section className="whitespace-pre-line">
      <h3 className="font-bold">{title}</h3>
      {children}
    </section>
  )
}
