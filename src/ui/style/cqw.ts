/** So many percent of the width of the nearest `@container`, for styles that stand in a view. */
export function cqw(percent: number): string {
  // Older web views know no such length and have `--cqw` instead: see `app/start/containerSizes.ts`.
  return `calc(${percent} * var(--cqw, 1cqw))`
}
