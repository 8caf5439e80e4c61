/*
 * Leads the user through three steps, the identity card, the agreement and the face check, which
 * all work on one shared state. The submit button appears once the card has loaded, and can be
 * tapped once the face check and the agreement are done. Submitting closes the page, by way of the
 * signature page if no contract is signed yet.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useRetryOnceUserIsKnown } from '#/ui/list/useRetryOnceUserIsKnown.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { AgreementStep } from './AgreementStep.tsx'
import { FaceStep } from './FaceStep.tsx'
import { IdCardStep } from './IdCardStep.tsx'
import { ShopIdentityVerifyState } from './ShopIdentityVerifyState.ts'

/** Has the user prove who they are before they become a member. */
export const ShopAuthPage = observer(function ShopAuthPage() {
  const close = useClose()
  const state = usePageState((closed) => new ShopIdentityVerifyState(closed))
  // The button needs no `idCardDone`, since `faceDone` is true only with complete papers.
  const { card, faceDone, agreementDone } = state
  // The contract is signed on another page.
  useReturnIntoSight(() => void card.refresh())
  // Gives the hook something to run only after a failure, so a card that has loaded or is loading
  // isn't requested again here.
  useRetryOnceUserIsKnown(card.status === 'failed' ? () => card.retry() : undefined)

  /** Who has not signed the contract yet does so now. */
  async function submit() {
    // With a signed contract the right side is never evaluated and the page closes at once.
    // Otherwise it closes only when the signature page gives a truthy result; without one the user
    // stays here.
    if (state.contractPath || (await pushNamedRoute('/signaturePage'))) close()
  }

  return (
    <PageFrame
      topBar={<BuildAppBar title="实名认证" />}
      bottomButton={
        card.status === 'ready' && (
          <BottomSafeButton
            label="提交认证"
            icon="verified"
            enabled={faceDone && agreementDone}
            onTap={submit}
          />
        )
      }
    >
      <DataListView
        controller={card}
        loadingCentred
        contentBuilder={() => (
          <PullRefreshWrapper onRefresh={() => card.refresh()}>
            <div className="flex flex-col gap-3 p-3">
              <IdCardStep state={state} />
              <AgreementStep state={state} />
              <FaceStep state={state} />
            </div>
          </PullRefreshWrapper>
        )}
      />
    </PageFrame>
  )
})
