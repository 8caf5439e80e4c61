/*
 * Lays out the points header, the sign-in strip and the list of daily tasks. One page state owns
 * the loaders behind all three; the page reads them and passes taps and reloads back. Each task
 * row receives a callback that carries its own task, so the state needs no notion of a selected
 * row.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useNewDay } from '#/ui/useNewDay.ts'
import { PointsActionHeader } from '../points/PointsActionHeader.tsx'
import { PointsPageFrame } from '../points/PointsPageFrame.tsx'
import { SignInStrip } from './SignInStrip.tsx'
import { UserTaskPageState } from './UserTaskPageState.ts'
import { UserTaskRow } from './UserTaskRow.tsx'

/** Where points are earned: with the daily sign-in, which opening the page is, and with tasks. */
export const UserTaskPage = observer(function UserTaskPage({ args }: { args: ArgumentsOf<'/userTaskPage'> }) {
  const state = usePageState((closed) => new UserTaskPageState(closed))
  const { tasks } = state
  // start goes in without a wrapper, as do reload and openTaskRedPacketList below. That works
  // because the state binds its methods with autoBind; without it they would lose their "this".
  useNewDay(state.start, appGlobals.userChanges)
  return (
    <PointsPageFrame
      title={`赚${appGlobals.pointsAlias}`}
      showBack={args.showArrowBack === true}
      hasRules
      onReload={state.reload}
    >
      <PointsActionHeader points={state.points} label="换红包" onTap={state.openTaskRedPacketList} />
      <SignInStrip state={state.strip} />
      <section className="rounded-xl bg-surface p-4 pb-1">
        <h2 className="font-bold text-base">每日任务</h2>
        <DataListView
          controller={tasks}
          contentBuilder={(daily) => (
            <ul className="divide-y divide-line">
              {daily.map((task) => (
                <UserTaskRow key={task.id} task={task} onTap={() => state.runUserTaskAction(task)} />
              ))}
            </ul>
          )}
        />
      </section>
    </PointsPageFrame>
  )
})
