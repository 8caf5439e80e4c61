/** A picture that has something on it; in the dark it is darker. */
export function backgroundPicture(address: string): string {
  return `linear-gradient(var(--picture-shade), var(--picture-shade)), url(${JSON.stringify(address)})`
}
