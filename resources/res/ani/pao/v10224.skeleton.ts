/*
 * Makes the hermit crab cannon: the spiral shell is the barrel, the crab's face is the housing, a
 * claw is the side art and the legs are the aura. The legs come from a short table of foot
 * positions; for the foot at 58, 62 the knee falls at 46.4, 40.9, and the leg thins from 8 to 7 to
 * 3. The defaults of 0 in the destructuring do not come into play, as both rows hold two numbers.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes, smile } from '#art/cannons/faces';
import { rod } from '#art/cannons/inked';
import { bulge, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { snap } from '#art/cannons/ways';
import { dots, line, smooth, tube } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Despite its name this colours the crab: legs, claw, eye stalks and body. The spiral shell in the
 * barrel has its own cream colour.
 */
const shell = '#f04a3c';

/** A hermit crab, whose shell is a gun turret. */
export default cannon({
  light: shots[10224].light,
  muzzle: 108,
  way: snap,
  aura: pair(
    [
      [58, 62],
      [40, 76],
    ]
      .map(([x = 0, y = 0]) => piece(smooth(tube(`8,34,8 ${x * 0.8},${y * 0.66},7 ${x},${y},3`)), bulge(shell)))
      .join(''),
  ),
  side:
    piece(smooth(tube('12,20,9 42,24,10 62,8,10')), bulge(shell)) +
    piece(smooth('54,14 42,-4 44,-34 62,-54 62,-54 62,-34 68,-18 80,-28 86,-52 86,-52 100,-28 94,0 76,16'), bulge(shell)) +
    dots('56,-8 64,0 76,2', '#ffb09a', 5),
  barrel:
    piece(smooth(symmetric('20,-88 20,-88 22,-70 30,-62 28,-46 37,-36 34,-18 42,-6 38,10 0,16')), round('#ffdca0')) +
    line('M-22 -66Q0 -54 26 -70M-29 -42Q0 -28 31 -46M-36 -14Q0 0 37 -20', '#c0602aa0', 4) +
    line('M-20 -78Q0 -68 21 -82M-25 -54Q0 -42 28 -58M-32 -28Q0 -14 34 -33', '#ff9a6a', 4) +
    mouth(-108, 27, '#ffdca0', '#ff7a6a'),
  housing:
    pair(rod('M12 -12L17 -32', shell, 6)) +
    piece(smooth('0,-20 26,-18 46,-2 46,18 30,38 0,46 -30,38 -46,18 -46,-2 -26,-18'), bulge(shell)) +
    eyes(18, -36, 10, '#2a5ac8') +
    smile(18, 14) +
    cheeks(33, 16, '#ffd0b0b0') +
    dots('-16,2 0,-4 16,2', '#ffb09a', 6),
});
