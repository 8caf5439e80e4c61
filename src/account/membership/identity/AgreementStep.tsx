/*
 * Shows the second step of the identity check in one of two forms. With a contractPath it links to
 * the signed contract; without one it offers a checkbox and a link to the contract that is to be
 * agreed to. The checkbox and its link go through the shared state, while the signed contract is
 * opened from here.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { ShopIdentityVerifyState } from './ShopIdentityVerifyState.ts'
import { Step } from './Step.tsx'

export const AgreementStep = observer(function AgreementStep({ state }: { state: ShopIdentityVerifyState }) {
  const { contractPath } = state
  return (
    <Step title="2.签署协议" isDone={state.agreementDone}>
      {contractPath ? <SignedContract url={contractPath} /> : <Agreement state={state} />}
    </Step>
  )
})

const link = 'finger-sized wrap-anywhere text-left text-main active:opacity-60'

/**
 * The box shows agreementTicked, so a tap changes it only if toggleAgreement changes the state.
 */
const Agreement = observer(function Agreement({ state }: { state: ShopIdentityVerifyState }) {
  return (
    <p className="flex flex-wrap items-center">
      <label className="finger-sized flex items-center gap-2">
        <input
          type="checkbox"
          className="size-4.5 accent-main"
          checked={state.agreementTicked}
          onChange={() => state.toggleAgreement()}
        />
        我已阅读并同意
      </label>
      <button type="button" className={link} onClick={() => void state.openAgreementContract()}>
        《加盟服务合同》
      </button>
    </p>
  )
})

function SignedContract({ url }: { url: string }) {
  // The title does more than name the contract: because it is passed, ShopContractPage takes the
  // contract as signed and shows neither countdown nor button.
  const title = contractName(url)
  return (
    <p>
      查看
      <button
        type="button"
        className={link}
        onClick={() => void pushNamedRoute('/shopContractPage', { url, title })}
      >
        《电子协议{title}》
      </button>
    </p>
  )
}

/** The name of the file at an address, without its ending: https://host/a/contract-12.pdf?sign=x → contract-12 */
function contractName(address: string): string {
  // The query and fragment go first, so that a slash or dot in them isn't taken for part of the
  // file's name.
  const [path = ''] = address.split(/[?#]/)
  // Only the last ending is cut: /a/b.c.pdf gives b.c. An address that ends in a slash gives an
  // empty name.
  return (path.split('/').at(-1) ?? '').replace(/\.[^.]*$/, '')
}
