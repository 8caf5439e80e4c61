import { observer } from 'mobx-react-lite'
import { AgreementLinks } from '#/ui/dialogs/AgreementLinks.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { AgreementConsent } from './AgreementConsent.tsx'

export const AgreementRow = observer(function AgreementRow({ consent }: { consent: AgreementConsent }) {
  const { agreed } = consent
  return (
    <div className="text-muted text-xs leading-5">
      <label className="finger-sized inline-flex items-center gap-1.5 has-focus-visible:outline-2">
        <input type="checkbox" className="sr-only" checked={agreed} onChange={() => consent.toggle()} />
        <Icon name={agreed ? 'checkDisc' : 'circle'} size={16} colour={agreed ? 'var(--main)' : undefined} />
        我已阅读并同意
      </label>
      <AgreementLinks />
    </div>
  )
})
