/** Of several pages that ask in one go, each when the user's data have changed, only one sends a request. */
export function sharedLoad<Data>(load: () => Promise<Data>): () => Promise<Data> {
  let justAsked: Promise<Data> | undefined
  return () => {
    justAsked ??= Promise.resolve().then(() => {
      justAsked = undefined
      return load()
    })
    return justAsked
  }
}
