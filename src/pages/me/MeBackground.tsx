/** What lies under and over the page as it scrolls: a glow at its upper end, and the background of the status bar. */
export function MeBackground() {
  return (
    <>
      <StatusBarStrip />
      {/* Reaches far enough up to be there when the page is pulled down. */}
      <div className="absolute inset-x-0 -top-100 -z-10 h-170 bg-linear-to-b from-60% from-glow to-page" />
    </>
  )
}

/** Comes in with the first bit of the way, so that nothing shows through between the clock and the battery. */
function StatusBarStrip() {
  return (
    <div className="sticky top-0 z-10 hidden h-0 supports-[animation-timeline:scroll()]:block">
      <div className="h-(--inset-top) animate-[fade-in_linear_both] bg-page/75 backdrop-blur-lg [animation-range:0_80px] [animation-timeline:scroll()]" />
    </div>
  )
}
