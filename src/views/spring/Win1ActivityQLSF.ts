import { SpringPart } from '#rules/spring';
import { type FestivalTab, FestivalWindow } from '../festivals/FestivalWindow';

/** The spring festival. */
export class Win1ActivityQLSF extends FestivalWindow {
  protected readonly parts: readonly FestivalTab[] = [
    { text: 'art_180', page: 'Win1/spring/SpringBeast', part: SpringPart.beast },
    { text: 'art_181', page: 'Win1/spring/SpringSort', part: SpringPart.ranks },
    // What waits at the wheel also marks the festival's button in the room.
    { text: 'art_182', page: 'Win1/spring/SpringTurn', part: SpringPart.wheel, isPaid: true, red: ['qlsf', SpringPart.wheel] },
  ];
}
