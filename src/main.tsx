/*
 * Starts the application: it puts the first page on the navigator's stack, starts the watchers,
 * and only then renders. More pages are preloaded later, when the store and the stack reach
 * certain states.
 */
import { App } from '@capacitor/app'
import { configure, when } from 'mobx'
import { createRoot } from 'react-dom/client'
import { RootApp } from '#/app/RootApp.tsx'
import { pageForRoute, preloadFirstPages, preloadLikelyPages } from '#/app/routes.tsx'
import { exitApp } from '#/bridge/exitApp.ts'
import '#/bridge/nativeReplies.ts'
import { startAddressBar } from '#/navigator/address.ts'
import { goBack, isIndexRoute, navigatorContext, pushView } from '#/navigator/stack.ts'
import { watchStart } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { restoreCurrentCity } from '#/store/currentCity.ts'
import { watchPictures } from '#/ui/picture/watchPictures.ts'
import './ui/theme.css'

// State changes in place, also after an await.
configure({ enforceActions: 'never' })

navigatorContext.generateRoute = pageForRoute
pushView(pageForRoute('/'), { name: '/', transition: 'none' })

startAddressBar()
watchPictures()
void restoreCurrentCity()
void watchStart()
// Once a listener is registered, Capacitor no longer handles the back button itself, so the app
// has to be left here when `goBack` finds nothing to do.
void App.addListener('backButton', () => {
  if (!goBack()) void exitApp()
})

const root = document.getElementById('root')
if (root) createRoot(root).render(<RootApp />)

// Without an effect `when` gives a promise, which is fulfilled once, also if the condition already
// holds.
void when(() => appGlobals.hasMainTemplate).then(preloadFirstPages)
// Idle time is awaited as well, so that this loading does not compete with the index page's own
// work.
void when(() => navigatorContext.open.some(isIndexRoute)).then(() =>
  requestIdleCallback(() => void preloadLikelyPages()),
)
