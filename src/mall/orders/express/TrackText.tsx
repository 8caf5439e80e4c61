/*
 * Draws the text of a stop from the parts that `numbersIn` finds: words stay plain, other numbers
 * are coloured, and phone numbers become buttons. A tap on one tries to call and otherwise copies
 * the number.
 */
import { copyText } from '#/actions/share/copyText.ts'
import { openOutside } from '#/bridge/appLauncher.ts'
import { numbersIn } from './numbersIn.ts'

/** The text of a parcel's stop. A tap on a phone number calls it; a long press copies the whole text. */
export function TrackText({ text }: { text: string }) {
  return (
    <p
      onContextMenu={(event) => {
        // Keeps the system's own menu from opening over the copy.
        event.preventDefault()
        void copyText(text, '已复制')
      }}
    >
      {numbersIn(text).map((part, index) => {
        if (part.kind === 'words') return part.text
        if (part.kind === 'number') {
          return (
            <span key={index} className="font-medium text-danger">
              {part.text}
            </span>
          )
        }
        return (
          <button
            key={index}
            type="button"
            className="font-semibold text-main underline active:opacity-60"
            onClick={() => callOrCopyPhoneNumber(part.text)}
          >
            {part.text}
          </button>
        )
      })}
    </p>
  )
}

async function callOrCopyPhoneNumber(phone: string) {
  // The link gets bare digits, so "0571-12345678" dials 057112345678. The copy made when the call
  // can't be opened keeps the number as it was written.
  const isCalled = await openOutside(`tel:${phone.replace(/[- ]/g, '')}`)
  if (!isCalled) await copyText(phone, `号码已复制: ${phone}`)
}
