/*
 * Draws the consent checkbox from the shared AgreementConsent, so a consent given in its dialog
 * ticks the box here as well.
 */
import { observer } from 'mobx-react-lite'
import { AgreementLinks } from '#/ui/dialogs/AgreementLinks.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { AgreementConsent } from './AgreementConsent.tsx'

export const AgreementRow = observer(function AgreementRow({ consent }: { consent: AgreementConsent }) {
  const { agreed } = consent
  // The real checkbox is visible to screen readers only, and the icon shows its state. The links
  // stand outside the label, so that opening one doesn't toggle the consent.
  return (
    <p className="pl-5.5 text-muted text-xs leading-5">
      <label className="finger-sized rounded has-focus-visible:outline-2">
        <input type="checkbox" className="sr-only" checked={agreed} onChange={() => consent.toggle()} />
        <Icon
          name={agreed ? 'checkDisc' : 'circle'}
          size={16}
          colour={agreed ? 'var(--main)' : undefined}
          className="-mt-0.5 mr-1.5 -ml-5.5 inline"
        />
        我已阅读并同意
      </label>
      <AgreementLinks />
    </p>
  )
})
