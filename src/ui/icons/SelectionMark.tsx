import { Icon } from './Icon.tsx'

/** Shows whether something is chosen. */
export function SelectionMark({ on }: { on: boolean }) {
  return <Icon name={on ? 'checkDisc' : 'circle'} size={22} colour={on ? 'var(--main)' : 'var(--muted)'} />
}
