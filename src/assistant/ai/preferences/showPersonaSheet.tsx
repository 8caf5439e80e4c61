/*
 * Lets the user pick a persona in a bottom sheet and saves its code. The sheet holds the choice as
 * a code, starting from the one passed in, and each option reports a tap back to it. Nothing is
 * stored until the sheet has closed with an answer.
 */
import { useState } from 'react'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { AiPersona } from '#/services/assistant/AiChatService.ts'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { aiPreference } from '../aiPreference.ts'
import { PreferenceSheet } from './PreferenceSheet.tsx'
import { defaultPersona } from './personaDisplayName.ts'

type Personas = LoadedValue<AiPersona[]>

export async function showPersonaSheet(code: string, personas: Personas) {
  const persona = await showBottomSheet<string>(<PersonaSheet code={code} personas={personas} />)
  // Without an answer the stored persona stays. The code is not compared with the old one, so
  // confirming the same persona saves it again.
  if (persona) await aiPreference.saveAiPreferenceField({ persona })
}

function PersonaSheet({ code, personas }: { code: string; personas: Personas }) {
  // A code that matches no listed persona leaves every option unmarked until the user taps one.
  const [choice, setChoice] = useState(code)
  return (
    <PreferenceSheet
      title="你希望我以哪种风格和你沟通呢?"
      subtitle="选好后立即生效"
      confirmLabel="确认"
      choice={choice}
    >
      <DataListView
        controller={personas}
        contentBuilder={() => (
          <div role="radiogroup" aria-label="管家人设" className="flex flex-col gap-2">
            {personas.value?.map((persona) => (
              <PersonaOption
                key={persona.code}
                persona={persona}
                isChosen={persona.code === choice}
                onChoose={() => setChoice(persona.code)}
              />
            ))}
          </div>
        )}
      />
    </PreferenceSheet>
  )
}

interface PersonaOptionProps {
  persona: AiPersona
  isChosen: boolean
  onChoose: () => void
}

function PersonaOption({ persona, isChosen, onChoose }: PersonaOptionProps) {
  // The real radio button is transparent and stretched over the whole label, which has to stay
  // `relative` for that. It takes the taps and serves keyboard and screen reader, while
  // SelectionMark and the border show the state.
  return (
    <label
      className={`relative flex min-h-12 items-center gap-2.5 rounded-xl border px-3.5 py-2 ${isChosen ? 'border-main bg-main/5' : 'border-line'}`}
    >
      <input
        type="radio"
        name="persona"
        className="absolute inset-0 opacity-0"
        checked={isChosen}
        onChange={onChoose}
      />
      <SelectionMark on={isChosen} />
      <span className="wrap-anywhere min-w-0">{persona.name}</span>
      {persona.code === defaultPersona && (
        <span className="shrink-0 rounded bg-main/10 px-1.5 py-0.5 text-[11px] text-main">默认</span>
      )}
    </label>
  )
}
