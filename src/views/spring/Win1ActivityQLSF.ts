import { SpringPart } from '#rules/spring';
import { type FestivalTab, FestivalWindow } from '../festivals/FestivalWindow';

/** The window of the spring festival. */
export class Win1ActivityQLSF extends FestivalWindow {
  protected readonly parts: readonly FestivalTab[] = [
    { text: 'art_180', page: 'Win1/spring/SpringBeast', part: SpringPart.beast },
    { text: 'art_181', page: 'Win1/spring/SpringSort', part: SpringPart.ranks },
    // The wheel's red point also lights the festival's button in the room.
    { text: 'art_182', page: 'Win1/spring/SpringTurn', part: SpringPart.wheel, isPaid: true, red: ['qlsf', SpringPart.wheel] },
  ];
}
