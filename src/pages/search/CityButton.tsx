import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { currentCity } from '#/store/currentCity.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

interface CityButtonProps {
  textSize?: number
  /** The user has chosen the present city again, perhaps at another place in it. Lists notice another city themselves. */
  onSameCity?: () => void
}

/** The city for which a page shows offers; a tap leads to the list of cities. */
export const CityButton = observer(function CityButton({ textSize, onSameCity }: CityButtonProps) {
  const chooseCity = async () => {
    const city = currentCity()
    if ((await pushNamedRoute('/cityList')) === city) onSameCity?.()
  }
  return (
    <button
      type="button"
      className="flex h-full min-h-10 max-w-[30%] shrink-0 items-center gap-0.5 pr-2 leading-[normal] active:opacity-60"
      style={{ fontSize: toDoubleOr(textSize, 14) }}
      onClick={chooseCity}
    >
      <Icon name="location" size={18} />
      <span className="truncate">{currentCity() || '北京'}</span>
    </button>
  )
})
