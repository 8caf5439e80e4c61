import './splashRing.css'

let countdown: Promise<void> | undefined

/**
 * Counts the last second of the start picture, in a ring at its corner; a tap ends it at once. It does
 * without React, so that it can begin while the application is still loading.
 */
export function startSplashCountdown(): Promise<void> {
  countdown ??= countDown()
  return countdown
}

async function countDown() {
  const ring = document.createElement('button')
  ring.ariaLabel = '跳过'
  ring.className =
    'fixed top-[25px] right-[max(25px,50%-190px)] mt-[max(20px,var(--inset-top))] flex size-[50px] items-center justify-center rounded-full bg-main/10 text-base text-main'
  ring.innerHTML = '<b class="font-normal">1s</b><span class="splash-ring"><span></span><span></span></span>'
  document.body.append(ring)
  after(500, () => ring.querySelector('b')?.replaceChildren('0s'))
  await new Promise((end) => {
    ring.addEventListener('click', end)
    after(1000, end)
  })
  ring.remove()
}

/** A timer would wait behind everything that the first page is loading. */
function after(delay: number, run: (value?: unknown) => void) {
  void scheduler.postTask(run, { delay, priority: 'user-blocking' })
}
