/*
 * Draws the frames of two animations of one cannon: the launcher unfolding with a bomb, and the
 * launcher firing and reloading. Both go through `launcher`, which layers bomb, tube, bands,
 * muzzle, jaws and housing from the back to the front, so the tube hides the part of the bomb that
 * is still inside. Each frame is computed from its `time` alone. The firing frames add smoke and a
 * flash on top, and end with the bomb fully out again.
 */
import { band, gold, housing, mouth, pair, piece, round } from '#art/cannons/parts';
import { faded, glow, oval, picture, place, smooth, strip } from '#art/draw';
import { crack } from '#art/effects/light';
import { heads, warhead } from '#art/effects/warhead';

const steel = '#5a74a8';
const frame = (drawing: string) => picture(230, 430, drawing);
/**
 * Eases from 0 to 1 with an overshoot: 0.3 gives 0.285, 0.6 gives the peak of 1.14, and 1 gives 1.
 * Above 1 it would keep falling, so callers cap the time.
 */
const spring = (time: number) => (time <= 0 ? 0 : time < 0.6 ? (time / 0.6) ** 2 * 1.14 : 1.14 - 0.14 * ((time - 0.6) / 0.4));

/** The launcher. `out` is how far its tube is extended, and `head` how far the bomb is visible. */
function launcher(out: number, head: number, recoil = 0, jaws = 1) {
  // Upwards is negative: fully extended with a recoil of 30, the muzzle is at -112 + 30 = -82.
  // Bomb, tube and bands are placed from it, so they recoil together.
  const top = -112 * out + recoil;
  const tube = `M-44 ${top + 6}L44 ${top + 6}L38 0L-38 0Z`;
  return (
    (head > 0 ? place(0, top + 52 - head * 66, warhead(...heads.gold), { scale: 0.84 }) : '') +
    piece(tube, round(steel)) +
    (out > 0.5 ? band(top * 0.62, 41, 12) + band(top * 0.3, 39, 12) : '') +
    mouth(top, 47, gold, '#2a0d18') +
    pair(
      piece(
        smooth([
          [40 + 22 * jaws, -52 * out],
          [40 + 34 * jaws, -12],
          [46, 26],
          [46, 26],
          [26, 12],
          [34, -24],
        ]),
        round('#e8301e'),
      ),
    ) +
    housing(47, gold, '#e8301e')
  );
}

/** The bomb launcher, which replaces the cannon while a bomb is chosen. Each frame of both animations is shown for 0.05 seconds. */
export default {
  ...strip('dantouStart', 8, (time) => {
    // The last of the eight frames has the time 7/8, which this stretches to exactly 1.
    const at = time / 0.875;
    // The tube is out after two thirds of the time, and the bomb starts to appear at half. At 0.5
    // seconds, `at` is 0.57, the tube is at 1.05 and the bomb at 0.06.
    return frame(launcher(Math.max(0.12, spring(Math.min(1, at * 1.5))), Math.max(0, spring(Math.min(1, at * 2 - 1))), 0, spring(at)));
  }),
  ...strip('dantouShoot', 8, (time) => {
    const at = Math.round(time * 8);
    // The four lists are read by frame number and must stay aligned: the flash peaks in frame 1,
    // where the bomb has just gone, and the next bomb rises from frame 4.
    const recoil = [6, 30, 22, 12, 4, -4, 0, 0][at] ?? 0;
    const head = [0.86, 0, 0, 0, 0.1, 0.5, 1.1, 1][at] ?? 0;
    const blaze = [0, 1, 0.8, 0.4, 0, 0, 0, 0][at] ?? 0;
    const smoke = [0, 0.5, 0.9, 1.1, 1.3, 1.5, 0, 0][at] ?? 0;
    // The jaws stay open at their default of 1. The smoke fades as it grows: a size of 0.5 is
    // opaque, and 1.5 has an opacity of 0.2.
    return frame(
      launcher(1, head, recoil) +
        (smoke
          ? faded(
              Math.min(1, 1.7 - smoke),
              [-34, 0, 34]
                .map((x, i) =>
                  oval(x * smoke, -120 - smoke * 20 - (i % 2) * 12, 24 * smoke, 20 * smoke, glow('#ffffff', '#f4fbffc0 60%', '#d8f0ff00')),
                )
                .join(''),
            )
          : '') +
        (blaze ? place(0, -112 + recoil, crack(72), { scale: blaze, angle: at * 9 }) : ''),
    );
  }),
};
