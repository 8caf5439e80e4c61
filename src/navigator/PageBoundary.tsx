import { Component, type ReactNode } from 'react'

interface PageBoundaryProps {
  /** Closes what fails to draw. Without it the user can try again. */
  close?: () => void
  children: ReactNode
}

/** A page that fails to draw leaves everything around it usable, and can be tried again. */
export class PageBoundary extends Component<PageBoundaryProps, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidCatch() {
    this.props.close?.()
  }

  override render() {
    if (!this.state.failed) return this.props.children
    if (this.props.close) return null
    return (
      <button type="button" className="navigator-failed" onClick={() => this.setState({ failed: false })}>
        页面出错了，点击重试
      </button>
    )
  }
}
