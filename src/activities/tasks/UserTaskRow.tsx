/*
 * Draws one task with its points and a button whose look follows from the task's status. The row
 * itself decides nothing about a tap: onTap is the same for all states, and the page state reads
 * the status again.
 */
import { taskStatus, type UserTask } from '#/services/activities/UserTaskApi.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { mixColours } from '#/ui/style/mixColours.ts'

interface UserTaskRowProps {
  task: UserTask
  onTap: () => void
}

/** A task, what it brings, and the button that leads to it or claims that. */
export function UserTaskRow({ task, onTap }: UserTaskRowProps) {
  const { name, point } = task
  return (
    <li className="flex items-center gap-2 py-3">
      <p className="line-clamp-2">{name}</p>
      <span className="flex shrink-0 items-center gap-0.5">
        <AssetPicture name="assets/svg/points.svg" />+{point}
      </span>
      <div className="ml-auto w-20 shrink-0">
        <AppButton {...lookOf(task)} height={28} fontSize={13} innerPadding={4} onTap={onTap} />
      </div>
    </li>
  )
}

const soft = mixColours('var(--main)', 14, 'var(--surface)')

function lookOf({ completedStatus, buttonText }: UserTask) {
  switch (completedStatus?.status) {
    case taskStatus.open:
      // An empty buttonText falls back to the standard label too, because of the "||".
      return { label: buttonText || '去完成', fillColour: soft, labelColour: 'var(--main)' }
    case taskStatus.done:
      return { label: '领取' }
    // Claimed tasks end here, and so does a task without a completedStatus: both get the disabled
    // button.
    default:
      return { label: '已完成', enabled: false }
  }
}
