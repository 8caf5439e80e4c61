/*
 * Joins a text field and a button that start the same search. The typed text is held by the page
 * state rather than here, so the field shows what the state holds and the search needs no
 * argument.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { MallBrokerageTeamPageState } from './MallBrokerageTeamPageState.ts'

export const MemberSearchField = observer(function MemberSearchField(props: {
  state: MallBrokerageTeamPageState
}) {
  const { state } = props
  const field = useRef<HTMLInputElement>(null)
  // Taking the focus away first lets the on-screen keyboard close, so it doesn't cover the
  // results.
  const search = () => {
    field.current?.blur()
    state.search()
  }
  return (
    <div className="mx-3 mt-2 mb-1 flex shrink-0 items-center rounded-full bg-surface pl-4">
      <BuildInputField
        ref={field}
        value={state.text}
        hint="点击搜索会员名称"
        inputMode="search"
        autoComplete="off"
        height={40}
        onChange={(text) => state.changeText(text)}
        onSubmit={search}
      />
      <button
        type="button"
        aria-label="搜索"
        className="grid h-10 w-12 shrink-0 place-items-center text-main active:opacity-60"
        onClick={search}
      >
        <Icon name="search" size={20} />
      </button>
    </div>
  )
})
