/*
 * Asks for a name in a dialog and saves the answer as the butlerName preference. The component
 * keeps a draft that both the field and the suggestion buttons change, and the save button closes
 * the dialog with that draft untrimmed. Trimming and the check for a blank name come afterwards,
 * in showButlerNameDialog.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { aiPreference } from '../aiPreference.ts'
import { NameField } from './NameField.tsx'

type Suggestions = LoadedValue<string[]>

export async function showButlerNameDialog(name: string, suggestions: Suggestions) {
  const chosen = await showAppDialog<string>(<ButlerNameDialog name={name} suggestions={suggestions} />, {
    dismissible: true,
  })
  // No answer gives undefined and a blank one an empty string, and neither is saved: "  小美 " is
  // stored as "小美", while "   " leaves the old name.
  const butlerName = chosen?.trim()
  if (butlerName) await aiPreference.saveAiPreferenceField({ butlerName })
}

const ButlerNameDialog = observer(function ButlerNameDialog(props: {
  name: string
  suggestions: Suggestions
}) {
  const close = useClose()
  // The prop only seeds the draft; a later change of it does not overwrite what is being typed.
  const [name, setName] = useState(props.name)
  return (
    <>
      <h2 className="font-semibold text-lg">给管家起个名字</h2>
      <p className="mt-2 mb-4 text-muted">取个你喜欢的名字，对话里会用它</p>
      <NameField value={name} hint="输入自定义名字（最多8字）" onChange={setName} onSubmit={close} />
      <div className="mt-4 flex flex-wrap gap-2">
        {props.suggestions.value?.map((suggestion) => (
          <button
            key={suggestion}
            type="button"
            aria-pressed={suggestion === name.trim()}
            className="wrap-anywhere min-h-9 rounded-full border border-line px-3.5 aria-pressed:border-main aria-pressed:bg-main/10 aria-pressed:text-main"
            onClick={() => setName(suggestion)}
          >
            {suggestion}
          </button>
        ))}
      </div>
      <DialogAnswers yes="保存" onYes={() => close(name)} />
    </>
  )
})
