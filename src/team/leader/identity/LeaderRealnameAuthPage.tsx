/*
 * Loads the verification record and picks between two contents for it: the identity form while
 * asksForIdentity holds, otherwise the record's status with pull to refresh. Restarting from the
 * status view after a refusal brings the form back, and a submission reloads the record, which
 * decides again. The choice is made in the page state, so this component keeps none of its own.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildLeaderRealnameStatus } from './BuildLeaderRealnameStatus.tsx'
import { IdentityForm } from './IdentityForm.tsx'
import { verification } from './identityPurposes.ts'
import { LeaderRealnameAuthPageState } from './LeaderRealnameAuthPageState.ts'

/** The state of the user's identity verification, or the form for it. */
export function LeaderRealnameAuthPage() {
  const state = usePageState((closed) => new LeaderRealnameAuthPageState(closed))
  // One form object serves for the whole life of the page state, so typed text outlasts a switch
  // between form and status.
  const { realnameRecord, form } = state
  return (
    <PageFrame topBar={<BuildAppBar title="实名认证" />}>
      <DataListView
        controller={realnameRecord}
        loadingCentred
        loadingView={<LoadingOverlay />}
        contentBuilder={(record) =>
          state.asksForIdentity ? (
            <IdentityForm
              form={form}
              button={verification.button}
              onSubmit={() => state.submitLeaderRealnameForm()}
            />
          ) : (
            <PullRefreshWrapper onRefresh={() => realnameRecord.refresh()}>
              <BuildLeaderRealnameStatus
                record={record}
                onRestart={() => state.restartLeaderRealnameAuth()}
              />
            </PullRefreshWrapper>
          )
        }
      />
    </PageFrame>
  )
}
