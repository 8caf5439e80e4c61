import { Component, type ReactNode, Suspense } from 'react'

/** A page that fails to draw leaves everything around it usable, and can be tried again. */
export class PageBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    if (!this.state.failed) return <Suspense>{this.props.children}</Suspense>
    return (
      <button type="button" className="navigator-failed" onClick={() => this.setState({ failed: false })}>
        页面出错了，点击重试
      </button>
    )
  }
}
