import { useState } from 'react'

interface ActionsProps {
  /** Each gets a function that shows its answer. */
  actions: Record<string, (show: (answer: unknown) => void) => unknown>
}

/** A button for each action, and what the last one answered. */
export function Actions({ actions }: ActionsProps) {
  const [answer, setAnswer] = useState('')
  const show = (value: unknown) => setAnswer(typeof value === 'string' ? value : JSON.stringify(value))
  return (
    <div className="flex flex-wrap items-center gap-2">
      {Object.entries(actions).map(([name, run]) => (
        <button
          key={name}
          type="button"
          className="rounded-full bg-fill px-4 py-2 active:opacity-60"
          onClick={() => run(show)}
        >
          {name}
        </button>
      ))}
      {answer && <output>{answer}</output>}
    </div>
  )
}
