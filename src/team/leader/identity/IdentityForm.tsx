/*
 * Draws a form whose state lives in the IdentityFormState it is given, so the application page and
 * the verification page share one layout and differ in the button and in what follows a
 * submission. Typing writes straight into the form's texts, and observer renders again when the
 * observable state read here changes. Sending is left to onSubmit; submit() then fills
 * emptyFields, which brings up the hints under the fields.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { FieldRow } from '#/ui/form/FieldRow.tsx'
import { BuildIdPhotoTile } from './BuildIdPhotoTile.tsx'
import { type IdentityFormState, identityFields, idPhotos } from './IdentityFormState.ts'
import type { IdentityPurpose } from './identityPurposes.ts'

interface IdentityFormProps {
  form: IdentityFormState
  button: IdentityPurpose['button']
  /**
   * The page calls form.submit() itself in here, since what comes next depends on its result.
   */
  onSubmit: () => void
}

/** Asks for the name, the number and photos of the identity card. */
export const IdentityForm = observer(function IdentityForm({ form, button, onSubmit }: IdentityFormProps) {
  // In the button below, label has to follow the spread of button, or the purpose's own label
  // would replace the busy text.
  return (
    <div className="h-full overflow-y-auto p-4">
      <SectionTitle>基本信息</SectionTitle>
      {identityFields.map((field) => (
        <div key={field.key} className="mt-3">
          <FieldRow className="min-h-12 gap-3 rounded-xl border border-line bg-surface px-4 text-[15px] transition-colors focus-within:border-main">
            <span className="shrink-0">{field.label}</span>
            <BuildInputField
              label={field.label}
              hint={field.hint}
              value={form.texts[field.key]}
              autoComplete="off"
              onChange={(text) => {
                // Typing checks nothing: an error under the field stays until the next submit()
                // works out emptyFields anew.
                form.texts[field.key] = text
              }}
            />
          </FieldRow>
          {form.emptyFields.includes(field.key) && (
            <p role="alert" className="mt-1.5 px-4 text-danger text-xs">
              {field.hint}
            </p>
          )}
        </div>
      ))}
      <SectionTitle>证件照片</SectionTitle>
      <div className="mt-3 flex gap-3">
        {idPhotos.map((photo) => (
          <BuildIdPhotoTile
            key={photo.key}
            label={photo.label}
            picture={form.photoOf(photo)}
            onTap={() => form.pickAndUploadIdPhoto(photo)}
          />
        ))}
      </div>
      <div className="mt-10 pb-[calc(var(--inset-bottom)+20px)]">
        <AppButton
          {...button}
          label={form.isSubmitting ? '提交中...' : button.label}
          isBusy={form.isSubmitting}
          cornerRadius={28}
          onTap={onSubmit}
        />
      </div>
    </div>
  )
})

/**
 * The first title on the page keeps the small top margin; later ones get the larger one to set
 * their section apart.
 */
function SectionTitle({ children }: { children: ReactNode }) {
  return <h2 className="mt-2 font-semibold text-base not-first:mt-6">{children}</h2>
}
