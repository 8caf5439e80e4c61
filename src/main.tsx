import { App } from '@capacitor/app'
import { configure } from 'mobx'
import { createRoot } from 'react-dom/client'
import { RootApp } from '#/app/RootApp.tsx'
import { pageForRoute } from '#/app/routes.tsx'
import { startAddressBar } from '#/navigator/address.ts'
import { goBack, navigatorContext, pushView } from '#/navigator/stack.ts'
import './ui/theme.css'

// State changes in place, also after an await.
configure({ enforceActions: 'never' })

navigatorContext.generateRoute = pageForRoute
pushView(pageForRoute('/'), { name: '/', transition: 'none' })

const leaveApplication = () => void App.exitApp().catch(() => {})
startAddressBar(leaveApplication)
void App.addListener('backButton', () => {
  if (!goBack()) leaveApplication()
})

const root = document.getElementById('root')
if (root) createRoot(root).render(<RootApp />)
