import { RequestFailure } from './RequestFailure.ts'

/** A request as it goes out. */
export interface PreparedRequest {
  method: string
  url: string
  headers: Record<string, string>
  body?: string | FormData
  signal?: AbortSignal
  /** Runs each time that a part of the reply has arrived. */
  onArrival?: () => void
  /** Runs with the share of the body that has been sent, from 0 to 1. */
  onSent?: (share: number) => void
}

export interface Reply {
  status: number
  /** One a line. */
  headers: string
  text: string
}

/** Returns the reply to a request, also one that refuses. It fails without a reply and when the server has a fault. */
export function transmit(sent: PreparedRequest): Promise<Reply> {
  const { method, url, headers, body, signal, onArrival, onSent } = sent
  // `fetch` does not report how much has been sent.
  const request = new XMLHttpRequest()
  request.open(method, url)
  for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
  signal?.addEventListener('abort', () => request.abort())
  if (onArrival) request.onprogress = onArrival
  if (onSent) request.upload.onprogress = ({ loaded, total }) => onSent(loaded / total)
  return new Promise((resolve, reject) => {
    const fail = () => reject(new RequestFailure())
    request.onerror = fail
    request.onabort = fail
    request.onload = () => {
      const { status, responseText: text } = request
      const isFromServer = (status >= 200 && status < 300) || (status >= 400 && status < 500)
      if (isFromServer) resolve({ status, headers: request.getAllResponseHeaders(), text })
      else fail()
    }
    request.send(body)
  })
}
