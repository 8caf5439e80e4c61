import { formatDay } from '#/lib/times.ts'
import type { LeaderTeamMember } from '#/services/team/LeaderService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'

export function LeaderTeamMemberRow({ member }: { member: LeaderTeamMember }) {
  const { nickname, avatar, childCount, createTime } = member
  return (
    <div className="py-1">
      <article className="flex items-center gap-3 rounded-xl bg-raised p-3">
        <BuildNameInitialAvatar name={nickname} address={avatar} size={44} />
        <div className="min-w-0 flex-1 space-y-1.5">
          <h3 className="truncate font-medium text-[15px]">{nickname || '-'}</h3>
          <p className="flex flex-wrap gap-x-4 gap-y-1 text-muted text-xs">
            <span className="flex items-center gap-1">
              <Icon name="people" size={14} />
              下级 {childCount}
            </span>
            {createTime && (
              <span className="flex items-center gap-1">
                <Icon name="calendar" size={14} />
                {formatDay(createTime)}
              </span>
            )}
          </p>
        </div>
      </article>
    </div>
  )
}
