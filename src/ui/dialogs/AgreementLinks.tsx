/*
 * Links to the two agreements, for use alone or together in a sentence. Both take their address
 * from the app's config and go through AgreementLink, which carries it as href but opens the
 * document with the function it is given.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import { openPrivacyPolicy, openUserAgreement } from '#/ui/page/openAgreement.ts'

/** "《用户服务协议》和《…隐私政策》", to stand inside a sentence. */
export function AgreementLinks() {
  // The inline-block moves 和 to the next line together with the second title when the line is too
  // short.
  return (
    <>
      <UserAgreementLink />
      <span className="inline-block">
        和<PrivacyPolicyLink />
      </span>
    </>
  )
}

export const UserAgreementLink = observer(function UserAgreementLink() {
  return (
    <AgreementLink address={appGlobals.config.appInfo.userUrl} open={openUserAgreement}>
      《用户服务协议》
    </AgreementLink>
  )
})

export const PrivacyPolicyLink = observer(function PrivacyPolicyLink() {
  const { appName, privacyUrl } = appGlobals.config.appInfo
  return (
    <AgreementLink address={privacyUrl} open={openPrivacyPolicy}>
      《{appName}隐私政策》
    </AgreementLink>
  )
})

function AgreementLink(props: { address: string; open: () => void; children: ReactNode }) {
  return (
    <a
      href={props.address}
      className="text-main"
      onClick={(event) => {
        // Without this the browser would also follow href and leave the current page.
        event.preventDefault()
        props.open()
      }}
    >
      {props.children}
    </a>
  )
}
