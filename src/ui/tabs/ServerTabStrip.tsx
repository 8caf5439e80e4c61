import type { ComponentProps } from 'react'
import { BuildServerTabLabel, type ServerTabItem } from './BuildServerTabLabel.tsx'
import { TabStrip } from './TabStrip.tsx'

interface ServerTabStripProps extends Omit<ComponentProps<typeof TabStrip>, 'labels'> {
  items: ServerTabItem[]
}

/** From so many tabs on they stand side by side from the start; fewer share the width. */
const manyTabs = 6

/** Tabs as the server describes them. A badge marks the chosen one by itself, else there is a line. */
export function ServerTabStrip({ items, ...strip }: ServerTabStripProps) {
  return (
    <TabStrip
      {...strip}
      labels={items.map((item, index) => (
        <BuildServerTabLabel key={index} item={item} selected={index === strip.selected} />
      ))}
      spread={items.length < manyTabs}
      indicator={items.some(({ desc }) => desc) ? undefined : {}}
    />
  )
}
