/*
 * Draws the labels that firstLabels lets through; an undefined list counts as empty there, so the
 * row then stays without tags but keeps its margin.
 */
import { firstLabels } from './firstLabels.ts'

/** Selling points in a line. */
export function BuildLabelTags({ labels }: { labels: string[] | undefined }) {
  return (
    <div className="mt-2 flex gap-0.5">
      {firstLabels(labels).map((text) => (
        <span
          key={text}
          className="truncate rounded-l-sm border-[#ffca7e] border-[0.5px] dark:border-[#ffca7e]/50 px-1 py-px text-[#f3a731] text-xs"
        >
          {text}
        </span>
      ))}
    </div>
  )
}
