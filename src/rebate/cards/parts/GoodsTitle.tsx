/*
 * Puts the platform icon inside the title text, so that both share the same lines, two unless the
 * caller asks for one.
 */
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'

interface GoodsTitleProps {
  /**
   * Just what the icon needs, so the title can stand over other objects than goods.
   */
  item: { platform?: string; shopType?: number }
  text: string | undefined
  maxLines?: 1 | 2
}

/** A title behind the logo of the platform. */
export function GoodsTitle({ item, text, maxLines = 2 }: GoodsTitleProps) {
  return (
    <BuildTitleText text={text} maxLines={maxLines}>
      <BuildPlatformIcon platform={item.platform} shopType={item.shopType} />
    </BuildTitleText>
  )
}
