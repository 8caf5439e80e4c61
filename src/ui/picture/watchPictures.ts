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
  const arrived = new Set<HTMLImageElement>()

  function note({ type, target: picture }: Event) {
    if (!(picture instanceof HTMLImageElement)) return
    if (type === 'error') {
      arrived.delete(picture)
      picture.dataset.state = 'failed'
      failed.observe(picture)
    } else if (picture.dataset.state !== 'loaded') {
      if (arrived.size === 0) requestAnimationFrame(showArrived)
      arrived.add(picture)
      failed.unobserve(picture)
    }
  }

  /** All places are read before the first change: else the page was laid out anew for each picture. */
  function showArrived() {
    const inSight = [...arrived].filter(isInSight)
    for (const picture of arrived) picture.dataset.state = 'loaded'
    for (const picture of inSight) picture.dataset.fadesIn = ''
    arrived.clear()
  }

  // Neither of them bubbles.
  document.addEventListener('load', note, true)
  document.addEventListener('error', note, true)
  onConnected(retryFailedPictures)
}

function isInSight(picture: Element) {
  const { top, bottom } = picture.getBoundingClientRect()
  return top < innerHeight && bottom > 0
}

/** Those out of sight load when they come near it. */
export function retryFailedPictures() {
  document.querySelectorAll('img[data-state=failed]').forEach(loadAgain)
}

function loadAgain(picture: Element) {
  picture.setAttribute('src', picture.getAttribute('src') ?? '')
}
