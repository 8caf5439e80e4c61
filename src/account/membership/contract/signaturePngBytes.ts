/** Returns the signature as a PNG file: black strokes on a transparent background. */
export async function signaturePngBytes(canvas: HTMLCanvasElement): Promise<File> {
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve))
  if (!picture) throw new Error('This phone cannot draw pictures')
  return new File([picture], `signature${Date.now() % 1000}.png`, { type: picture.type })
}
