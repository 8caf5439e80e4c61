/** The share of its way by which content follows a finger at first. */
const grip = 0.55

/** How far content of a height follows a finger beyond its end: less and less. */
export function pulledDistance(travel: number, height: number): number {
  return (height * grip * travel) / (height + grip * Math.abs(travel))
}

/** How far the finger has gone when the content stands there. */
export function travelFor(pulled: number, height: number): number {
  return (height * pulled) / (grip * (height - Math.abs(pulled)))
}
