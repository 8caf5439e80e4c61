import { Icon } from '#/ui/icons/Icon.tsx'

/** The last row of a shortened list: a tap shows the rest. */
export function MoreRow({ text, onTap }: { text: string; onTap: () => void }) {
  return (
    <button
      type="button"
      className="mt-2 flex min-h-9 w-full items-center justify-center gap-1 rounded-lg bg-main/8 font-medium text-[13px] text-main active:opacity-60"
      onClick={onTap}
    >
      {text}
      <Icon name="chevronRight" size={14} />
    </button>
  )
}
