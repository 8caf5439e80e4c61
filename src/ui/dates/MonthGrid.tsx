import { eachDayOfInterval, endOfMonth, getISODay, startOfMonth } from 'date-fns'
import type { ReactNode } from 'react'

interface MonthGridProps {
  /** Any day of it. */
  month: Date
  dayBuilder: (day: Date) => ReactNode
}

/** The days of a month under their weekdays. The week begins on Monday. */
export function MonthGrid({ month, dayBuilder }: MonthGridProps) {
  const days = eachDayOfInterval({ start: startOfMonth(month), end: endOfMonth(month) })
  return (
    <div className="grid grid-cols-7 text-center">
      {[...'一二三四五六日'].map((name) => (
        <span key={name} className="py-2 text-muted text-xs">
          {name}
        </span>
      ))}
      {days.map((day) => (
        <div key={day.getDate()} style={{ gridColumnStart: getISODay(day) }}>
          {dayBuilder(day)}
        </div>
      ))}
    </div>
  )
}
