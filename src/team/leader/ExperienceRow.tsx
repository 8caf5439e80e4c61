import { formatOrderTime } from '#/lib/times.ts'
import type { LeaderExperienceRecord } from '#/services/team/LeaderService.ts'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'

/** A gain shows in gold. */
export function ExperienceRow({ record }: { record: LeaderExperienceRecord }) {
  const { experience, title, description, createTime, totalExperience } = record
  const isGain = experience >= 0
  const colour = isGain ? 'var(--main)' : 'var(--danger)'
  return (
    <div className="py-1.5">
      <article className="flex items-center gap-3 rounded-xl bg-surface p-3.5">
        <IconPatch icon={isGain ? 'trendUp' : 'trendDown'} colour={colour} className="size-10 rounded-full" />
        <div className="min-w-0 flex-1 space-y-1 text-muted text-xs">
          <h3 className="wrap-anywhere font-medium text-sm text-text">{title}</h3>
          {description && <p className="line-clamp-2">{description}</p>}
          {createTime && <p>{formatOrderTime(createTime)}</p>}
        </div>
        <div className="shrink-0 text-right">
          <p className="font-semibold text-base" style={{ color: colour }}>
            {isGain && '+'}
            {experience}
          </p>
          <p className="mt-1 text-muted text-xs">累计 {totalExperience}</p>
        </div>
      </article>
    </div>
  )
}
