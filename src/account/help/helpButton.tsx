import { pushNamedRoute } from '#/navigator/stack.ts'
import { Icon } from '#/ui/icons/Icon.tsx'

/** The end of a `BuildAppBar`: a question mark that opens a chapter of the help. */
export function helpButton(key: string, title: string) {
  return {
    trailing: (
      <>
        <Icon name="help" size={22} />
        <span className="sr-only">{title}</span>
      </>
    ),
    onTrailingTap: () => pushNamedRoute('/helpContentPage', { key, title }),
  }
}
