/**
 * Compares the first three parts as numbers. Returns undefined when the versions have different numbers
 * of parts or one of them is no version.
 */
export function isNewerVersion(remote: string, installed: string): boolean | undefined {
  const theirs = remote.split('.')
  const ours = installed.split('.')
  const differences = theirs.slice(0, 3).map((part, index) => Number(part) - Number(ours[index]))
  if (theirs.length !== ours.length || differences.some(Number.isNaN)) return undefined
  return (differences.find((difference) => difference !== 0) ?? 0) > 0
}
