/*
 * Catches errors thrown while its children render and shows nothing in their place. The function
 * reads the current load from context and hands it to the class, which compares it with the one in
 * its state; a different object clears the failure and the children are tried again.
 */
import { Component, type ReactNode, useContext } from 'react'
import { appLog } from '#/net/appLog.ts'
import { type PageLoad, PageRefresh } from './useComponentData.ts'

/** Leaves out a part of a server page that fails, until the page is refreshed. Its neighbours never notice. */
export function ComponentBoundary({ children }: { children: ReactNode }) {
  return <Boundary refresh={useContext(PageRefresh)}>{children}</Boundary>
}

interface BoundaryProps {
  refresh: PageLoad
  children: ReactNode
}

class Boundary extends Component<BoundaryProps, { failed: boolean; refresh: PageLoad }> {
  override state = { failed: false, refresh: this.props.refresh }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  /**
   * Also runs in the render after an error: the load is unchanged then, so null keeps the failure.
   */
  static getDerivedStateFromProps({ refresh }: BoundaryProps, state: { refresh: PageLoad }) {
    return refresh === state.refresh ? null : { failed: false, refresh }
  }

  override componentDidCatch(error: Error) {
    appLog('装修报错err:', error, '装修报错stack:', error.stack)
  }

  override render() {
    return this.state.failed ? null : this.props.children
  }
}
