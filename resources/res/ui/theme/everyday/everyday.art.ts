/*
 * Draws the title and the corner decoration of the reef theme and passes both to themed, together
 * with the theme's settings.
 */
import { onBothSides, oval, place } from '#art/draw';
import { bush, dome, grass } from '#art/fish/coral';
import { scallop } from '#art/town';
import { pearl, starfish } from '#art/windows/ornaments';
import { themed, titlePlate } from '#art/windows/themed';
import { themes } from '#prefab/kit/themes';

/**
 * The title plate follows the coral and the scallop, so it covers the parts of them that reach
 * behind it. The starfish are placed one by one, because they differ in size and colour and must
 * not be mirrored.
 */
const title =
  onBothSides(
    place(176, 2, bush(5, 70, '#ff8a6a', '#7a2014'), { angle: 62 }) + place(160, -18, bush(9, 56, '#ffb23c', '#8a4a08'), { angle: 28 }),
  ) +
  scallop(0, -22, 112, 54, 7, { wall: '#fff', roof: '#ff7a9a', gold: '#ffc83a', lamp: '#fff', ink: '#5a1430', line: 3.4 }) +
  titlePlate(themes.everyday) +
  place(0, -42, pearl(10)) +
  place(-178, 22, starfish(21, '#ff7a4a'), { angle: -14 }) +
  place(180, 24, starfish(16, '#ffc23c'), { angle: 22 });

/**
 * The outer place moves the whole group 18 to the right, so the coral at x 40 ends up at 58.
 */
const corner = place(
  18,
  0,
  place(40, 8, bush(3, 108, '#ff7a8a', '#7a1434'), { angle: -6 }) +
    place(10, 8, grass(4, 92, 5, '#5fe0a0', '#0e6a5a')) +
    place(76, 10, dome(2, 66, '#ffb84a', '#8a4a10')) +
    place(24, -6, starfish(23, '#ff8a3c'), { angle: 12 }) +
    oval(74, -62, 7, 7, '#ffffff50') +
    oval(88, -84, 4.6, 4.6, '#ffffff60'),
);

/** The theme "everyday", a reef: coral beside the title, and a pearl above it. */
export default themed(themes.everyday, title, corner);
