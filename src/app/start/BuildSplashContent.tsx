/** The start picture, white in every theme. `index.html` shows the same picture until the code is there. */
export function BuildSplashContent({ sloganShown }: { sloganShown: boolean }) {
  return (
    <div className="absolute inset-0 bg-white text-black">
      <img
        src="/assets/images/start.svg"
        alt="Vantrel"
        decoding="sync"
        className="size-full object-contain"
      />
      {sloganShown && (
        <p className="absolute inset-x-0 top-[calc(var(--inset-top)+150px)] text-center text-xl">
          买<span className="text-main">好</span>货 更<span className="text-main">省</span>钱
        </p>
      )}
    </div>
  )
}
