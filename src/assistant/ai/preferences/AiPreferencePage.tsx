/*
 * Shows the user's preferences for the assistant and lets them change each one. The values come
 * from the shared aiPreference, while the page state loads the personas and butler names to choose
 * from. Only the preferences control the list view, so the choices can arrive later. Names and
 * persona are changed in a sheet or dialog of their own; the memory switch saves its single field
 * directly.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { Switch } from '#/ui/form/Switch.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { aiPreference } from '../aiPreference.ts'
import { AiPreferencePageState } from './AiPreferencePageState.ts'
import { defaultPersona, personaDisplayName } from './personaDisplayName.ts'
import { showButlerNameDialog } from './showButlerNameDialog.tsx'
import { showNicknameSheet } from './showNicknameSheet.tsx'
import { showPersonaSheet } from './showPersonaSheet.tsx'

export const AiPreferencePage = observer(function AiPreferencePage() {
  // The signal ends the reaction in the page state that refreshes the preferences whenever they
  // are replaced.
  const { personas, butlerNames } = usePageState((closed) => new AiPreferencePageState(closed))
  // Read anew at each render, since kept becomes another object when a session ends.
  const { kept, butlerName, memoryEnabled } = aiPreference
  const { userNickname = '', persona = '' } = kept.value ?? {}
  // The default in the line above covers only undefined; this also covers an empty code. The sheet
  // then gets "humorous" as the current choice, and its name is known even before the personas
  // have loaded.
  const personaCode = persona || defaultPersona
  return (
    <PageFrame topBar={<BuildAppBar title="AI 偏好设置" />}>
      <DataListView
        controller={kept}
        loadingCentred
        contentBuilder={() => (
          <SettingsList>
            <SettingsSection title="个性化设置">
              <SettingsTile
                title="你的称呼"
                value={userNickname || '请输入'}
                onTap={() => showNicknameSheet(userNickname)}
              />
              <SettingsTile
                title="管家的称呼"
                value={butlerName}
                onTap={() => showButlerNameDialog(butlerName, butlerNames)}
              />
              <SettingsTile
                title="管家人设"
                value={personaDisplayName(personaCode, personas.value)}
                onTap={() => showPersonaSheet(personaCode, personas)}
              />
              <div className="flex min-h-13 items-center justify-between px-4 text-[15px]">
                管家记忆
                <Switch
                  label="管家记忆"
                  on={memoryEnabled}
                  onChange={(on) => aiPreference.saveAiPreferenceField({ memoryEnabled: on })}
                />
              </div>
            </SettingsSection>
          </SettingsList>
        )}
      />
    </PageFrame>
  )
})
