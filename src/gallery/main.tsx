/*
 * Starts the gallery as an app of its own, with galleryPage as the source of routes. The route
 * generator is set and the index pushed as the bottom view before the requested address is opened,
 * and rendering comes last.
 */
import '#/app/start/olderWebViews.ts'
import { configure } from 'mobx'
import { createRoot } from 'react-dom/client'
import { followTheme } from '#/app/followTheme.ts'
import { RootApp } from '#/app/RootApp.tsx'
import { openRequestedAddress, startAddressBar } from '#/navigator/address.ts'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { watchPictures } from '#/ui/picture/watchPictures.ts'
import { GalleryIndex, galleryPage } from './frame/GalleryPage.tsx'
import '../ui/theme.css'
import '../ui/pages.css'

// Lets MobX state change outside actions without a warning.
configure({ enforceActions: 'never' })
followTheme()

navigatorContext.generateRoute = galleryPage
pushView(<GalleryIndex />, { name: '/', transition: 'none' })
startAddressBar()
watchPictures()
void openRequestedAddress()

const root = document.getElementById('root')
if (root) createRoot(root).render(<RootApp />)
