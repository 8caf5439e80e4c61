import { makeAutoObservable } from 'mobx'
import { observer } from 'mobx-react-lite'
import type { Colour } from './style/colours.ts'

type Gravity = 'top' | 'center' | 'bottom'

const places: Record<Gravity, string> = {
  top: 'top-[calc(var(--inset-top)+72px)]',
  center: 'top-1/2 -translate-y-1/2',
  bottom: 'bottom-[calc(var(--inset-bottom)+96px)]',
}

class Toast {
  text = ''
  isShown = false
  background: Colour = 'var(--main)'
  gravity: Gravity = 'bottom'
  /** Counts the messages, so that each new one comes in anew. */
  number = 0
  #timer: ReturnType<typeof setTimeout> | undefined

  constructor() {
    makeAutoObservable(this)
  }

  show(text: string, background: Colour, gravity: Gravity, millis = 2000) {
    clearTimeout(this.#timer)
    Object.assign(this, { text, background, gravity, isShown: true, number: this.number + 1 })
    this.#timer = setTimeout(() => this.hide(), millis)
  }

  hide() {
    this.isShown = false
  }
}

const toast = new Toast()

/** A short message that goes by itself; a new one takes the place of the last. */
export function showToast(text: string, background: Colour = 'var(--main)', gravity: Gravity = 'bottom') {
  if (text) toast.show(text, background, gravity)
}

/** Shows a message about what the user does on a page, unless that has closed meanwhile. */
export function showSnackText(page: AbortSignal, text: string, millis = 1000) {
  if (text && !page.aborted) toast.show(text, 'var(--main)', 'bottom', millis)
}

export function cancelToast() {
  toast.hide()
}

/** Shows the messages over everything else; the root view holds the only one. */
export const ToastView = observer(function ToastView() {
  return (
    <div
      role="status"
      className={`pointer-events-none absolute inset-x-8 z-50 flex justify-center ${places[toast.gravity]}`}
    >
      <p
        key={toast.number}
        className={`wrap-anywhere max-w-full rounded-[20px] px-5 py-2.5 text-balance text-center text-on-main text-sm leading-5 shadow-lg transition-[opacity,visibility,translate] duration-200 starting:translate-y-2 starting:opacity-0 ${toast.isShown ? '' : 'invisible opacity-0'}`}
        style={{ background: toast.background }}
      >
        {toast.text}
      </p>
    </div>
  )
})
