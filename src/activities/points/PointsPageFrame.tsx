/*
 * Gives pages about points a common frame: an app bar, a link to the rules if wanted, and a
 * scrolling column that can be pulled to reload. The page brings its content and one reload
 * function.
 */
import type { ReactNode } from 'react'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showActivityRules } from './showActivityRules.tsx'

interface PointsPageFrameProps {
  title: string
  showBack?: boolean
  /** Whether the bar leads to the rules. */
  hasRules?: boolean
  /**
   * Serves both the pull and the reload that goes with the user, so it must fetch all that depends
   * on who is logged in.
   */
  onReload: () => Promise<unknown>
  children: ReactNode
}

/** The frame of the pages on which points are earned and spent. */
export function PointsPageFrame({ title, showBack, hasRules, onReload, children }: PointsPageFrameProps) {
  useReloadWithUser(onReload)
  // Without rules this is false or undefined, and spreading either adds no props to the bar.
  const rules = hasRules && { trailing: '活动规则', onTrailingTap: showActivityRules }
  return (
    <PageFrame topBar={<BuildAppBar title={title} showBack={showBack} {...rules} />}>
      <PullRefreshWrapper onRefresh={onReload}>
        <div className="space-y-3 px-3 pt-3 pb-6">{children}</div>
      </PullRefreshWrapper>
    </PageFrame>
  )
}
