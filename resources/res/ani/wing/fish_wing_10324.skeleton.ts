import { piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, line, oval, smooth } from '#art/draw';

/** Bamboo leaves. */
export default along(
  9,
  piece(smooth('0,-5 40,-17 96,-14 156,3 156,3 96,12 40,13 0,5'), across('#0f7a4a', '#4fc84a 50%', '#d0ff7a')) +
    line('M8 0Q80 -4 140 2', '#0a6a3aa0', 2.6) +
    oval(104, -3, 5, 4, '#ffffffd0'),
  '#7ad04a',
  '#d8fbff',
  { from: 78, to: -62 },
);
