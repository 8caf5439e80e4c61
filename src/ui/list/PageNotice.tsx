import type { ComponentProps } from 'react'
import { StateNotice } from './StateNotice.tsx'

/** A notice in the middle of a page that has nothing else to show. */
export function PageNotice(props: ComponentProps<typeof StateNotice>) {
  return (
    <div className="grid h-full place-items-center">
      <StateNotice {...props} />
    </div>
  )
}
