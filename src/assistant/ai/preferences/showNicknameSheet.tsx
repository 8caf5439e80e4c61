/*
 * Asks for the user's nickname in a bottom sheet and saves it as userNickname. The draft lives in
 * the sheet, which passes it to PreferenceSheet as the choice.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { aiPreference } from '../aiPreference.ts'
import { NameField } from './NameField.tsx'
import { PreferenceSheet } from './PreferenceSheet.tsx'

export async function showNicknameSheet(nickname: string) {
  const chosen = await showBottomSheet<string>(<NicknameSheet nickname={nickname} />)
  // Spaces around the name are dropped here, so an answer of spaces alone counts as none and the
  // stored nickname stays.
  const userNickname = chosen?.trim()
  if (userNickname) await aiPreference.saveAiPreferenceField({ userNickname })
}

function NicknameSheet({ nickname }: { nickname: string }) {
  const close = useClose()
  const [name, setName] = useState(nickname)
  return (
    <PreferenceSheet title="你的称呼" subtitle="管家会用这个名字称呼你" confirmLabel="保存" choice={name}>
      <NameField value={name} hint="请输入（最多8字）" onChange={setName} onSubmit={close} />
    </PreferenceSheet>
  )
}
