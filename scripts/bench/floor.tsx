import { createRoot } from 'react-dom/client'

/** An empty React page, and with `#boxes` a bare list of plain boxes: what the application is measured against. */
const boxes = Array.from({ length: 10_000 }, (_, index) => (
  <div key={index} style={{ height: 270, margin: 4, background: '#eee', contain: 'strict' }} />
))

const list = (
  <div data-scroller style={{ position: 'fixed', inset: 0, overflowY: 'auto' }}>
    <div style={{ display: 'grid', gridTemplateColumns: '1fr 1fr' }}>{boxes}</div>
  </div>
)

const root = document.getElementById('root')
if (root) createRoot(root).render(location.hash === '#boxes' ? list : <nav>Vantrel</nav>)
