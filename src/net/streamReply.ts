import * as v from 'valibot'
import { isRecord, parseJson } from '#/lib/json.ts'
import { apiClient, apiGet, refusalByStatus, refusalIn } from './http.ts'
import { hasReplied, RequestFailure } from './RequestFailure.ts'
import { SilenceTimeout } from './SilenceTimeout.ts'
import type { Schema } from './schema.ts'
import { type PreparedRequest, transmit } from './transmit.ts'

interface StreamRequest<Part> {
  body: unknown
  /** How the `data` of each part is read; what can't be read is left out. */
  part: Schema<Part>
  /** The path of a small request that shows whether and how the server can be reached. */
  probe: string
  /** Ends it from outside. */
  signal: AbortSignal
}

/** The server may think for long before it answers. */
const longestSilence = 120_000
/** When nothing has come by then, there may be no connection. */
const longestConnecting = 10_000

/** Sends a question whose answer comes as server-sent events, and yields each part when it arrives. */
export async function* streamReply<Part>(path: string, request: StreamRequest<Part>): AsyncGenerator<Part> {
  const { body, part, probe, signal } = request
  const silence = new SilenceTimeout()
  silence.wait(longestSilence)
  const connectionCheck = setTimeout(
    () => apiGet(probe).catch((error) => hasReplied(error) || silence.wait(0)),
    longestConnecting,
  )
  try {
    const prepared = await apiClient.prepare({
      method: 'POST',
      path,
      body,
      headers: { Accept: 'text/event-stream' },
      signal: AbortSignal.any([signal, silence.signal]),
    })
    for await (const event of eventsIn(arrivalsOf(prepared, apiClient.addressOf(probe)))) {
      clearTimeout(connectionCheck)
      silence.wait(longestSilence)
      if (event.code && !event.data) throw refusalIn(event)
      const read = v.safeParse(part, event.data)
      if (read.success) yield read.output
    }
  } finally {
    clearTimeout(connectionCheck)
    silence.stop()
  }
}

/** The JSON records of a stream: one a line. A refusal that comes in place of the stream is one as well. */
export async function* eventsIn(arrivals: AsyncIterable<string>): AsyncGenerator<Record<string, unknown>> {
  let rest = ''
  for await (const arrival of arrivals) {
    const lines = (rest + arrival).split('\n')
    rest = lines.pop() ?? ''
    yield* lines.flatMap(eventIn)
  }
  yield* eventIn(rest)
}

function eventIn(line: string) {
  const event = parseJson(line.replace(/^data:/, ''))
  return isRecord(event) ? [event] : []
}

/** A page in a browser has only one `fetch`; on the phone the application's HTTP has taken its place. */
const { CapacitorWebFetch: webFetch } = globalThis as { CapacitorWebFetch?: typeof fetch }

/** The text of a reply as it arrives. The phone's own HTTP knows only whole replies. */
async function* arrivalsOf(request: PreparedRequest, probe: string): AsyncGenerator<string> {
  if (webFetch && !(await allowsOtherOrigins(webFetch, probe, request))) {
    const { status, text } = await transmit(request)
    yield text
    if (status >= 400) throw refusalByStatus(status)
    return
  }
  let response: Response
  try {
    response = await (webFetch ?? fetch)(request.url, request as RequestInit)
    if (response.body) yield* textOf(response.body)
  } catch {
    throw new RequestFailure()
  }
  if (!response.ok) throw refusalByStatus(response.status)
}

/**
 * Whether the server answers pages of another origin, as the phone's are. It is found out by a request that
 * changes nothing, since a question that only seems to have failed would be asked twice.
 */
function allowsOtherOrigins(webFetch: typeof fetch, probe: string, { headers, signal }: PreparedRequest) {
  return webFetch(probe, { headers, signal }).then(
    () => true,
    () => false,
  )
}

async function* textOf(body: ReadableStream<BufferSource>): AsyncGenerator<string> {
  const reader = body.pipeThrough(new TextDecoderStream()).getReader()
  try {
    for (;;) {
      const { done, value } = await reader.read()
      if (done) return
      yield value
    }
  } finally {
    await reader.cancel().catch(() => {})
  }
}
