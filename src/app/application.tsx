/*
 * Importing this module does the wiring: it supplies the page factory to the navigator, starts the
 * address bar, pictures, city and start data, and connects the phone's back key to the page stack.
 * Nothing is drawn until openFirstPage runs, which pushes a page first and then mounts React over
 * the stack.
 */
import { App } from '@capacitor/app'
import { when } from 'mobx'
import { createRoot } from 'react-dom/client'
import { exitApp } from '#/bridge/exitApp.ts'
import { startAddressBar } from '#/navigator/address.ts'
import { goBack, isIndexRoute, navigatorContext, pushView } from '#/navigator/stack.ts'
import { watchStart } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { restoreCurrentCity } from '#/store/currentCity.ts'
import { watchPictures } from '#/ui/picture/watchPictures.ts'
import { RootApp } from './RootApp.tsx'
import { pageForRoute, preloadFirstPages, preloadLikelyPages } from './routes.tsx'

navigatorContext.generateRoute = pageForRoute
startAddressBar()
watchPictures()
void restoreCurrentCity()
watchStart()
// A falsy answer from goBack means the press was not used up, and then the application exits.
void App.addListener('backButton', () => {
  if (!goBack()) void exitApp()
})

void when(() => appGlobals.hasMainTemplate).then(preloadFirstPages)

/** Draws the application with its first page. */
export async function openFirstPage(name: '/' | '/index') {
  if (name === '/index') await preloadFirstPages()
  const page = pushView(pageForRoute(name), { name, transition: 'none' })
  createRoot(document.querySelector('#root') as HTMLElement).render(<RootApp />)
  // The promise settles once the pushed page is marked as arrived, not as soon as render returns.
  await when(() => page.arrived)
}

/** Fetches the code of what is probably opened from the index page, as soon as that is there. */
export async function preloadNextPages() {
  await when(() => navigatorContext.open.some(isIndexRoute))
  requestIdleCallback(() => void preloadLikelyPages())
}
