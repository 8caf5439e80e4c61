import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'

interface CrossFadeProps {
  /** Names what is shown: under another name the new view fades in over the old one. */
  id: string | number
  millis: number
  className?: string
  children: ReactNode
}

export function CrossFade({ id, millis, className = '', children }: CrossFadeProps) {
  const [shown, setShown] = useState({ id, turn: 0 })
  const [leaving, setLeaving] = useState<{ turn: number; view: ReactNode }[]>([])
  const lastView = useRef(children)
  useLayoutEffect(() => {
    lastView.current = children
  })
  if (shown.id !== id) {
    setLeaving([...leaving, { turn: shown.turn, view: lastView.current }])
    setShown({ id, turn: shown.turn + 1 })
  }
  const layers = [...leaving, { turn: shown.turn, view: children }]
  return (
    <div
      className={`grid grid-cols-[minmax(0,1fr)] grid-rows-[minmax(0,1fr)] *:[grid-area:1/1] ${className}`}
    >
      {layers.map(({ turn, view }) => {
        const isLeaving = turn !== shown.turn
        return (
          <div
            key={turn}
            inert={isLeaving}
            style={{ animation: animation(isLeaving, turn, millis) }}
            onAnimationEnd={(event) => {
              if (!isLeaving || event.target !== event.currentTarget) return
              setLeaving((views) => views.filter((other) => other.turn !== turn))
            }}
          >
            {view}
          </div>
        )
      })}
    </div>
  )
}

function animation(isLeaving: boolean, turn: number, millis: number) {
  if (isLeaving) return `fade-out ${millis}ms linear forwards`
  return turn > 0 ? `fade-in ${millis}ms linear` : undefined
}
