/*
 * Shows the inputs for one address. They display `form.draft` and hand each change back to the
 * form, which changes the draft in place; MobX then renders the fields again. The region is not
 * typed but chosen through `chooseArea`.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { FieldRow } from '#/ui/form/FieldRow.tsx'
import { Switch } from '#/ui/form/Switch.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import type { AddressForm } from './AddressForm.ts'

interface AddressFieldsProps {
  /**
   * The page owns the form and saves it; nothing typed is kept here, so `save` finds every change
   * in the draft.
   */
  form: AddressForm
  /** Names the switch that makes the address the default. */
  defaultLabel: string
}

/**
 * `observer` is what makes changes to the draft visible: without it, a region chosen in the picker
 * would reach the draft but not the screen.
 */
export const AddressFields = observer(function AddressFields({ form, defaultLabel }: AddressFieldsProps) {
  // Reading these while rendering subscribes the component to them. `areaId` is left out because
  // it isn't shown; the picker sets it together with `areaName`, and `save` sends the id, not the
  // name.
  const { name, mobile, areaName, detailAddress, defaultStatus } = form.draft
  return (
    <div className="divide-y divide-line rounded-xl bg-surface px-4">
      <FormRow icon="person" label="收货人">
        <BuildInputField
          value={name}
          label="收货人"
          hint="请填写收货人姓名"
          autoComplete="name"
          onChange={(text) => form.edit({ name: text })}
        />
      </FormRow>
      <FormRow icon="phone" label="手机号码">
        <BuildInputField
          value={mobile}
          label="手机号码"
          hint="请填写手机号码"
          inputMode="tel"
          autoComplete="tel"
          onChange={(text) => form.edit({ mobile: text })}
        />
      </FormRow>
      <FormRow icon="location" label="所在地区">
        <button
          type="button"
          aria-label={`所在地区 ${areaName}`}
          className="flex min-h-10 min-w-0 flex-1 items-center gap-2 text-left active:opacity-60"
          onClick={() => form.chooseArea()}
        >
          <span className={`min-w-0 flex-1 ${areaName ? '' : 'text-muted'}`}>
            {areaName || '请选择省/市/区'}
          </span>
          <Icon name="chevronRight" size={18} colour="var(--faint)" />
        </button>
      </FormRow>
      <FormRow icon="house" label="详细地址">
        <BuildInputField
          value={detailAddress}
          label="详细地址"
          hint="街道、楼牌号等"
          autoComplete="street-address"
          onChange={(text) => form.edit({ detailAddress: text })}
        />
      </FormRow>
      <FormRow icon="star" label={defaultLabel}>
        <span className="flex-1" />
        <Switch label={defaultLabel} on={defaultStatus} onChange={(on) => form.edit({ defaultStatus: on })} />
      </FormRow>
    </div>
  )
})

function FormRow({ icon, label, children }: { icon: IconName; label: string; children: ReactNode }) {
  // The minimum width lets the inputs start at the same place and grows with the letters: at a
  // scale of 1 it is 68px, at 1.5 it is 90px. A longer label may exceed it, since it does not
  // shrink.
  return (
    <FieldRow className="min-h-14 gap-2 py-2 text-[15px]">
      <Icon name={icon} size={20} colour="var(--muted)" />
      <span className="min-w-[max(68px,60px*var(--letter-scale,1))] shrink-0">{label}</span>
      {children}
    </FieldRow>
  )
}
