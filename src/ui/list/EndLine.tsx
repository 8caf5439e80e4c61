/** The row that closes a list. */
export function EndLine({ text }: { text: string }) {
  const line = <span className="h-px w-14 bg-current opacity-45" />
  return (
    <div className="flex items-center justify-center gap-2 py-6 text-(--on-page,var(--muted))">
      {line}
      {text}
      {line}
    </div>
  )
}
