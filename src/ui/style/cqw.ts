/** So many percent of the width of the nearest `@container`, for styles that stand in a view. */
export function cqw(percent: number): string {
  // Older web views know no such length and have `--cqw` instead: see `app/start/containerSizes.ts`.
  return `calc(${percent} * var(--cqw, 1cqw))`
}

/** The same for a font size, which the phone's setting for letters would enlarge beyond the container. */
export function cqwFont(percent: number): string {
  return `calc(${cqw(percent)} / var(--letter-scale, 1))`
}
