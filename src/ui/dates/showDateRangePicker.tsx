import { endOfDay, format, isSameDay, startOfDay } from 'date-fns'
import { useState } from 'react'
import { type DayRange, dayRangeText } from '#/net/DayRange.ts'
import { PickerFrame } from '#/ui/dialogs/PickerFrame.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { MonthBar } from './MonthBar.tsx'
import { MonthGrid } from './MonthGrid.tsx'

interface DateRangePickerProps {
  /** What is chosen at first. */
  days: DayRange
  /** What can be chosen: from 2020 until today, if it does not say. */
  offered?: DayRange
}

/** Lets the user choose a range of days. Answers nothing when they keep the one that there was. */
export function showDateRangePicker(props: DateRangePickerProps) {
  return showBottomSheet<DayRange>(<DateRangePicker {...props} />)
}

/** The first tap chooses a day, a second one on a later day makes it a range. */
function DateRangePicker({
  days,
  offered = { from: new Date(2020, 0), to: new Date() },
}: DateRangePickerProps) {
  const [chosen, setChosen] = useState(days)
  const [isBegun, setBegun] = useState(false)
  const [month, showMonth] = useState(days.to)
  const [from, to] = [startOfDay(chosen.from), endOfDay(chosen.to)]

  const choose = (day: Date) => {
    const isEnd = isBegun && day > chosen.from
    setChosen(isEnd ? { from: chosen.from, to: day } : { from: day, to: day })
    setBegun(!isEnd)
  }

  return (
    <PickerFrame title="选择日期" choice={chosen}>
      <div className="px-3 pt-1 pb-4">
        <MonthBar month={month} first={offered.from} last={offered.to} onShow={showMonth} />
        {/* As high as the longest month, so that the arrows stay under the finger. */}
        <div className="min-h-76">
          <MonthGrid
            month={month}
            dayBuilder={(day) => {
              const [isFirst, isLast] = [isSameDay(day, from), isSameDay(day, to)]
              // The band ends in the middle of the first and of the last day.
              const band = `${isFirst ? 'from-transparent' : 'from-main/10'} ${isLast ? 'to-transparent' : 'to-main/10'}`
              return (
                <button
                  type="button"
                  aria-label={format(day, 'M月d日')}
                  aria-pressed={day >= from && day <= to}
                  disabled={day < startOfDay(offered.from) || day > offered.to}
                  className={`my-0.5 h-10 w-full from-50% to-50% disabled:text-faint aria-pressed:bg-linear-to-r ${band}`}
                  onClick={() => choose(day)}
                >
                  <span
                    className={`mx-auto grid size-10 place-items-center rounded-full ${isFirst || isLast ? 'bg-main text-on-main' : ''}`}
                  >
                    {day.getDate()}
                  </span>
                </button>
              )
            }}
          />
        </div>
        <p className="text-center text-muted">{dayRangeText(chosen, 'yyyy-MM-dd')}</p>
      </div>
    </PickerFrame>
  )
}
