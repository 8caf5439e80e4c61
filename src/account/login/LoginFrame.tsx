import type { ReactNode } from 'react'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { fade } from '#/ui/style/colours.ts'

const glow = `radial-gradient(140% 45% at 50% 0, ${fade('var(--main)', 0.16)}, transparent) var(--page)`

/** The frame of the login pages, with a background that begins in the operator's colour. */
export function LoginFrame({ children }: { children: ReactNode }) {
  return (
    <PageFrame topBar={<BuildAppBar />} backgroundColor={glow}>
      {children}
    </PageFrame>
  )
}
