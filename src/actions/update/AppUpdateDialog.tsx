import { useClose } from '#/navigator/useEntry.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

interface UpdateProps {
  /** What is new, as one text. */
  changes: string
  /** The user can't put the update off. */
  forced: boolean
  onAccept: () => void
}

/** Goes when the user has decided; a forced one stays until the application is new. */
export function AppUpdateDialog({ changes, forced, onAccept }: UpdateProps) {
  const close = useClose()
  const accept = () => {
    if (!forced) close()
    onAccept()
  }
  return (
    <div className="flex flex-col items-center px-1 pt-3">
      <img src="/assets/svg/aboutus/update.svg" alt="" className="size-20" />
      <h2 className="mt-4 text-xl font-semibold">升级到新版本</h2>
      <p className="mt-2 text-sm text-muted">更多功能等你探索</p>
      <ul className="mt-6 w-full">
        {splitChanges(changes).map((change, index) => (
          <li key={index} className="mb-3 flex even:justify-end">
            <span className="flex items-center gap-2 rounded-3xl bg-main/10 px-3 py-2 text-sm font-medium text-main">
              <Icon name="checkCircle" size={16} />
              {change}
            </span>
          </li>
        ))}
      </ul>
      {/* A long list of changes scrolls behind the buttons. */}
      <div className="sticky -bottom-5 -mb-5 w-full bg-surface pt-3 pb-5">
        <Button size="wide" onClick={accept}>
          立即体验
        </Button>
        {!forced && (
          <Button size="wide" look="plain" className="mt-1 -mb-2" onClick={() => close()}>
            下次提醒
          </Button>
        )}
      </div>
    </div>
  )
}

/** The operator writes line breaks as a backslash and an "n". */
function splitChanges(text: string): string[] {
  return text
    .split(/\\n|[\n,，、；;]/)
    .map((change) => change.trim())
    .filter(Boolean)
}
