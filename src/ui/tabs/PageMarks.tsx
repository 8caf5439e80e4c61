interface PageMarksProps {
  count: number
  selected: number
  /** Of the marks of the other pages. */
  opacity?: number
  className: string
}

/** Shows which of several pages to swipe is in sight. */
export function PageMarks({ count, selected, opacity = 0.1, className }: PageMarksProps) {
  return (
    <div aria-hidden="true" className={`flex justify-center gap-1 ${className}`}>
      {Array.from({ length: count }, (_, index) => (
        <span
          key={index}
          className="h-1 w-4 rounded-lg bg-main transition-opacity duration-200"
          style={{ opacity: index === selected ? 1 : opacity }}
        />
      ))}
    </div>
  )
}
