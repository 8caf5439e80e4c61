/*
 * Shows the invitation posters in a carousel and saves or shares the one that is chosen. Each
 * rendered poster leaves its element in a list, the carousel reports the index of its current
 * page, and the buttons bring the two together at the moment of a tap. A single poster is shown
 * without a carousel.
 */
import { useRef } from 'react'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { PosterBar } from '#/actions/share/PosterBar.tsx'
import { savePoster } from '#/actions/share/savePoster.ts'
import { sharePoster } from '#/actions/share/sharePoster.ts'
import { LoopingSwiper } from '#/ui/picture/LoopingSwiper.tsx'
import { InvitePoster } from './InvitePoster.tsx'
import { inviteText } from './inviteText.ts'
import type { Invitation } from './loadInvitation.ts'

/** Posters to choose from: what can be done is done with the one in the middle. */
export function InvitePosters({ pictures, address, code }: Invitation) {
  // The carousel needs at least five pages, so a few posters are repeated.
  const copies = pictures.length > 1 ? Math.ceil(5 / pictures.length) : 1
  // Two pictures give ceil(5 / 2) = 3 copies and so six pages; five or more are not repeated.
  const shown = Array<string[]>(copies).fill(pictures).flat()
  const posters = useRef<(HTMLElement | null)[]>([])
  // The index counts in shown, repeats included, and starts at the last page, as the carousel
  // does. It is a ref because no part of the page is drawn from it.
  const chosen = useRef(shown.length - 1)

  // The element is picked before the login gate, so the action gets the poster that was in the
  // middle at the tap. If none is mounted there, nothing happens.
  function withPoster(act: (poster: HTMLElement) => unknown) {
    const poster = posters.current[chosen.current]
    if (poster) void ensureLoggedIn(() => act(poster))
  }

  // The index is the key because a repeated picture occurs more than once.
  const pages = shown.map((picture, index) => (
    <div key={index} className="px-1.5">
      <InvitePoster
        ref={(poster) => {
          // React passes null when a poster is unmounted, which clears its slot.
          posters.current[index] = poster
        }}
        picture={picture}
        address={address}
        code={code}
      />
    </div>
  ))
  return (
    <div className="flex h-full flex-col">
      <div className="grid min-h-0 flex-1 place-items-center overflow-hidden [container-type:size]">
        <div className="w-[min(90cqw,(100cqh-32px)*9/16)]">
          {pages.length > 1 ? (
            <LoopingSwiper
              pages={pages}
              autoAdvance={false}
              initialPage={chosen.current}
              onPage={(index) => {
                chosen.current = index
              }}
              showsNeighbours
            />
          ) : (
            pages
          )}
        </div>
      </div>
      <PosterBar
        actions={[
          { icon: 'download', label: '保存海报', onTap: () => withPoster(savePoster) },
          {
            icon: 'share',
            label: '分享海报',
            onTap: () => withPoster((poster) => sharePoster(poster, inviteText(code))),
          },
        ]}
      />
    </div>
  )
}
