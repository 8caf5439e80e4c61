import { Capacitor } from '@capacitor/core'
import { parseJson } from '#/lib/json.ts'

/** Android's end of the bridge. What comes from there is a JSON text. */
interface AndroidBridge {
  onmessage: (message: { data: string }) => void
}

const { androidBridge } = globalThis as { androidBridge?: AndroidBridge }
const { fromNative } = Capacitor as { fromNative?: (result: unknown) => void }

/** The replies to requests with a body come over the bridge: their long numbers have to keep all digits. */
if (androidBridge && fromNative) {
  androidBridge.onmessage = ({ data }) => fromNative(parseJson(data))
}
