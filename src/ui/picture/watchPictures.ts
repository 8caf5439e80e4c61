import { onConnected } from '#/net/onConnected.ts'

/**
 * Notes on every picture whether it has loaded or failed. One that failed is asked for again when it comes
 * back into sight, and when the network returns.
 */
export function watchPictures() {
  const leftSight = new WeakSet<Element>()
  const failed = new IntersectionObserver((changes) => {
    for (const { target, isIntersecting } of changes) {
      if (!isIntersecting) leftSight.add(target)
      else if (leftSight.delete(target)) loadAgain(target)
    }
  })

  function note({ type, target: picture }: Event) {
    if (!(picture instanceof HTMLImageElement)) return
    if (type === 'error') {
      picture.dataset.state = 'failed'
      failed.observe(picture)
    } else if (picture.dataset.state !== 'cached') {
      picture.dataset.state = 'loaded'
      failed.unobserve(picture)
    }
  }

  // Neither of them bubbles.
  document.addEventListener('load', note, true)
  document.addEventListener('error', note, true)
  onConnected(retryFailedPictures)
}

/** Those out of sight load when they come near it. */
export function retryFailedPictures() {
  document.querySelectorAll('img[data-state=failed]').forEach(loadAgain)
}

function loadAgain(picture: Element) {
  picture.setAttribute('src', picture.getAttribute('src') ?? '')
}
