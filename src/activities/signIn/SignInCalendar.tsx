import { Haptics, ImpactStyle } from '@capacitor/haptics'
import { format, isAfter, isSameDay, isSameMonth, isWeekend } from 'date-fns'
import { useEffect, useState } from 'react'
import { DayButton, type DayButtonProps, DayPicker, type Modifiers } from 'react-day-picker'
import { zhCN } from 'react-day-picker/locale'

interface SignInCalendarProps {
  today: Date
  /** In the present month. Without them no day has a mark. */
  signedDays: Date[] | undefined
  continuousDay: number | undefined
}

const firstDay = new Date(2020, 0, 1)

/** A month with a mark under each day that has come: blue if the user has signed in, orange if not. */
export function SignInCalendar({ today, signedDays, continuousDay }: SignInCalendarProps) {
  const [selected, select] = useState(today)
  const [month, setMonth] = useState(today)
  const isSigned = (day: Date) => signedDays?.some((signed) => isSameDay(signed, day)) ?? false
  const isMissed = (day: Date) =>
    signedDays !== undefined && isSameMonth(day, today) && !isAfter(day, today) && !isSigned(day)

  function choose(day: Date) {
    void Haptics.impact({ style: ImpactStyle.Light }).catch(() => {})
    select(day)
    setMonth(day)
  }

  return (
    <section className="rounded-xl bg-surface p-2">
      <header className="flex flex-wrap items-baseline justify-between gap-x-3 p-2">
        <h2 className="font-semibold text-base">{formatMonth(selected)}</h2>
        <p>
          连续签到第<span className="text-main">{continuousDay ?? '--'}</span>天
        </p>
      </header>
      <Announcement text={format(selected, 'PPPP', { locale: zhCN })} />
      {/* The title stays with the chosen day when the keyboard goes on to another month. */}
      <p className="h-4 text-center text-muted text-xs">
        {!isSameMonth(month, selected) && formatMonth(month)}
      </p>
      <DayPicker
        mode="single"
        required
        locale={zhCN}
        today={today}
        selected={selected}
        onSelect={choose}
        month={month}
        onMonthChange={setMonth}
        startMonth={firstDay}
        disabled={{ before: firstDay }}
        hideNavigation
        showOutsideDays
        modifiers={{
          signed: isSigned,
          missed: isMissed,
          weekend: (day) => isWeekend(day) && !isSameDay(day, today),
        }}
        modifiersClassNames={modifierClasses}
        classNames={classNames}
        labels={{ labelDayButton }}
        components={{ MonthCaption: () => <></>, DayButton: Day }}
      />
    </section>
  )
}

const formatMonth = (day: Date) => format(day, 'yyyy年M月')

function labelDayButton(day: Date, { today, selected, signed, missed }: Modifiers) {
  return [
    today && '今天',
    format(day, 'PPPP', { locale: zhCN }),
    selected && '已选择',
    signed && '已签到',
    missed && '未签到',
  ]
    .filter(Boolean)
    .join('，')
}

/** Days of other months only fill up the weeks. */
function Day(props: DayButtonProps) {
  return props.modifiers.outside ? <span aria-hidden="true">{props.children}</span> : <DayButton {...props} />
}

/** Screen readers announce only what changes, so the chosen day is filled in after the calendar has opened. */
function Announcement({ text }: { text: string }) {
  const [said, say] = useState('')
  useEffect(() => say(text), [])
  return (
    <p role="status" className="sr-only">
      {said}
    </p>
  )
}

/** Of the parts of the calendar. */
const classNames = {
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
const modifierClasses = {
  signed: '[--mark-when-selected:var(--surface)] [--mark:#1376ee]',
  missed: '[--mark-when-selected:var(--surface)] [--mark:#ff8a21]',
  weekend: 'text-muted',
}
