import '#/app/start/olderWebViews.ts'
import { SplashScreen } from '@capacitor/splash-screen'
import { configure } from 'mobx'
import { followTheme } from '#/app/followTheme.ts'
import { startSplashCountdown } from '#/app/start/startSplashCountdown.ts'
import { limitLetterSize } from '#/bridge/letterSize.ts'
import '#/bridge/nativeReplies.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { restoreMainTemplate } from '#/store/mainTemplate.ts'
import { isPrivacyAgreed } from '#/store/privacyConsent.ts'
import './ui/theme.css'

// State changes in place, also after an await.
configure({ enforceActions: 'never' })

limitLetterSize()

// The phone's own start screen makes room for the start picture of `index.html`.
addEventListener('load', () => void SplashScreen.hide())

/** Where the first page is known, its countdown begins at once, and the page is made ready while it runs. */
async function start() {
  const [agreed] = await Promise.all([isPrivacyAgreed(), restoreMainTemplate()])
  followTheme()
  const knowsFirstPage = agreed && appGlobals.hasMainTemplate
  const countdown = knowsFirstPage ? startSplashCountdown() : undefined
  const { openFirstPage, preloadNextPages } = await import('#/app/application.tsx')
  await openFirstPage(knowsFirstPage ? '/index' : '/')
  await countdown
  await removeStartPicture()
  await preloadNextPages()
}

async function removeStartPicture() {
  const picture = document.querySelector<HTMLElement>('#start-picture')
  if (!picture) return
  picture.inert = true
  await picture.animate({ opacity: 0 }, 200).finished
  picture.remove()
}

void start()
