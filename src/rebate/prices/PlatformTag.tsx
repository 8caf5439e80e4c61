import type { ReactNode } from 'react'
import { table } from '#/lib/table.ts'

/** The platforms' own colours, and what can be read on them. */
const looks: Record<string, string | undefined> = table({
  tb: 'bg-[#ff5000] text-white',
  jd: 'bg-[#e1251b] text-white',
  pdd: 'bg-[#e02e24] text-white',
  dy: 'bg-black text-white',
  vip: 'bg-[#ff2266] text-white',
  mt: 'bg-[#ffd100] text-black',
})

/** A word on the colour of a platform. */
export function PlatformTag({ platform, children }: { platform: string; children: ReactNode }) {
  return (
    <span
      className={`shrink-0 rounded-[3px] px-1 py-px font-semibold text-[10px] ${looks[platform] ?? 'bg-main text-on-main'}`}
    >
      {children}
    </span>
  )
}
