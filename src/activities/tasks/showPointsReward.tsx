import { showNotice } from '#/ui/dialogs/showNotice.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'

/** Congratulates the user on the points that they have just got. */
export function showPointsReward(points: number) {
  void showNotice({
    title: '恭喜获得',
    body: (
      <div className="flex flex-col items-center gap-3 font-bold text-base">
        <AssetPicture name="assets/svg/points.svg" width={60} />+{points}
      </div>
    ),
    buttonText: '确定',
  })
}
