/*
 * Lets the user sign in for the day and shows the rewards and past sign-ins. The page state holds
 * two values that load separately, the configuration and the records, and each has its own
 * `DataListView`. A tap on the button runs `signInToday` in the state, which updates the
 * configuration, and the new value comes back down through `contentBuilder`.
 */
import type { ReactNode } from 'react'
import { formatMallDateTime } from '#/lib/times.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { SignConfig } from '#/services/mall/MemberSignService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useNewDay } from '#/ui/useNewDay.ts'
import { BalanceCard } from '../wallet/BalanceCard.tsx'
import { MallSignInPageState } from './MallSignInPageState.ts'

/** The daily sign-in, which brings points. */
export function MallSignInPage() {
  const state = usePageState(() => new MallSignInPageState())
  // These are the holders, not what they have loaded. They are passed on whole, and the content
  // builders receive the loaded values.
  const { config, records } = state
  // On another day `start` also drops yesterday's signed mark, so the button offers signing in
  // again before the server has replied.
  useNewDay(() => state.start())
  return (
    <PageFrame topBar={<BuildAppBar title="每日签到" />}>
      <div className="h-full overflow-y-auto pb-(--inset-bottom)">
        <div>
          <DataListView
            controller={config}
            contentBuilder={(today) => (
              <TodayAndRewards config={today} onSignIn={() => state.signInToday()} />
            )}
          />
        </div>
        <Card title="签到记录">
          <DataListView
            controller={records}
            emptyView={<p className="py-6 text-center text-muted">暂无签到记录</p>}
            contentBuilder={(signIns) => (
              <ul className="divide-y divide-line">
                {signIns.map(({ createTime, point }, index) => (
                  <li key={index} className="flex justify-between gap-4 py-2.5">
                    <span>{formatMallDateTime(createTime)}</span>
                    <span className="text-main">+{point}积分</span>
                  </li>
                ))}
              </ul>
            )}
          />
        </Card>
      </div>
    </PageFrame>
  )
}

/**
 * The button only looks faded after signing in. It stays enabled, since `signInToday` answers a
 * further tap with a toast. Without reward rules the second card is left out, heading included.
 */
function TodayAndRewards({ config, onSignIn }: { config: SignConfig; onSignIn: () => void }) {
  // `totalDay` may be ahead of the server for a moment: after a successful sign-in the state
  // raises it by itself, say from 4 to 5, and then loads the configuration again.
  const { hasSigned, totalDay, rewardRules } = config
  return (
    <>
      <BalanceCard>
        <div className="flex flex-1 flex-col items-center gap-4 py-2">
          <p className="font-medium text-base">已连续签到 {totalDay} 天</p>
          <button
            type="button"
            className={`h-11 w-30 rounded-full font-semibold text-[15px] active:opacity-80 ${hasSigned ? 'bg-on-main/30 text-on-main/70' : 'bg-on-main text-main'}`}
            onClick={onSignIn}
          >
            {hasSigned ? '已签到' : '立即签到'}
          </button>
        </div>
      </BalanceCard>
      {rewardRules.length > 0 && (
        <Card title="签到奖励">
          <ul className="flex flex-wrap gap-2 pt-3 pb-1">
            {rewardRules.map(({ day, point }, index) => (
              <li key={index} className="rounded-full bg-main/10 px-3 py-1.5 text-main text-xs">
                第{day}天 +{point}积分
              </li>
            ))}
          </ul>
        </Card>
      )}
    </>
  )
}

/**
 * The frame shared by the rewards and the records. It brings no space between heading and content,
 * so the content sets its own.
 */
function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className="mx-3 mb-3 rounded-xl bg-surface p-4">
      <h2 className="font-semibold text-[15px]">{title}</h2>
      {children}
    </section>
  )
}
