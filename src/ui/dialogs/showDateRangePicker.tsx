/*
 * Shows a calendar in a bottom sheet and resolves to the period agreed on. The sheet keeps its own
 * copy of the range, which starts as the given period and changes with each tap. `PickerFrame`
 * receives that range passed through `wholeDays` on every render, and only its confirm button
 * hands it back.
 */
import { useState } from 'react'
import { type DateRange, DayPicker } from 'react-day-picker'
import { zhCN } from 'react-day-picker/locale'
import { serverNow } from '#/lib/serverClock.ts'
import { type Period, wholeDays } from '#/net/period.ts'
import { Icon } from '../icons/Icon.tsx'
import { PickerFrame } from './PickerFrame.tsx'
import { showBottomSheet } from './showAppDialog.tsx'

/**
 * Local midnight on 1 January 2020, as months count from 0. The day itself can be chosen, since
 * `before` excludes only earlier ones.
 */
const firstDay = new Date(2020, 0, 1)

/** Lets the user choose days in a row, none of them to come. Undefined when they leave it. */
export function showDateRangePicker(chosen: Period): Promise<Period | undefined> {
  return showBottomSheet<Period>(<DateRangeSheet chosen={chosen} />)
}

function DateRangeSheet({ chosen: [from, to] }: { chosen: Period }) {
  const [days, setDays] = useState<DateRange>({ from, to })
  const today = new Date(serverNow())
  // After the first tap of a new range `days.to` is unset. `alone` then marks the single day with
  // a full circle; once both ends are set it matches nothing and the range classes take over.
  return (
    <PickerFrame title="选择日期" choice={days.from && wholeDays(days.from, days.to)}>
      <DayPicker
        mode="range"
        required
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
        modifiers={{ alone: days.to ? [] : days.from }}
        modifiersClassNames={{ alone: 'rounded-full bg-main text-on-main' }}
        components={{
          Chevron: ({ orientation }) => (
            <Icon name={orientation === 'left' ? 'chevronLeft' : 'chevronRight'} size={18} />
          ),
        }}
      />
    </PickerFrame>
  )
}

/**
 * The arrows are placed absolutely against `month`, which must therefore stay `relative`. A range
 * of one day gets both `range_start` and `range_end`, whose half roundings add up to a full one.
 */
const classNames = {
  root: 'px-3 pt-2 pb-3',
  month: 'relative',
  month_caption: 'flex h-11 items-center justify-center font-semibold text-base',
  button_previous: 'absolute top-0 left-0 grid size-11 place-items-center aria-disabled:text-faint',
  button_next: 'absolute top-0 right-0 grid size-11 place-items-center aria-disabled:text-faint',
  month_grid: 'w-full table-fixed border-collapse text-center',
  /** Also one without a day of this month, so that the months are equally high. */
  week: 'h-11',
  weekday: 'h-8 font-normal text-muted text-xs',
  day: 'p-0 py-0.5',
  day_button: 'h-10 w-full rounded-[inherit]',
  today: 'font-semibold text-main',
  disabled: 'text-faint',
  /** Days of other months, which may be chosen, too. */
  hidden: 'invisible',
  range_start: 'rounded-l-full bg-main text-on-main',
  range_end: 'rounded-r-full bg-main text-on-main',
  range_middle: 'bg-main/12',
}
