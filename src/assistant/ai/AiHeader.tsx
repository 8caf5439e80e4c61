/*
 * Shows the title between the way back and the history on the left and the preferences on the
 * right. The preferences go through the login gate, while the history slides in as a side panel
 * without a check here.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { openSidePanelRoute } from '#/ui/dialogs/openSidePanelRoute.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { AiConversationHistoryPanel } from './history/AiConversationHistoryPanel.tsx'

/**
 * Both sides have the same width, `w-24`, so the title stays in the middle although the left holds
 * two controls and the right only one.
 */
export function AiHeader() {
  return (
    <header className="flex shrink-0 items-center justify-between px-3 pt-(--inset-top)">
      <div className="flex h-14 w-24 items-center">
        <BackArrow />
        <HeaderButton
          icon="clock"
          label="历史会话"
          onTap={() => openSidePanelRoute(<AiConversationHistoryPanel />)}
        />
      </div>
      <h1 className="font-bold text-lg">AI管家</h1>
      <div className="flex w-24 justify-end">
        <HeaderButton
          icon="gear"
          label="偏好设置"
          onTap={() => pushRouteRequiringLogin('/aiPreferencePage')}
        />
      </div>
    </header>
  )
}

interface HeaderButtonProps {
  icon: IconName
  /**
   * The button shows just an icon, so this is the name that screen readers speak.
   */
  label: string
  onTap: () => void
}

function HeaderButton({ icon, label, onTap }: HeaderButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      className="finger-sized grid size-9 place-items-center rounded-lg border border-line active:opacity-60"
      onClick={onTap}
    >
      <Icon name={icon} size={18} />
    </button>
  )
}
