import { onWeChatResponse, weChat } from './weChat.ts'

/** Asks the user in WeChat to tell the operator who they are. */
export class WeChatAuthorisation {
  /** Comes back with the answer. Any app on the phone can send one, but can't know this. */
  private state = secret()

  /** Answers whether WeChat has opened. */
  async ask(): Promise<boolean> {
    const request = weChat.sendAuth({ scope: 'snsapi_userinfo', state: this.state })
    return (await request.catch(() => ({ value: false }))).value
  }

  /** Until the page closes, brings the code for the server each time that the user has agreed. */
  onCode(closed: AbortSignal, take: (code: string) => unknown) {
    onWeChatResponse(closed, ({ errCode, code, state }) => {
      if (errCode !== 0 || !code || state !== this.state) return
      this.state = secret()
      take(code)
    })
  }
}

const secret = () => crypto.getRandomValues(new Uint32Array(4)).join('-')
