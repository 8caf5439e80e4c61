/*
 * Draws the search field over the text held in the page state, which stays the single source of
 * it: typing goes to `changeText`, and the observer redraws the field with the result. The
 * keyboard's search key and the button run the same function, so both ways of searching behave
 * alike.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import type { FansPageState } from './FansPageState.ts'

/** The top of the page: the way back, the search by name, the help. */
export const FansSearchBar = observer(function FansSearchBar({ state }: { state: FansPageState }) {
  // Needed only to take the focus away; the text itself is never read from the element.
  const field = useRef<HTMLInputElement>(null)
  // Giving up the focus lets the on-screen keyboard close, so that it doesn't cover the results.
  // The search takes no argument, as the state already has the text.
  const search = () => {
    field.current?.blur()
    state.search()
  }
  return (
    <header className="shrink-0 pt-(--inset-top)">
      <div className="flex h-14 items-center">
        <BackArrow className="w-11" />
        <div className="flex h-9 min-w-0 flex-1 items-center rounded-full bg-surface pr-1 pl-4">
          <BuildInputField
            ref={field}
            value={state.text}
            hint="搜索用户昵称"
            inputMode="search"
            autoComplete="off"
            height={36}
            clearable
            onChange={(text) => state.changeText(text)}
            onSubmit={search}
          />
          <button
            type="button"
            className="finger-sized ml-3 h-7 shrink-0 rounded-full bg-main px-3.5 text-on-main text-sm active:brightness-90"
            onClick={search}
          >
            搜索
          </button>
        </div>
        <button
          type="button"
          aria-label="邀请好友的帮助"
          className="grid h-full w-12 shrink-0 place-items-center active:opacity-60"
          onClick={() => pushNamedRoute('/helpContentPage', { key: 'invite', title: '邀请好友' })}
        >
          <Icon name="help" size={22} />
        </button>
      </div>
    </header>
  )
})
