import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { WinterPart } from '#rules/winter';
import { type FestivalTab, FestivalWindow } from '../festivals/FestivalWindow';

/** When an open window closes, in seconds after the end of the daily rewards: as their last two days begin, and when they are over. */
const closes = [3 - 2 * 86_400, 3];

/** The window of the winter festival. */
export class Win1ActivityDE extends FestivalWindow {
  protected readonly parts: readonly FestivalTab[] = [
    { text: 'game_5', page: 'Win1/winter/WinterDays', part: WinterPart.days },
    { text: 'game_6', page: 'Win1/winter/WinterPacks', part: WinterPart.packs, isPaid: true },
    { text: 'game_7', page: 'Win1/winter/WinterCharges', part: WinterPart.charges, isPaid: true },
    { text: 'game_8', page: 'Win1/winter/WinterTasks', part: WinterPart.tasks },
  ];

  override onLoad(): void {
    super.onLoad();
    // Checked twice a second, so that no second is skipped.
    this.schedule(() => {
      const { EndTime = 0 } = this.times.find(({ ID }) => ID === WinterPart.days) ?? {};
      if (EndTime > 0 && closes.includes(GlobalTimer.getServerTimeM() - EndTime)) this.close();
    }, 0.5);
  }
}
