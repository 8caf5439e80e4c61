import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import type { FansPageState } from './FansPageState.ts'
import { NameSearchField } from './NameSearchField.tsx'

/** The top of the page: the way back, the search by name, the help. */
export const FansSearchBar = observer(function FansSearchBar({ state }: { state: FansPageState }) {
  return (
    <header className="flex shrink-0 items-center pt-(--inset-top)">
      <BackArrow className="w-11" />
      <NameSearchField
        text={state.text}
        hint="搜索用户昵称"
        height={36}
        onChange={(text) => state.changeText(text)}
        onSearch={() => state.search()}
        buttonClass="finger-sized mr-1 h-7 rounded-full bg-main px-3.5 text-on-main text-sm"
      >
        搜索
      </NameSearchField>
      <button
        type="button"
        aria-label="邀请好友的帮助"
        className="grid h-14 w-12 shrink-0 place-items-center active:opacity-60"
        onClick={() => pushNamedRoute('/helpContentPage', { key: 'invite', title: '邀请好友' })}
      >
        <Icon name="help" size={22} />
      </button>
    </header>
  )
})
