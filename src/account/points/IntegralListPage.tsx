import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildPointsLogItem } from './BuildPointsLogItem.tsx'
import { PointsLogListState } from './PointsLogListState.ts'

/** "积分明细", by the name that the operator gives to points. */
export const IntegralListPage = observer(function IntegralListPage() {
  const state = usePageState(() => new PointsLogListState())
  return (
    <PageFrame
      topBar={<BuildAppBar title={`${appGlobals.pointsAlias}明细`} />}
      backgroundColor="linear-gradient(var(--glow), var(--page) 280px)"
    >
      <RefreshList
        controller={state.records}
        padding={8}
        itemBuilder={(_, record) => <BuildPointsLogItem record={record} />}
      />
    </PageFrame>
  )
})
