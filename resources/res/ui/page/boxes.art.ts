import { down, line, oval, picture, place, shape } from '#art/draw';
import { gold, ink, thing } from '#art/items';
import { heap } from '#art/treasure';

const wood = '#c8702f';
const bands = (top: number, foot: number) =>
  [-30, 30]
    .map((x) =>
      thing(
        `${x - 6},${top} ${x - 6},${top} ${x + 6},${top} ${x + 6},${top} ${x + 6},${foot} ${x + 6},${foot} ${x - 6},${foot} ${x - 6},${foot}`,
        gold,
        2.4,
      ),
    )
    .join('');
const front =
  thing('-46,-2 -46,-2 46,-2 46,-2 42,36 42,36 -42,36 -42,36', wood, 3.8) +
  line('M-42 12L42 12M-41 24L41 24', '#7a3210a0', 3) +
  bands(-2, 36);
const rim = thing('-49,-8 -49,-8 49,-8 49,-8 49,3 49,3 -49,3 -49,3', gold, 3.2);
const catchPlate =
  thing('-11,-12 11,-12 11,-12 12,8 0,17 -12,8 -11,-12', '#ffdc5a', 3.2) + oval(0, -1, 3.6, 3.6, ink) + line('M0 0L0 6', ink, 3.6);
const lid =
  thing('-46,-6 -46,-6 -44,-28 -30,-40 30,-40 44,-28 46,-6 46,-6', '#a8542a', 3.8) +
  line('M-42 -20L42 -20', '#7a3210a0', 3) +
  bands(-39, -6);
const raised =
  thing('-44,-6 -44,-6 -48,-34 -34,-44 34,-44 48,-34 44,-6 44,-6', '#a8542a', 3.8) +
  shape('M-38 -6L-41 -30Q-38 -36 -30 -37L30 -37Q38 -36 41 -30L38 -6Z', down('#3a1408', '#7a3614'));

/** The box over a goal: before the goal is reached, ready to be opened, and empty. */
export default {
  box_shut: picture(112, 100, front + lid + rim + catchPlate),
  box_ready: picture(112, 100, raised + place(0, -2, heap(38, 20, 5), { scale: 0.9 }) + front + rim + catchPlate),
  box_empty: picture(112, 100, raised + shape('M-40 -8L40 -8L40 2L-40 2Z', '#2a0e06') + front + rim),
};
