/*
 * Tells the user that promoting goods is not open to them and offers one button, which closes the
 * page through `useClose`. It takes no props and leaves the check of the permission to its caller.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

export function NoPermissionView() {
  const close = useClose()
  return (
    <div className="flex h-full flex-col items-center justify-center p-10 text-center">
      <Icon name="forbidden" size={80} colour="var(--faint)" />
      <p className="mt-5 font-semibold text-lg">抱歉！您没有分销权限</p>
      <p className="mt-2 mb-8 text-muted">该功能暂不可用</p>
      <div className="w-[200px]">
        <AppButton label="知道了" height={40} cornerRadius={20} fontSize={15} onTap={() => close()} />
      </div>
    </div>
  )
}
