import './runningText.css'

/** A long line comes in at the right edge and leaves past the left one; a very long one takes its time. */
export function RunningText({ text }: { text: string }) {
  return (
    <span className="running-text">
      <span style={{ animationDuration: `${Math.max(10, text.length / 4)}s` }}>{text}</span>
    </span>
  )
}
