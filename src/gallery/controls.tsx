/*
 * Shows form controls, tab views, sort bars and other interactive parts in the gallery. The
 * section list is built once at load and cannot hold state itself, so whatever needs state lives
 * in a small sample component that keeps it with hooks. Most of these print the resulting value in
 * an `output`, which makes the effect of a tap or an entry visible. Controls that need no state
 * are placed directly in the list, with callbacks that do nothing.
 */
import { useState } from 'react'
import { LogoButton } from '#/account/login/LogoButton.tsx'
import { AddedPictures } from '#/actions/upload/AddedPictures.ts'
import { PictureUploads } from '#/actions/upload/PictureUploads.tsx'
import { TabContent } from '#/navigator/tabPlace.tsx'
import { usePageState } from '#/navigator/usePageState.ts'
import { CountUpText } from '#/ui/CountUpText.tsx'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { BuildSmsCodeField } from '#/ui/form/BuildSmsCodeField.tsx'
import { Button } from '#/ui/form/Button.tsx'
import { PhoneNumberField } from '#/ui/form/PhoneNumberField.tsx'
import { ImageBannerCarousel } from '#/ui/picture/ImageBannerCarousel.tsx'
import { BadgeTabPagesView } from '#/ui/tabs/BadgeTabPagesView.tsx'
import { DefaultSortBar, GoodsSortBar } from '#/ui/tabs/SortBar.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { banner } from '../../sandbox/pictures/addresses.ts'
import type { Section } from './frame/GalleryPage.tsx'

/**
 * Each text is both the tab's title and the React key of its page, so the texts must differ.
 */
const channels = ['精选', '女装', '食品', '数码家电', '母婴', '美妆', '运动户外', '家居']
/**
 * Shared by two samples: the carousel shows all three, and the upload sample borrows the first two
 * pictures as previews.
 */
const banners = [1, 2, 3].map((tone) => ({
  img: banner('750x280', '年货节', '满 200 减 30', 'dress-fruit', tone),
  title: `会场 ${tone}`,
}))

/**
 * `as const` keeps the literal types that the props of `Button` are checked against. Crossed with
 * the four sizes, the seven looks give 28 pairs of an enabled and a disabled button.
 */
const looks = ['filled', 'soft', 'tinted', 'grey', 'outlined', 'warning', 'plain'] as const
const sizes = ['small', 'medium', 'bar', 'wide'] as const

/**
 * `h-full` takes its height from the tab view around it, which is why the sections wrap the tab
 * views in a box of fixed height.
 */
function Page({ title }: { title: string }) {
  return <div className="flex h-full items-center justify-center rounded-lg bg-fill">{title}的商品</div>
}

/**
 * Both bars write to the same `code`, but only the second reads it back. A choice in the first
 * therefore reaches the second through `sortCode`, while a choice in the second is not handed to
 * the first.
 */
function SortSample() {
  const [code, setCode] = useState(0)
  return (
    <>
      <GoodsSortBar onSortChanged={setCode} />
      <DefaultSortBar sortCode={code} onSortChanged={setCode} />
      <output>{code}</output>
    </>
  )
}

/**
 * Starts with two entries in different states: one has a `url` and no progress, the other stands
 * at 0.42 and has no `url` yet. They are pushed before the object is returned, so the first
 * drawing already has them. With a limit of 4, the list starts two entries short of it.
 */
function UploadSample() {
  const pictures = usePageState((closed) => {
    const added = new AddedPictures(closed)
    added.all.push(
      { preview: banners[0]?.img ?? '', progress: undefined, url: '1' },
      { preview: banners[1]?.img ?? '', progress: 0.42, url: '' },
    )
    return added
  })
  return <PictureUploads pictures={pictures} limit={4} label="上传截图" />
}

/**
 * Each tap switches between 88.5 and 300, so the number changes upwards and downwards in turn.
 */
function NumberSample() {
  const [value, setValue] = useState(88.5)
  return (
    <button type="button" onClick={() => setValue(value === 88.5 ? 300 : 88.5)}>
      <CountUpText value={value} decimals={2} prefix="￥" className="font-semibold text-2xl text-main" />
    </button>
  )
}

/**
 * The amount stays a text, and the button is enabled as soon as it is not empty. The field's
 * `onSubmit` and the button both set `submitted`, so the output keeps the last submitted amount
 * while the user types on.
 */
function FormSample() {
  const [amount, setAmount] = useState('')
  const [submitted, setSubmitted] = useState('')
  return (
    <div className="space-y-4">
      <div className="flex rounded-lg bg-fill px-3">
        <BuildInputField
          value={amount}
          hint="提现金额"
          height={44}
          onChange={setAmount}
          onSubmit={setSubmitted}
        />
      </div>
      <AppButton label="立即提现" enabled={amount !== ''} pulse onTap={() => setSubmitted(amount)} />
      <output>{submitted}</output>
    </div>
  )
}

/**
 * The two code fields share one `code`, so the output shows the one completed last. The phone
 * number is held here and handed back to its field at each change.
 */
function PhoneSample() {
  const [digits, setDigits] = useState('')
  const [code, setCode] = useState('')
  return (
    <div className="space-y-4">
      <PhoneNumberField digits={digits} hint="请输入手机号" onChange={setDigits} />
      <BuildSmsCodeField length={4} onComplete={setCode} />
      <BuildSmsCodeField length={6} onComplete={setCode} />
      <output>{code}</output>
    </div>
  )
}

/**
 * The button stands inside the content whose `isShown` it flips: one tap marks the content as
 * left, the next as shown again. `LoadCount` must be inside `TabContent` as well, so that its hook
 * sits below what it watches.
 */
function ReloadSample() {
  const [shown, setShown] = useState(true)
  return (
    <TabContent isShown={shown}>
      <button type="button" onClick={() => setShown(!shown)}>
        {shown ? '离开' : '返回'} <LoadCount />
      </button>
    </TabContent>
  )
}

/** Draws itself again after every load, as the tab pages do. */
function LoadCount() {
  // React keeps the identity of `setLoads` between renders, so the first argument of the hook
  // stays the same. The second is a new function at each render and counts on from the `loads` of
  // that render.
  const [loads, setLoads] = useState(0)
  useReloadWhenShown(setLoads, () => setLoads(loads + 1))
  return <output>{loads}</output>
}

/**
 * The ratio 75 / 28 is that of the 750x280 banners. A tap prints the banner's title, such as `会场
 * 2`.
 */
function BannerSample() {
  const [tapped, setTapped] = useState('')
  return (
    <>
      <ImageBannerCarousel
        items={banners}
        aspectRatio={75 / 28}
        cornerRadius={8}
        autoAdvance
        onItemTap={(item) => setTapped(item.title)}
      />
      <output>{tapped}</output>
    </>
  )
}

/**
 * Tabs and pages are matched by position, so both lists need the same order and length. The badge
 * sample opens at index 1, `自购`, which is a tab with `hasHb`.
 */
export const sections: Section[] = [
  {
    title: 'Tab pages',
    view: (
      <div className="h-40">
        <TabPagesView
          tabTitles={channels}
          pages={channels.map((title) => <Page key={title} title={title} />)}
        />
      </div>
    ),
  },
  {
    title: 'Tab pages with badges',
    view: (
      <div className="h-40">
        <BadgeTabPagesView
          initialIndex={1}
          tabItems={[{ title: '全部' }, { title: '自购', hasHb: true }, { title: '粉丝', hasHb: true }]}
          pages={['全部', '自购', '粉丝'].map((title) => <Page key={title} title={title} />)}
        />
      </div>
    ),
  },
  { title: 'Sort bars', view: <SortSample /> },
  { title: 'Numbers', view: <NumberSample /> },
  { title: 'Form', view: <FormSample /> },
  { title: 'Phone number and code', view: <PhoneSample /> },
  {
    title: 'Buttons',
    view: (
      <div className="space-y-4">
        <AppButton label="去购物" icon="cart" onTap={() => {}} />
        <AppButton label="提交中..." isBusy onTap={() => {}} />
        <AppButton
          label="小按钮"
          height={32}
          fontSize={13}
          cornerRadius={16}
          fillColour="#fd4040"
          onTap={() => {}}
        />
        <LogoButton label="微信登录" style="wechat" onTap={() => {}} />
        <LogoButton label="获取验证码" style="black" showLogo={false} onTap={() => {}} />
        <LogoButton label="一键登录" style="black" logoAlignment="start" gap={4} onTap={() => {}} />
        <BottomSafeButton label="新增地址" icon="plus" onTap={() => {}} />
      </div>
    ),
  },
  ...sizes.map((size) => ({
    title: `Buttons: ${size}`,
    view: looks.map((look) => (
      <div key={look} className="mb-2 flex gap-2">
        <Button size={size} look={look}>
          {look}
        </Button>
        <Button size={size} look={look} disabled>
          disabled
        </Button>
      </div>
    )),
  })),
  { title: 'Pictures to upload', view: <UploadSample /> },
  { title: 'Reload when shown', view: <ReloadSample /> },
  { title: 'Banners', view: <BannerSample /> },
]
