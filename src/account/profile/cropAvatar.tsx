import { pushView } from '#/navigator/stack.ts'
import { AvatarCropper } from './AvatarCropper.tsx'

/** Lets the user cut a part out of a picture; undefined when they go back. */
export async function cropAvatar(picture: File): Promise<File | undefined> {
  const address = URL.createObjectURL(picture)
  try {
    return await pushView<File>(<AvatarCropper address={address} />).closed
  } finally {
    URL.revokeObjectURL(address)
  }
}
