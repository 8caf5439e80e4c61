import { format } from 'date-fns'
import type { Fan } from '#/services/team/promoters.ts'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { FanCard } from './FanCard.tsx'
import { publicNameOfFan } from './fanNames.ts'

export function FanRow({ fan }: { fan: Fan }) {
  const { level, brokerageTime, brokerageUserCount } = fan
  return (
    <FanCard fan={fan}>
      <h3 className="flex items-center gap-1.5 text-[15px] text-text">
        <span className="truncate font-semibold">{publicNameOfFan(fan)}</span>
        {level === 5 && <BuildLevelBadgeIcons />}
      </h3>
      {brokerageTime && <p>加入日期：{format(brokerageTime, 'yyyy年MM月dd日')}</p>}
      {brokerageUserCount !== undefined && <p>用户数量：{brokerageUserCount}</p>}
    </FanCard>
  )
}

/** The small card behind the name of a member of level 5. */
function BuildLevelBadgeIcons() {
  return (
    <span role="img" aria-label="5级会员" className="relative grid shrink-0 place-items-center">
      <AssetPicture name="lv/badge" width={18} height={12} />
      <span className="absolute">
        <AssetPicture name="lv/mark" width={8} />
      </span>
    </span>
  )
}
