import { pushNamedRoute } from '#/navigator/stack.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import type { NameSearch } from './NameSearch.ts'
import { NameSearchField } from './NameSearchField.tsx'

/** The top of the page: the way back, the search by name, the help. */
export function FansSearchBar({ search }: { search: NameSearch }) {
  return (
    <header className="flex shrink-0 items-center pt-(--inset-top)">
      <BackArrow className="w-11" />
      <NameSearchField
        search={search}
        hint="搜索用户昵称"
        height={36}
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
}
