/*
 * Offers buttons that open dialogs, sheets, toasts, the loading display, picture viewers and
 * pages. Each section hands `Actions` an object whose keys are the button labels and whose
 * functions run on a tap. A function that receives `show` can pass it the answer once the user has
 * given one, and `Actions` prints it; the others leave the last answer standing. Nothing opens at
 * load, since the calls sit inside these functions.
 */
import type { ReactNode } from 'react'
import { showShareSheet } from '#/actions/share/showShareSheet.tsx'
import { pushView } from '#/navigator/stack.ts'
import { wholeDays } from '#/net/period.ts'
import { appService } from '#/services/AppService.ts'
import { askServer } from '#/ui/askServer.ts'
import { ChoiceDialog, showCustomDialog } from '#/ui/dialogs/ChoiceDialog.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { showChoiceSheet } from '#/ui/dialogs/showChoiceSheet.tsx'
import { showDateRangePicker } from '#/ui/dialogs/showDateRangePicker.tsx'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showWheelPicker } from '#/ui/dialogs/WheelPickerSheet.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { hideLoading, showLoading } from '#/ui/loading.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { openImagePreviewRoute } from '#/ui/picture/openImagePreviewRoute.tsx'
import { PhotoViewerPage } from '#/ui/picture/PhotoViewerPage.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { banner, popup } from '../../sandbox/pictures/addresses.ts'
import { Actions } from './frame/Actions.tsx'
import type { Section } from './frame/GalleryPage.tsx'

/**
 * A tree of two levels, one for each wheel: a colour holds its sizes, and a size ends the branch
 * with an empty `children`.
 */
const sizes = ['白色', '黑色'].map((name) => ({
  name,
  children: ['S', 'M', 'L'].map((size) => ({ name: size, children: [] })),
}))

/**
 * Called anew for each dialog. With a title alone it has two choices; with `undefined` and a third
 * action it shows the dialog without a title.
 */
const ask = (title?: string, thirdAction?: string) => (
  <ChoiceDialog
    title={title}
    message="基本功能模式仅支持使用商品列表浏览功能，进入标准模式体验更多功能"
    firstChoice="取消"
    secondChoice="立即体验"
    thirdAction={thirdAction}
  />
)

const later = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

function openPage(title: string, children?: ReactNode) {
  pushView(<PageFrame topBar={<BuildAppBar title={title} />}>{children}</PageFrame>)
}

/**
 * Refers to `SidewaysPage`, which in turn opens this page again, so any number of copies can be
 * stacked.
 */
const openSidewaysPage = () => openPage('可以拖走的页面', <SidewaysPage />)

/** Content that scrolls to the side, and ways to lay more on top of the page. */
function SidewaysPage() {
  // `shrink-0` keeps the eight boxes at full width. Without it the row would squeeze them to fit,
  // and there might be nothing to scroll.
  return (
    <>
      <ul aria-label="横向列表" className="flex gap-3 overflow-x-auto p-4">
        {Array.from({ length: 8 }, (_, index) => (
          <li key={index} className="size-30 shrink-0 rounded-xl bg-fill" />
        ))}
      </ul>
      <div className="px-4">
        <Actions actions={{ 再打开一个: openSidewaysPage, 弹出菜单: () => showBottomSheet(<Menu />) }} />
      </div>
    </>
  )
}

/**
 * Opens a dialog while the sheet is still up, to show one lying over the other; the answer is not
 * used.
 */
function Menu() {
  return (
    <button type="button" className="h-40 w-full" onClick={() => showTipConfirmDialog('离开这个页面吗？')}>
      先问一下
    </button>
  )
}

const pictures = [
  '/pictures/goods/dress-2.svg',
  banner('750x280', '年货节', '满 200 减 30', 'nuts,milk', 1),
  popup('年货节开场', '大额券限量发放', 'nuts,snacks', 0),
]

export const sections: Section[] = [
  {
    title: 'Dialogs',
    view: (
      <Actions
        actions={{
          确认: async (show) => show(await showTipConfirmDialog('确定要清空购物车中的全部商品吗？')),
          // React throws when a plain object is to be drawn as text. `as never` gets the object
          // past the type check, so this shows what happens to a dialog whose content fails.
          画不出来: async (show) => show(await showTipConfirmDialog({ text: '不是文字' } as never)),
          不可点外面关闭: async (show) =>
            show(
              await showTipConfirmDialog('即将打开工信部官网', { confirmText: '打开', dismissible: false }),
            ),
          // Tests three things at once: a text of 760 characters, a line break, and a word of 80
          // letters without a blank.
          很长的问题: () =>
            showTipConfirmDialog(
              `${'请确认您已经阅读并了解活动的全部规则。'.repeat(40)}\n${'规则'.repeat(3)}${'r'.repeat(80)}`,
            ),
          二选一: async (show) => show(await showCustomDialog(ask('温馨提示'))),
          三选一: async (show) => show(await showCustomDialog(ask(undefined, '使用基本功能模式'))),
        }}
      />
    ),
  },
  {
    title: 'Sheets',
    view: (
      <Actions
        actions={{
          // The rest parameter gathers all that the sheet reports into one array, which `Actions`
          // prints as JSON.
          选择: (show) => showChoiceSheet((...chosen) => show(chosen), ['拍照', '相册', '查看大图']),
          选择后打开页面: () => showChoiceSheet((_, text) => openPage(text), ['订单', '足迹']),
          滚轮: async (show) =>
            show(await showWheelPicker({ title: '选择规格', items: sizes, wheels: ['颜色', '尺码'] })),
          // The date is taken at the tap, not at load, so a gallery left open overnight still
          // starts from the current day.
          日期范围: async (show) => show(await showDateRangePicker(wholeDays(new Date()))),
          分享: () => showShareSheet('/assets/images/logo.svg', '好货分享：https://example.com/s/1'),
        }}
      />
    ),
  },
  {
    title: 'Messages and waiting',
    view: (
      <Actions
        actions={{
          下方: () => showToast('复制成功'),
          // `undefined` fills the place of the colour so that the position can be given.
          中间: () => showToast('网络异常，请稍后再试', undefined, 'center'),
          '上方，长': () =>
            showToast('您的订单还在审核中，通常需要一到两个工作日，请耐心等待', '#333333', 'top'),
          等待: () => askServer(appService.fetchAppVersion),
          // The dialog's promise is deliberately not awaited at first; otherwise the loading
          // display would stay until the user answers. Both are up together for 600 ms, then only
          // the dialog. An answer given sooner is kept by the promise and shown after the wait.
          等待中弹出对话框: async (show) => {
            showLoading('正在转链')
            const answer = showTipConfirmDialog('需要先授权淘宝')
            await later(600)
            hideLoading()
            show(await answer)
          },
        }}
      />
    ),
  },
  {
    title: 'Pictures',
    view: (
      <Actions
        actions={{
          // Index 1 opens the viewer at the second picture, the banner, so there is one to swipe
          // to on either side.
          三张图片: () => openImagePreviewRoute(<PhotoViewerPage urls={pictures} initialIndex={1} />),
          一张图片: () => openImagePreviewRoute(<PhotoViewerPage urls={pictures.slice(0, 1)} />),
        }}
      />
    ),
  },
  {
    title: 'Bars and pages',
    view: (
      <>
        <BuildAppBar
          title="消息中心"
          trailing={<Icon name="more" />}
          onTrailingTap={() => showToast('更多')}
        />
        <BuildAppBar
          title="一个很长很长很长很长很长的页面标题"
          color="var(--main)"
          leading={<span className="pl-4">完成</span>}
          onBack={() => showToast('完成了')}
        />
        <Actions actions={{ 打开页面: openSidewaysPage }} />
      </>
    ),
  },
]
