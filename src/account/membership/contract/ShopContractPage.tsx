/*
 * Shows a contract under a title bar, with a button below it if the contract has to be read. The
 * state loads the document and counts the reading time down in the shared contractReading, from
 * which the button takes the time left. A tap on the enabled button marks the contract as read and
 * closes the page with true; leaving in another way does not set that mark.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose, useEntry } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ContractDocumentView } from './ContractDocumentView.tsx'
import { contractReading } from './contractReading.ts'
import { ShopContractPageState } from './ShopContractPageState.ts'

/** Shows a contract. The one that every member signs has to be read first; the page closes with true then. */
export function ShopContractPage({ args }: { args: ArgumentsOf<'/shopContractPage'> }) {
  const entry = useEntry()
  const state = usePageState((closed) => new ShopContractPageState(args, entry, closed))
  const { contract } = state
  return (
    <PageFrame
      topBar={<BuildAppBar title={state.title} />}
      bottomButton={state.isToBeRead && <ReadButton state={state} />}
    >
      <DataListView
        controller={contract}
        loadingCentred
        contentBuilder={(file) => (
          <ContractDocumentView
            contract={file}
            currentPage={state.currentPage}
            onPage={(index) => state.showPage(index)}
            onFailure={() => state.giveUp()}
          />
        )}
      />
    </PageFrame>
  )
}

/**
 * An observer of its own, so that the ticks of the countdown redraw the button and not the page
 * around it.
 */
const ReadButton = observer(function ReadButton({ state }: { state: ShopContractPageState }) {
  const close = useClose()
  const { timeLeft } = contractReading
  function finishContractReading() {
    contractReading.finish()
    close(true)
  }
  // The label shows whole seconds, cut off: 5900 ms gives 5, and 900 ms gives 0 with the button
  // still disabled. The status is checked too, because timeLeft is 0 from the start for a user who
  // has read the contract before, even while the document is loading.
  return (
    <BottomSafeButton
      label={timeLeft > 0 ? `阅读完成(${Math.trunc(timeLeft / 1000)})` : '阅读完成'}
      enabled={timeLeft === 0 && state.contract.status === 'ready'}
      height={44}
      cornerRadius={25}
      onTap={finishContractReading}
    />
  )
})
