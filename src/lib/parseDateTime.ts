/**
 * An ISO date-time; undefined for any other text. The server writes a blank in the middle, and China's time without a
 * zone.
 */
export function tryParseDateTime(text: string): Date | undefined {
  const [day = '', time = '00:00'] = text.trim().split(/[ T]/)
  const hasZone = /(z|[+-]\d\d:?\d*)$/i.test(time)
  const date = new Date(`${day}T${time}${hasZone ? '' : '+08:00'}`)
  return Number.isNaN(date.getTime()) ? undefined : date
}
