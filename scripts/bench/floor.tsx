import { createRoot } from 'react-dom/client'

/** More than three seconds of scrolling bring into sight. */
const boxes = 200

/** An empty React page, and with `#boxes` a bare list of plain boxes: what the application is measured against. */
function BareList() {
  return (
    <div data-scroller style={{ position: 'fixed', inset: 0, overflowY: 'auto' }}>
      <div style={{ display: 'grid', gridTemplateColumns: '1fr 1fr' }}>
        {Array.from({ length: boxes }, (_, index) => (
          <div key={index} style={{ height: 270, margin: 4, background: '#eee', contain: 'strict' }} />
        ))}
      </div>
    </div>
  )
}

const root = document.getElementById('root')
if (root) createRoot(root).render(location.hash === '#boxes' ? <BareList /> : <nav>Vantrel</nav>)
