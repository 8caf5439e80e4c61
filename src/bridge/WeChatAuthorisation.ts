import { onWeChatResponse, weChat } from './weChat.ts'

/** Asks the user in WeChat to let the operator know who they are. */
export class WeChatAuthorisation {
  /** Comes back with the answer. Any app on the phone can send one, but can't know this. */
  #state = secret()

  /** Returns whether WeChat has opened. */
  async ask(): Promise<boolean> {
    const request = weChat.sendAuth({ scope: 'snsapi_userinfo', state: this.#state })
    return (await request.catch(() => ({ value: false }))).value
  }

  /** Calls `handle` with the code for the server each time that the user has agreed, until the page closes. */
  onCode(closed: AbortSignal, handle: (code: string) => unknown) {
    onWeChatResponse(closed, ({ errCode, code, state }) => {
      if (errCode !== 0 || !code || state !== this.#state) return
      this.#state = secret()
      handle(code)
    })
  }
}

const secret = () => crypto.getRandomValues(new Uint32Array(4)).join('-')
