import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface QuantityStepperProps {
  count: number
  /** 0 lets the user choose none. */
  min?: number
  /** As many as there are, or as one user may buy. */
  max: number
  onChange: (count: number) => void
}

/** How many of an article the user wants. */
export function QuantityStepper({ count, min = 1, max, onChange }: QuantityStepperProps) {
  return (
    <div className="flex items-center">
      <StepButton
        icon="minus"
        label="减少"
        enabled={count > min}
        spends={min === 0}
        onTap={() => onChange(count - 1)}
      />
      <output className="min-w-10 text-center font-medium text-base tabular-nums">{count}</output>
      <StepButton icon="plus" label="增加" enabled={count < max} onTap={() => onChange(count + 1)} />
    </div>
  )
}

interface StepButtonProps {
  icon: IconName
  label: string
  enabled: boolean
  /** It can take goods away, which needs as much care. */
  spends?: boolean
  onTap: () => void
}

function StepButton({ icon, label, enabled, spends, onTap }: StepButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      disabled={!enabled}
      data-spends={spends || undefined}
      className="finger-sized grid size-8 place-items-center rounded-sm bg-fill enabled:active:opacity-60 disabled:text-faint"
      onClick={onTap}
    >
      <Icon name={icon} size={16} />
    </button>
  )
}
