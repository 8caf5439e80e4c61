/*
 * Fills the rules dialog with the text about earning and spending points. The name of the points
 * and of the app come from `appGlobals`, so the wording follows the configuration.
 */
import type { ReactNode } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import { showRules } from '../showRules.tsx'

/** Shows how points are earned and what they are good for. */
export function showActivityRules() {
  showRules('活动规则', <ActivityRules />)
}

function ActivityRules() {
  // Renamed because it stands in nearly every sentence below.
  const { pointsAlias: points, config } = appGlobals
  return (
    <>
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
    </>
  )
}

/**
 * `whitespace-pre-line` turns each \n of the texts into a line break; without it they would run
 * together. A rule without children is just its bold title.
 */
function Rule({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <section className="whitespace-pre-line">
      <h3 className="font-bold">{title}</h3>
      {children}
    </section>
  )
}
