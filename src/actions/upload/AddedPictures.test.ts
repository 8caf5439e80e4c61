/*
 * Tests AddedPictures with a faked picker and a faked request. Each request that add() leads to is
 * recorded in `uploads`, and the test then plays the server through that record: it reports
 * progress, answers or fails. The add() promises settle only after that, so a test starts uploads,
 * steers them and then awaits them.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { showToast } from '#/ui/showToast.tsx'
import { AddedPictures } from './AddedPictures.ts'

vi.mock('#/bridge/pickImage.ts')
vi.mock('#/services/authorise.ts')
vi.mock('#/ui/showToast.tsx')

interface Upload {
  form: FormData
  progress(sent: number): void
  answer(data: unknown): void
  fail(): void
}

/**
 * In the order in which the requests began; emptied before each test.
 */
let uploads: Upload[]
const open = new AbortController().signal

beforeEach(() => {
  uploads = []
  // The mocked toast is shared by the tests, so its earlier calls would count in the assertions.
  vi.mocked(showToast).mockClear()
  vi.mocked(pickImageFromSource).mockImplementation(async () => new File(['…'], 'picture.jpg'))
  vi.spyOn(apiClient, 'request').mockImplementation(
    ({ body, signal, onSent }) =>
      new Promise((resolve, reject) => {
        const fail = () => reject(new RequestFailure())
        // An aborted request rejects just as fail() does, which is how an upload that is cut off
        // comes to an end here.
        signal?.addEventListener('abort', fail)
        uploads.push({
          form: body as FormData,
          progress: (share) => onSent?.(share),
          answer: (address) => resolve({ code: 0, data: address }),
          fail,
        })
      }),
  )
})

async function startUploads(pictures: AddedPictures, count: number) {
  const running = []
  for (let index = 0; index < count; index++) {
    running.push(pictures.add())
    // The next picture waits until this one has reached the request, so uploads[n] belongs to
    // pictures.all[n]. The promises are returned in an array, which leaves them pending for the
    // caller.
    await vi.waitFor(() => expect(uploads).toHaveLength(index + 1))
  }
  return running
}

test('each picture shows its progress and then has its address', async () => {
  const pictures = new AddedPictures(open)
  const running = await startUploads(pictures, 2)
  uploads[1]?.progress(0.5)
  expect(pictures.all.map((picture) => picture.progress)).toEqual([0, 0.5])
  expect(uploads[0]?.form.get('uploadType')).toBe('1')
  // The second is answered first, to show that the addresses follow the order of the pictures and
  // not that of arrival.
  uploads[1]?.answer('https://files/2')
  uploads[0]?.answer('https://files/1')
  await Promise.all(running)
  expect(pictures.all.map((picture) => picture.progress)).toEqual([undefined, undefined])
  expect(pictures.urls).toEqual(['https://files/1', 'https://files/2'])
})

test.each([
  ['fails', (upload?: Upload) => upload?.fail()],
  ['brings no address', (upload?: Upload) => upload?.answer('')],
])('the picture whose upload %s is taken away, not the last one', async (_, end) => {
  const pictures = new AddedPictures(open)
  const running = await startUploads(pictures, 2)
  // Ending the first of two tells removal of the right picture from removal of the last.
  end(uploads[0])
  uploads[1]?.answer('https://files/2')
  await Promise.all(running)
  expect(pictures.urls).toEqual(['https://files/2'])
  expect(pictures.all).toHaveLength(1)
  expect(showToast).toHaveBeenCalledExactlyOnceWith('上传失败')
})

test('an upload may take its time but not stand still', async () => {
  const pictures = new AddedPictures(open)
  vi.useFakeTimers()
  const running = pictures.add()
  await vi.advanceTimersByTimeAsync(5000)
  uploads[0]?.progress(0.5)
  // Now 10 seconds have passed since the start but only 5 since the last progress, so the picture
  // is still there. One more second without progress ends the upload.
  await vi.advanceTimersByTimeAsync(5000)
  expect(pictures.all).toHaveLength(1)
  await vi.advanceTimersByTimeAsync(1000)
  await running
  vi.useRealTimers()
  expect(pictures.all).toHaveLength(0)
})

test('a user who chooses nothing changes nothing', async () => {
  vi.mocked(pickImageFromSource).mockResolvedValue(undefined)
  const pictures = new AddedPictures(open)
  await pictures.add()
  expect(pictures.all).toHaveLength(0)
  expect(showToast).not.toHaveBeenCalled()
})
