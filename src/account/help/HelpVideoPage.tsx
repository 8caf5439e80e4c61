/*
 * Plays the video that the route names, or shows a notice in its place when it can't be loaded.
 * One flag decides between the two: an error of the video element sets it, and a tap on the notice
 * clears it, which mounts a new element that loads from the start.
 */
import { useState } from 'react'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { settings } from '#/settings.ts'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** Plays a video of the help folder once. */
export function HelpVideoPage({ args: { title, url } }: { args: ArgumentsOf<'/helpVideo'> }) {
  // Without a base address the page begins as failed, so no video is mounted with a bare file name
  // as its source. The notice then gets no tap handler either, as a retry could not succeed.
  const [hasFailed, setFailed] = useState(!settings.helpVideoUrl)
  return (
    <PageFrame topBar={<BuildAppBar title={title} />}>
      <div className="grid h-full place-items-center pb-[calc(var(--inset-bottom)+8px)]">
        {hasFailed ? (
          <EmptyStateView
            message="视频加载失败"
            onTap={settings.helpVideoUrl ? () => setFailed(false) : undefined}
          />
        ) : (
          // biome-ignore lint/a11y/useMediaCaption: the operator's videos come without captions
          <video
            src={settings.helpVideoUrl + url}
            className="aspect-1/2 h-full max-w-full bg-black object-contain"
            autoPlay
            controls
            controlsList="nodownload nofullscreen noremoteplayback"
            disablePictureInPicture
            playsInline
            onError={() => setFailed(true)}
          />
        )}
      </div>
    </PageFrame>
  )
}
