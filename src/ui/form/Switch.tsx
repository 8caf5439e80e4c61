interface SwitchProps {
  label: string
  on: boolean
  onChange: (on: boolean) => void
}

/** Shows `on`. A tap only asks for the other state: whoever uses the switch changes it. */
export function Switch({ label, on, onChange }: SwitchProps) {
  return (
    <button
      type="button"
      role="switch"
      aria-label={label}
      aria-checked={on}
      onClick={() => onChange(!on)}
      className="group finger-sized h-7 w-12 shrink-0 rounded-full bg-faint p-0.5 transition-colors aria-checked:bg-main"
    >
      <span className="block size-6 rounded-full bg-white shadow transition-transform group-aria-checked:translate-x-5" />
    </button>
  )
}
