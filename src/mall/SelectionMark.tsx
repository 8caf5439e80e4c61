/*
 * Shows a disc in the main colour or a muted circle, by `on`.
 */
import { Icon } from '#/ui/icons/Icon.tsx'

export function SelectionMark({ on }: { on: boolean }) {
  return <Icon name={on ? 'checkDisc' : 'circle'} size={22} colour={on ? 'var(--main)' : 'var(--muted)'} />
}
