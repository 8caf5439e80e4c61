import { asFailure, type RequestFailure } from './RequestFailure.ts'

/** Of several loads that overlap, only the newest counts; all of them answer whether that one succeeded. */
export class NewestLoad {
  running: Promise<boolean> | undefined

  run<Data>(
    load: () => Promise<Data>,
    take: (data: Data) => void,
    state: { failure: RequestFailure | undefined },
  ): Promise<boolean> {
    const isNewest = () => this.running === run
    const answerOfNewest = () => this.running ?? !state.failure
    const run: Promise<boolean> = (async () => {
      // Lets `running` be set first. Of several calls in one go only the last sends a request.
      await null
      if (!isNewest()) return answerOfNewest()
      try {
        const data = await load()
        if (!isNewest()) return answerOfNewest()
        take(data)
        state.failure = undefined
      } catch (error) {
        if (!isNewest()) return answerOfNewest()
        state.failure = asFailure(error)
      }
      this.running = undefined
      return !state.failure
    })()
    this.running = run
    return run
  }
}
