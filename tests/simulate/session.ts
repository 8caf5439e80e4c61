import { spendOnce } from '#/account/funds/spendOnce.ts'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { handleLoginResult } from '#/actions/login/loginResult.ts'
import { logOut } from '#/actions/login/logOut.ts'
import { setupPush } from '#/bridge/push.ts'
import type { Entry } from '#/navigator/Entry.ts'
import { goBack, navigatorContext } from '#/navigator/stack.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { id, record } from '#/net/schema.ts'
import { authService } from '#/services/account/AuthService.ts'
import { userService } from '#/services/account/UserService.ts'
import { refreshUnreadMessageCount, unreadMessages } from '#/services/account/unreadMessages.ts'
import { withdrawService } from '#/services/account/WithdrawService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { phone } from './kit/phone.ts'
import { type Asked, refuse, stay } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

// As at the start of the application.
await setupPush()

/** Two people use one phone. Whatever shows, is kept or done belongs to who is logged in. */
simulate('session', async (play) => {
  const users = [7, 8].map((id) => ({ id, nickname: 'a', commission: 90_000 }))
  const sessions = new Map([['token', 7]])
  let issued = 0
  let deletions = 0
  const userOf = ({ token }: Pick<Asked, 'token'>) =>
    users.find((user) => user.id === sessions.get(token)) ?? refuse('账号未登录', 401)
  await play.begin({
    '/member/auth/sms-login'({ body }) {
      if (!play.isNetworkGood && play.chance(0.1)) refuse('验证码错误')
      const accessToken = `token ${++issued}`
      sessions.set(accessToken, Number(body.mobile))
      return { accessToken, expiresTime: 3600 }
    },
    '/tk/user/get': userOf,
    '/tk/user/getPointAlias': () => '积分',
    '/tk/user/code': () => ({ spreadUid: 1 }),
    '/system/notify-message/app-get-unread-count': (asked) => userOf(asked).id,
    '/member/user/update': (asked) => void Object.assign(userOf(asked), asked.body),
    '/tk/user/delete'(asked) {
      const { id } = userOf(asked)
      for (const [token, owner] of sessions) if (owner === id) sessions.delete(token)
      deletions++
    },
    '/trade/brokerage-user/get': (asked) => ({ brokeragePrice: userOf(asked).commission }),
    '/tk/user/withdraw/create'(asked) {
      play.check(userOf(asked).id === spender, 'withdraws the money of another user', spender)
      userOf(asked).commission -= asked.body.price
      return { query: 'q' }
    },
    '/own': (asked) => ({ owner: userOf(asked).id }),
    '/change': (asked) => play.check(userOf(asked).id === asked.body.owner, 'done for another user'),
  })
  let alias = 'uid7'
  Object.assign(phone.apps, {
    'Push.setAlias'(options: { alias: string }) {
      alias = options.alias
    },
    'Push.deleteAlias'() {
      alias = ''
    },
  })
  appGlobals.loginGate = ensureLoggedIn

  const ownPages = new Map<Entry, LoadedValue<{ owner: number }>>()
  function openOwnPage() {
    const closed = play.open('/own')
    const own = new LoadedValue(() => apiGet('/own', { data: record({ owner: id }) }))
    void own.refresh()
    userRefreshNotifier.onChange(closed, () => own.refresh())
    ownPages.set(play.page, own)
  }
  const sessionOwner = () => sessions.get(phone.kept.get('accessToken') ?? '')
  let spender: number | undefined
  /** The last withdrawal of each user. */
  const withdrawals = new Map<number | undefined, Asked>()
  play.onSend = (asked) => {
    if (!asked.path.endsWith('withdraw/create')) return
    const owner = sessions.get(asked.token)
    play.check(withdrawals.get(owner)?.isAnswered !== false, 'withdrawn again without a question', owner)
    withdrawals.set(owner, asked)
  }
  function answer(question: string) {
    const isAgreed = play.chance(0.7)
    if (!question.includes('没有收到')) return isAgreed
    const last = withdrawals.get(Number(phone.kept.get('userId')))
    play.check(last, 'asked about a withdrawal of another user')
    if (last && isAgreed) last.isAnswered = true
    return isAgreed
  }
  const taps = {
    withdraws() {
      spender = sessionOwner()
      const withdraw = () => withdrawService.createUserWithdraw('wallet', 100, 0)
      return spender ? askServer(() => spendOnce('commission', withdraw)) : false
    },
    'opens an own page': () => ensureLoggedIn(openOwnPage),
    'changes something'() {
      const owner = ownPages.get(play.page)?.value?.owner
      return owner ? askServer(() => apiPost('/change', { body: { owner } })) : false
    },
    'changes the nickname': () =>
      appGlobals.loggedIn &&
      askServer(() => userService.updateMemberUser({ nickname: play.pick(['a', 'b', 'c']) })),
    'looks for messages': () => refreshUnreadMessageCount({ force: true }),
    'goes back': () => void goBack(),
    async 'deletes the account'() {
      if (!appGlobals.loggedIn || !play.chance(0.3)) return
      const before = deletions
      if (!(await askServer(userService.deleteUserAccount))) return
      play.check(deletions > before, 'told that an account is gone, but it is there')
      logOut()
    },
    'logs out': () => (appGlobals.loggedIn ? logOut() : false),
    'has been away for long': () => void (play.chance(0.5) && sessions.clear()),
  }
  const logIn = () => {
    const mobile = `${play.pick(users).id}`
    play.say(`  as ${mobile}`)
    return handleLoginResult(
      () => authService.submitSmsLogin(mobile, '1234', ''),
      play.pick(['toIndex', 'toItsBeginning']),
    )
  }
  const loginTaps = { 'logs in': logIn, 'tries to log in': logIn, 'goes back': () => void goBack() }

  for (let step = 0; step < 40 && !play.problem; step++) {
    play.page = navigatorContext.topPage ?? play.page
    await play.act(1, play.page.name?.startsWith('/login') ? loginTaps : taps, {
      answer,
      pages: { '/login': stay },
    })
    const { currentUser, loggedIn } = appGlobals
    const owner = sessionOwner()
    play.check(!currentUser || !owner || currentUser.id === owner, 'shows another user', [
      currentUser?.id,
      owner,
    ])
    play.check(!loggedIn || phone.kept.get('accessToken'), 'logged in without a session')
  }
  play.page = navigatorContext.topPage ?? play.page
  await play.settle()
  userService.loadCurrentUser().catch(() => {})
  void refreshUnreadMessageCount({ force: true })
  await play.pass(30_000)
  const owner = sessionOwner()
  const { currentUser, loggedIn } = appGlobals
  play.check(loggedIn === Boolean(owner), 'does not know whether somebody is logged in', [loggedIn, owner])
  play.check(currentUser?.id === owner, 'shows another user in the end', [currentUser?.id, owner])
  const { nickname } = users.find((user) => user.id === owner) ?? {}
  play.check(currentUser?.nickname === nickname, 'shows a former nickname', [currentUser?.nickname, nickname])
  play.check(
    unreadMessages.get() === (owner ?? 0),
    'counts the messages of another user',
    unreadMessages.get(),
  )
  play.check(alias === (owner ? `uid${owner}` : ''), 'the phone gets the messages of another user', [
    alias,
    owner,
  ])
  play.check(phone.kept.get('userId') === owner?.toString(), 'keeps another user', phone.kept.get('userId'))
  for (const entry of navigatorContext.open) {
    const shown = ownPages.get(entry)?.value?.owner
    play.check(!shown || !owner || shown === owner, 'a page shows the data of another user', [shown, owner])
  }
})
