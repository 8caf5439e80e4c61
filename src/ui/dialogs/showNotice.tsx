/*
 * Shows a message with a single button and resolves to undefined once it is closed, however that
 * happens. No options are passed on, so `DialogFrame` keeps its default and a tap beside the
 * dialog does not close it.
 */
import type { CSSProperties, ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { Button } from '#/ui/form/Button.tsx'
import { showAppDialog } from './showAppDialog.tsx'

interface Notice {
  title: string
  body: ReactNode
  buttonText: string
  buttonStyle?: CSSProperties
}

/** Shows a message that the user closes with its button. */
export function showNotice(notice: Notice) {
  return showAppDialog(<NoticeDialog {...notice} />)
}

function NoticeDialog({ title, body, buttonText, buttonStyle }: Notice) {
  const close = useClose()
  return (
    <div className="text-center">
      <h2 className="font-semibold text-lg">{title}</h2>
      <div className="mt-3 mb-5">{body}</div>
      <Button size="wide" style={buttonStyle} onClick={() => close()}>
        {buttonText}
      </Button>
    </div>
  )
}
