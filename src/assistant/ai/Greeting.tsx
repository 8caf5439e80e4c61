/*
 * Greets the user under the butler's name from the preferences and offers three suggested
 * questions. A tap hands the label to `aiChatStore.ask`, which sends it for a logged-in user; for
 * a guest it first puts the question into the field and asks for a login.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { LottieView } from '#/ui/picture/LottieView.tsx'
import { aiChatStore } from './AiChatStore.ts'
import { aiPreference } from './aiPreference.ts'
import { suggestedQuestions } from './suggestions.ts'

/** Shown while a conversation has no messages. */
export const Greeting = observer(function Greeting() {
  // Drawn once when the greeting appears. Without the state, each new rendering, such as after a
  // change of the butler's name, would swap the questions under the user's finger.
  const [questions] = useState(() => shuffled(suggestedQuestions).slice(0, 3))
  return (
    <div className="h-full overflow-y-auto px-4">
      <div className="flex items-center justify-between gap-2 py-3">
        <div className="flex min-w-0 flex-col gap-1.5">
          <p className="font-bold text-lg">Hi~ 你好!</p>
          <p className="font-bold text-xl">
            我是{aiPreference.butlerName}，<span className="inline-block">你的省钱管家</span>
          </p>
          <p className="text-muted">
            发我商品链接，<span className="inline-block">我帮你查优惠</span>
          </p>
        </div>
        <LottieView src="/assets/images/lottie/shopping2.json" width={130} height={160} />
      </div>
      <h2 className="pb-3 text-muted">你可以问我:</h2>
      <ul className="flex flex-col gap-2.5 pb-4">
        {questions.map(({ icon, label }) => (
          <li key={label}>
            <button
              type="button"
              className="flex min-h-12 w-full items-center gap-2.5 rounded-xl bg-surface px-3.5 py-2 text-left active:opacity-60"
              onClick={() => aiChatStore.ask(label)}
            >
              <Icon name={icon} size={20} colour="var(--main)" />
              <span className="flex-1">{label}</span>
              <Icon name="chevronRight" size={16} colour="var(--faint)" />
            </button>
          </li>
        ))}
      </ul>
    </div>
  )
})

/**
 * Gives each item one random place and sorts by it, so comparisons stay consistent during the
 * sort. Places 0.7, 0.1 and 0.4 for A, B and C give B, C, A. The first `map` makes a new array, so
 * the list passed in keeps its order.
 */
function shuffled<Item>(items: readonly Item[]): Item[] {
  return items
    .map((item) => ({ item, place: Math.random() }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item)
}
