import { line, shape, slant, smooth } from '../../../../tools/art/draw';
import { cut } from '../../../../tools/art/skeletons/cut';
import { figure, type Limb } from '../../../../tools/art/skeletons/figure';
import { photographed } from '../../../../tools/art/skeletons/frames';
import { gem, pieces } from '../../../../tools/art/skeletons/legend/look';
import { monkeyParts } from '../../../../tools/art/skeletons/legend/monkeyParts';
import { pigParts } from '../../../../tools/art/skeletons/legend/pigParts';

// A boss looks over the board on which his score is counted. The game writes the score 20 above the middle of the display.

const ink = '#4a1204';
const plate = smooth('-168,-52 -168,-52 0,-58 168,-52 168,-52 184,-20 184,-20 168,14 168,14 0,20 -168,14 -168,14 -184,-20 -184,-20');
const inner = smooth('-154,-42 -154,-42 0,-47 154,-42 154,-42 154,4 154,4 0,9 -154,4 -154,4');
const board =
  pieces(ink, { width: 4 })(
    '-168,-52 -168,-52 0,-58 168,-52 168,-52 184,-20 184,-20 168,14 168,14 0,20 -168,14 -168,14 -184,-20 -184,-20',
    slant('#fff3b8', '#ffc53a 45%', '#c8741a'),
    line(plate, '#fff3b8', 5),
  ) +
  line(inner, ink, 5) +
  shape(inner, slant('#c8202a', '#8a0f24')) +
  gem(-170, -20, 8, ink) +
  gem(170, -20, 8, ink);

/** Only the head of someone, above the board. `high` is where the game puts the middle of the picture. */
function looksOver(limbs: Record<string, Limb>, high: number, up: number) {
  const scale = 0.66;
  const whole = figure({ ...limbs, board: { on: 'root', at: [0, up / scale], picture: cut(board, [0, 0]), scale: 1 / scale, depth: 20 } });
  const seen = { ...whole, slots: whole.slots.filter(({ name }) => ['head', 'plumes', 'eyes', 'crown', 'board'].includes(name)) };
  return photographed(seen, { duration: 1 }, [0], { size: [400, 420], from: [0, up - high], scale, detail: 1.5 })[0] ?? '';
}

export default {
  boss_img_4200: looksOver(pigParts('monk'), 30, 20),
  boss_img_4300: looksOver(monkeyParts, 55, 16),
};
