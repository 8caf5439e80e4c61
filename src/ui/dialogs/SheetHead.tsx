import { CloseButton } from './CloseButton.tsx'

/** The title of a sheet, with a button that closes it. */
export function SheetHead({ title }: { title: string }) {
  return (
    <header className="flex h-13 shrink-0 items-center border-line border-b pr-2.5 pl-13">
      <h2 className="mr-2.5 min-w-0 flex-1 truncate text-center font-bold text-lg">{title}</h2>
      <CloseButton />
    </header>
  )
}
