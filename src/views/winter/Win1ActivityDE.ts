import { WinterPart } from '../../data/winter';
import { type FestivalTab, FestivalWindow } from '../festivals/FestivalWindow';

/** The winter festival. */
export class Win1ActivityDE extends FestivalWindow {
  protected readonly parts: readonly FestivalTab[] = [
    { text: 'game_5', page: 'Win1/winter/WinterDays', part: WinterPart.days },
    { text: 'game_6', page: 'Win1/winter/WinterPacks', part: WinterPart.packs, isPaid: true },
    { text: 'game_7', page: 'Win1/winter/WinterCharges', part: WinterPart.charges, isPaid: true },
    { text: 'game_8', page: 'Win1/winter/WinterTasks', part: WinterPart.tasks },
  ];
}
