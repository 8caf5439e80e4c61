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
  ring.innerHTML = `
    <span>1s</span>
    <svg viewBox="0 0 50 50" aria-hidden="true" class="absolute inset-0 fill-none stroke-main">
      <circle cx="25" cy="25" r="24" pathLength="1" stroke-width="2" stroke-dasharray="1"
        class="transition-[stroke-dashoffset] duration-1000 ease-linear starting:[stroke-dashoffset:1]" />
    </svg>`
  document.body.append(ring)
  setTimeout(() => ring.querySelector('span')?.replaceChildren('0s'), 500)
  await new Promise((end) => {
    ring.addEventListener('click', end)
    setTimeout(end, 1000)
  })
  ring.remove()
}
