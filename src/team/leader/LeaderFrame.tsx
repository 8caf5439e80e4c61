import type { ReactNode } from 'react'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ownRoles } from '#/ui/style/mixColours.ts'

interface LeaderFrameProps {
  title: string
  /** Pinned below the body. */
  bottomBar?: ReactNode
  children: ReactNode
}

const paint = {
  ...ownRoles({
    '--main': '#c8a96e',
    '--on-main': '#1c1c1e',
    '--page': '#2c2c2e',
    '--surface': '#1c1c1e',
    '--raised': '#3a3a3c',
    '--text': '#ffffff',
    '--muted': 'rgb(255 255 255 / 64%)',
    '--faint': 'rgb(255 255 255 / 34%)',
    '--line': 'rgb(255 255 255 / 14%)',
    '--fill': 'rgb(255 255 255 / 11%)',
    '--danger': '#ffb4ab',
  }),
  color: '#ffffff',
}

/** The frame of the team leaders' pages: night and gold in every theme. */
export function LeaderFrame({ title, ...frame }: LeaderFrameProps) {
  return (
    <div className="contents" style={paint}>
      <PageFrame topBar={<BuildAppBar title={title} />} statusBarIconBrightness="light" {...frame} />
    </div>
  )
}
