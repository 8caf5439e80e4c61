/*
 * Collects the two photos of the identity card and three texts about its owner. Both groups are
 * drawn from tables, whose side and field values are also the keys under which the shared state
 * keeps the photos and texts. Taps and typing go to the state, and what it then holds is shown
 * here. A photo is kept as an address, from which PrivatePicture loads the file for display.
 */
import { observer } from 'mobx-react-lite'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { toDataUrl } from '#/lib/toDataUrl.ts'
import { loadPrivateFile } from '#/net/loadFile.ts'
import type { CardSide } from '#/services/account/userCard.ts'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { FieldRow } from '#/ui/form/FieldRow.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { resolveImageUrl } from '#/ui/picture/resolveImageUrl.ts'
import type { IdentityText, ShopIdentityVerifyState } from './ShopIdentityVerifyState.ts'
import { Step } from './Step.tsx'

/**
 * Listed in the order on the screen. side finds the photo in state.photos and tells
 * pickIdCardPhoto which one to replace; placeholder names the PNG that is shown as long as that
 * side has no photo.
 */
const sides: { side: CardSide; label: string; placeholder: string }[] = [
  { side: 'portrait', label: '上传身份证人像面', placeholder: 'id-card-portrait' },
  { side: 'emblem', label: '上传身份证国徽面', placeholder: 'id-card-emblem' },
]

/**
 * field is used both to read state.texts and to report typing, so a new row needs a key that the
 * state knows. The row for idNumber sets no numeric keyboard: a Chinese identity number can end in
 * the letter X.
 */
const fields: { field: IdentityText; label: string; hint: string; inputMode?: 'numeric' }[] = [
  { field: 'name', label: '姓名', hint: '请输入姓名' },
  { field: 'idNumber', label: '身份证号码', hint: '请输入身份证号码' },
  { field: 'phone', label: '手机号码', hint: '请输入手机号码', inputMode: 'numeric' },
]

/**
 * Each tap on a photo passes through ensureLoggedIn, with the picking as a function. The address
 * of a photo is also the key of its PrivatePicture, so a new photo for the same side mounts a new
 * component that loads it, instead of keeping the loader made for the old address.
 */
export const IdCardStep = observer(function IdCardStep({ state }: { state: ShopIdentityVerifyState }) {
  return (
    <Step title="1.身份认证" isDone={state.idCardDone}>
      <div className="flex gap-3">
        {sides.map(({ side, label, placeholder }) => (
          <button
            key={side}
            type="button"
            className="flex min-w-0 flex-1 flex-col items-center gap-1.5 text-xs active:opacity-80"
            onClick={() => void ensureLoggedIn(() => state.pickIdCardPhoto(side))}
          >
            <span className="relative block aspect-3/2 w-full max-w-45 overflow-hidden rounded-lg">
              {state.photos[side] ? (
                <PrivatePicture key={state.photos[side]} address={state.photos[side]} />
              ) : (
                <img
                  src={assetUrl(`assets/images/mall/${placeholder}.png`)}
                  alt=""
                  className="size-full object-cover"
                />
              )}
              <span className="absolute inset-0 grid place-items-center">
                <AssetPicture name="assets/svg/camera.svg" width={32} />
              </span>
            </span>
            {label}
          </button>
        ))}
      </div>
      {fields.map(({ field, label, hint, inputMode }) => (
        <FieldRow
          key={field}
          className="mt-3 min-h-10 gap-3 max-[360px]:gap-1 rounded-lg border border-line px-3 transition-colors focus-within:border-main"
        >
          <span className="w-[calc(5em*var(--letter-scale,1))] shrink-0">{label}</span>
          <BuildInputField
            label={label}
            hint={hint}
            value={state.texts[field]}
            inputMode={inputMode}
            autoComplete="off"
            onChange={(text) => state.type(field, text)}
          />
        </FieldRow>
      ))}
    </Step>
  )
})

/** A photo of the user's papers, as large as its place. Another address needs another `key`. */
const PrivatePicture = observer(function PrivatePicture({ address }: { address: string }) {
  // The file is loaded here and turned into a data URL, so NetworkImageView receives the picture
  // itself and not the address of a private file.
  const picture = useLoadedValue(async () => toDataUrl(await loadPrivateFile(resolveImageUrl(address))))
  useRetryLoading(picture)
  // The value is asked first, so a loaded picture is shown even if a failure is set beside it.
  // Without a value the empty place is drawn, marked as failed if there is a failure; otherwise
  // the attribute is left out.
  if (picture.value) return <NetworkImageView address={picture.value} width="100%" height="100%" />
  return <span className="network-image h-full" data-state={picture.failure && 'failed'} />
})
