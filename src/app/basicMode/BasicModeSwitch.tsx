/*
 * Draws a switch whose position comes from the shared basicMode value and not from the tap. A tap
 * only calls onBasicModeChoice, so when the user declines there, the value and the switch stay as
 * they were.
 */
import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import { Switch } from '#/ui/form/Switch.tsx'
import { onBasicModeChoice } from './prompts.tsx'

/** The card with the switch; it moves once the user has confirmed. */
export const BasicModeSwitch = observer(function BasicModeSwitch() {
  return (
    <section className="flex items-center gap-3 rounded-xl bg-surface p-4">
      <div className="flex-1">
        <h2 className="text-base font-semibold">基本功能模式</h2>
        <p className="mt-1 text-[13px] text-muted">切换后，仅使用商品列表浏览功能</p>
      </div>
      <Switch label="基本功能模式" on={appGlobals.basicMode} onChange={onBasicModeChoice} />
    </section>
  )
})
