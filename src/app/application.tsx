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
pushView(pageForRoute('/'), { name: '/', transition: 'none' })

startAddressBar()
watchPictures()
void restoreCurrentCity()
void watchStart()
void App.addListener('backButton', () => {
  if (!goBack()) void exitApp()
})

const root = document.getElementById('root')
if (root) createRoot(root).render(<RootApp />)

void when(() => appGlobals.hasMainTemplate).then(preloadFirstPages)
void when(() => navigatorContext.open.some(isIndexRoute)).then(() =>
  requestIdleCallback(() => void preloadLikelyPages()),
)
