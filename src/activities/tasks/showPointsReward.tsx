import { showNotice } from '#/ui/dialogs/showNotice.tsx'
import { ImageFromSource } from '#/ui/picture/ImageFromSource.tsx'

/** Congratulates the user on the points that they have just got. */
export function showPointsReward(points: number) {
  void showNotice({
    title: '恭喜获得',
    body: (
      <div className="flex flex-col items-center gap-3 font-bold text-base">
        <ImageFromSource source="assets/svg/F.svg" list={[60, 60]} />+{points}
      </div>
    ),
    buttonText: '确定',
  })
}
