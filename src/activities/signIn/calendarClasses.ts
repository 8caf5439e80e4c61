/** Of the parts of the calendar. */
export const classNames = {
  month_grid: 'w-full table-fixed border-collapse text-center font-semibold',
  weekday: 'h-8 font-normal text-muted',
  day: 'h-12 p-0',
  day_button:
    'relative size-11 rounded-full pb-2 after:absolute after:bottom-1.5 after:left-1/2 after:size-1.5 after:-translate-x-1/2 after:rounded-full after:bg-(--mark)',
  today: 'text-[light-dark(#1376ee,#64a8ff)]',
  selected:
    '[&>button]:bg-(--mark,#ff8a21) [&>button]:text-on-main [&>button]:after:bg-(--mark-when-selected)',
  outside: 'pb-2 text-faint!',
  disabled: 'text-faint!',
}

/** Of days with a mark, and of those at the weekend. */
export const modifierClasses = {
  signed: '[--mark-when-selected:var(--surface)] [--mark:#1376ee]',
  missed: '[--mark-when-selected:var(--surface)] [--mark:#ff8a21]',
  weekend: 'text-muted',
}
