import { table } from '#/lib/table.ts'
import type { AiPersona } from '#/services/assistant/AiChatService.ts'

export const defaultPersona = 'humorous'

/** For styles that the server no longer offers, and while its list has not been loaded. */
const knownNames: Record<string, string> = table({
  rational: '理性中立',
  humorous: '幽默毒舌',
  friendly: '亲切友好',
})

export function personaDisplayName(code: string, personas: readonly AiPersona[] = []): string {
  const persona = personas.find((one) => one.code === code)
  return (persona ? persona.name : knownNames[code]) || code
}
