/** What `pdfjs-dist` calls, and web views have only from Chromium 119 on. */

const promises = Promise as { withResolvers?: () => unknown }
promises.withResolvers ??= () => {
  const settling: Record<string, unknown> = {}
  // The function given to a Promise runs at once, so resolve and reject are in the object before
  // it is returned.
  settling.promise = new Promise((resolve, reject) => Object.assign(settling, { resolve, reject }))
  return settling
}

const buffers = ArrayBuffer.prototype as { transferToFixedLength?: (length?: number) => ArrayBuffer }
buffers.transferToFixedLength ??= function (this: ArrayBuffer, length = this.byteLength) {
  // New arrays are filled with zeros, so 4 bytes taken to length 6 end in two zeros. For a smaller
  // length, subarray cuts the source, as set would throw on one that is too long.
  const copy = new Uint8Array(length)
  copy.set(new Uint8Array(this).subarray(0, length))
  return copy.buffer
}
