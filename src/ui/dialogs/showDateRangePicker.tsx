import { endOfDay, startOfDay } from 'date-fns'
import { useState } from 'react'
import { type DateRange, DayPicker } from 'react-day-picker'
import { zhCN } from 'react-day-picker/locale'
import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'
import { showBottomSheet } from './showAppDialog.tsx'

/** From the first moment of a day to the last of the same or a later one. */
type Days = readonly [start: Date, end: Date]

const firstDay = new Date(2020, 0, 1)

/** Lets the user choose days in a row, none of them to come. Nothing when they leave it. */
export function showDateRangePicker(chosen: Days): Promise<Days | undefined> {
  return showBottomSheet<Days>(<DateRangeSheet chosen={chosen} />)
}

function DateRangeSheet({ chosen: [from, to] }: { chosen: Days }) {
  const close = useClose()
  const [days, setDays] = useState<DateRange | undefined>({ from, to })
  const today = new Date()

  function confirm() {
    if (days?.from) close([startOfDay(days.from), endOfDay(days.to ?? days.from)])
  }

  return (
    <div className="rounded-t-2xl bg-surface pb-[calc(var(--inset-bottom)+12px)]">
      <header className="flex items-center justify-between border-line border-b text-base">
        <button type="button" className="p-4 text-muted active:opacity-60" onClick={() => close()}>
          取消
        </button>
        <h2>选择日期</h2>
        <button type="button" className="p-4 text-main active:opacity-60" onClick={confirm}>
          确定
        </button>
      </header>
      <DayPicker
        mode="range"
        resetOnSelect
        locale={zhCN}
        selected={days}
        onSelect={setDays}
        defaultMonth={to}
        startMonth={firstDay}
        endMonth={today}
        disabled={{ before: firstDay, after: today }}
        navLayout="around"
        fixedWeeks
        classNames={classNames}
        components={{
          Chevron: ({ orientation }) => (
            <Icon name={orientation === 'left' ? 'chevronLeft' : 'chevronRight'} size={18} />
          ),
        }}
      />
    </div>
  )
}

const classNames = {
  root: 'px-3 pt-2',
  month: 'relative',
  month_caption: 'flex h-11 items-center justify-center font-semibold text-base',
  button_previous: 'absolute top-0 left-0 grid size-11 place-items-center aria-disabled:text-faint',
  button_next: 'absolute top-0 right-0 grid size-11 place-items-center aria-disabled:text-faint',
  month_grid: 'w-full table-fixed border-collapse text-center',
  weekday: 'h-8 font-normal text-muted text-xs',
  day: 'p-0 py-0.5',
  day_button: 'h-10 w-full rounded-[inherit]',
  today: 'font-semibold text-main',
  disabled: 'text-faint',
  range_start: 'rounded-l-full bg-main text-on-main',
  range_end: 'rounded-r-full bg-main text-on-main',
  range_middle: 'bg-main/12',
}
