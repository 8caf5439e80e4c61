import type { ReactNode } from 'react'
import { formatMallDateTime } from '#/lib/times.ts'

interface TimelineProps {
  /** The newest first. */
  entries: { content: ReactNode; time?: Date }[]
}

/** What has become of a parcel or a return: dots joined by a line, the newest one in colour. */
export function Timeline({ entries }: TimelineProps) {
  return (
    <ol>
      {entries.map(({ content, time }, index) => (
        <li key={index} className="group flex gap-3 text-muted first:font-medium first:text-text">
          <span className="flex w-4 shrink-0 flex-col items-center pt-1.5">
            <span className="size-2.5 shrink-0 rounded-full bg-faint group-first:bg-main" />
            <span className="-mb-1.5 w-px flex-1 bg-line group-last:hidden" />
          </span>
          <div className="min-w-0 flex-1 pb-5 leading-relaxed group-last:pb-0">
            <div className="wrap-anywhere">{content}</div>
            {time && <time className="font-normal text-muted text-xs">{formatMallDateTime(time)}</time>}
          </div>
        </li>
      ))}
    </ol>
  )
}
