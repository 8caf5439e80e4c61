/**
 * Web views before Chromium 105 know no lengths that count from the size of a container, such as `50cqw`. There each
 * container tells what is in it how long 1 % of its width and height are.
 */
if (!CSS.supports('width', '1cqw')) {
  const containers = '[class*="@container"], [class*="container-type"], .running-text'

  const sizes = new ResizeObserver((changes) => {
    for (const { target, contentRect } of changes) {
      const { style } = target as HTMLElement
      style.setProperty('--cqw', `${contentRect.width / 100}px`)
      if (target.matches('[class*="size]"]')) style.setProperty('--cqh', `${contentRect.height / 100}px`)
    }
  })

  const observeContainers = (changes: MutationRecord[]) => {
    for (const element of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(element instanceof Element)) continue
      if (element.matches(containers)) sizes.observe(element)
      for (const container of element.querySelectorAll(containers)) sizes.observe(container)
    }
  }
  new MutationObserver(observeContainers).observe(document, { childList: true, subtree: true })
}
