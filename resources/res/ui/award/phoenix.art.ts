import { ball, down, glow, oval, picture, place } from '#art/draw';
import { ink } from '#art/items';
import { brow, crest, head, long, look, small } from '#art/skeletons/phoenix/fire';

/** The lengths of the wing's feathers, from the lowest one up to the one beside the head. */
const reaches = [196, 238, 268, 284, 286, 272, 244, 206];
const angleOf = (i: number) => 8 - 12.5 * i;

const both = (wing: string) => wing + place(0, 0, wing, { flip: true });
const wing =
  reaches.map((reach, i) => long(0, 0, angleOf(i), reach, 27)).join('') +
  reaches
    .slice(1)
    .map((reach, i) => small(0, 0, angleOf(i + 0.5), reach * 0.66, 22))
    .join('');

/** The shining tips of every second feather. */
const tips = (first: number) =>
  picture(
    640,
    640,
    both(
      reaches
        .map((reach, i) => {
          const tip = oval(reach * 0.78, 0, 70, 34, glow('#fffbd0', '#ffd04a90 40%', '#ff7a2e00'));
          return i % 2 === first ? place(0, 0, tip, { angle: angleOf(i) }) : '';
        })
        .join(''),
    ),
  );

const medal = oval(0, 0, 101, 101, ink) + oval(0, 0, 96, 96, down('#fff6b0', '#ffc83a 40%', '#b8640a')) + oval(0, 0, 82, 82, ink);
const face = place(-40, 14, crest + head + look.drawing + brow, { scale: 1.1 });

/** A phoenix that spreads its wings behind a prize. */
export default {
  wings: picture(640, 640, both(wing) + medal + oval(0, 0, 78, 78, ball('#5ad8ff', '#2a6ae0 55%', '#1a2468')) + face),
  tips1: tips(0),
  tips2: tips(1),
};
