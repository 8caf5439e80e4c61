/*
 * Draws a small square badge from a table of characters and colours, looked up by platform code.
 * It is hidden from screen readers, so the platform's name has to be told elsewhere where it
 * matters.
 */
import { table } from '#/lib/table.ts'

const badges: Record<string, [label: string, colour: string]> = table({
  tb: ['淘', '#ff4400'],
  tm: ['猫', '#ff4400'],
  jd: ['京', '#e1251b'],
  jdzy: ['京', '#e1251b'],
  pdd: ['拼', '#e02e24'],
  dy: ['抖', '#111111'],
  vip: ['唯', '#ff672b'],
  mt: ['美', '#ffd600'],
  ele: ['闪', '#0097ff'],
  idleFish: ['闲', '#ff9b00'],
  didi: ['滴', '#ff672b'],
  bwc: ['霸', '#ff4500'],
})

/** An outside platform as one character on its colour. */
export function PlatformBadge({ platform }: { platform: string }) {
  // A code that isn't in the table gets its first letter on grey, so "abc" gives "A"; an empty
  // code gives "?".
  const [label, colour] = badges[platform] ?? [platform.charAt(0).toUpperCase() || '?', '#999999']
  return (
    <span
      aria-hidden="true"
      className="grid size-5 shrink-0 place-items-center rounded-[5px] font-semibold text-[10px] text-white"
      style={{ background: colour }}
    >
      {label}
    </span>
  )
}
