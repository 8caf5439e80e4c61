import { Component, type ReactNode } from 'react'
import { appLog } from '#/net/appLog.ts'
import type { PageComponent } from '#/store/template.ts'
import { componentViews } from './components.tsx'

/** Draws one component of a server page. One that fails is left out; its neighbours never notice. */
export class ServerComponent extends Component<{ component: PageComponent }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidCatch(error: Error) {
    appLog('装修报错err:', error, '装修报错stack:', error.stack)
  }

  override render(): ReactNode {
    const { id = '', property = {} } = this.props.component
    const View = componentViews[id]
    return View && !this.state.failed ? <View property={property} /> : null
  }
}
