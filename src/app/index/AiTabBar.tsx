import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { TabButton } from './TabButton.tsx'
import { TabIcon } from './TabIcon.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "8": floats over the page, the first tab a round button of its own. */
export function AiTabBar({ items: [first, ...others], current, onSelect }: TabBarProps) {
  if (!first) return null
  return (
    <nav className="ai-bar">
      <TabButton
        label={first.text}
        isCurrent={current === 0}
        onTap={() => onSelect(0)}
        className="size-12 shrink-0 overflow-hidden rounded-full"
      >
        {first.text === 'AI' ? (
          <BuildIconFromUrl item={{ iconUrl: aiAnimation(current === 0) }} width={48} height={48} />
        ) : (
          <span className="overflow-hidden rounded-full">
            <TabIcon item={first} isCurrent={current === 0} size={36} />
          </span>
        )}
      </TabButton>
      <div className="ai-tabs">
        {others.map((item, index) => (
          <TabButton
            key={index}
            label={item.text}
            isCurrent={index + 1 === current}
            onTap={() => onSelect(index + 1)}
            className="h-14 flex-1 gap-0.5 text-[11px]"
          >
            <TabIcon item={item} isCurrent={index + 1 === current} size={26} />
            {item.text}
          </TabButton>
        ))}
      </div>
    </nav>
  )
}

function aiAnimation(isCurrent: boolean) {
  return `assets/images/lottie/${isCurrent ? 'Ai' : 'Phoenix Dancing'}.json`
}
