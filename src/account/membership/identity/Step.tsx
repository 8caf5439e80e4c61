/*
 * Frames the content of one step with a heading and a badge, which is there in both states and
 * differs in its colour and in its label for screen readers.
 */
import type { ReactNode } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'

interface StepProps {
  title: ReactNode
  isDone: boolean
  children: ReactNode
}

/** A part of the way to a proven identity. */
export function Step({ title, isDone, children }: StepProps) {
  return (
    <section className="rounded-lg bg-surface p-4">
      <h2 className="mb-3 flex items-center gap-1.5 font-semibold text-lg">
        {title}
        <span role="img" aria-label={isDone ? '已完成' : '未完成'} className="ml-auto">
          <Icon name="verified" colour={isDone ? 'var(--success)' : 'var(--faint)'} />
        </span>
      </h2>
      {children}
    </section>
  )
}
