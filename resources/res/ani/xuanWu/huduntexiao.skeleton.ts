/*
 * Builds a see-through ball of shell plates with a shine and six sparks on its rim, and animates
 * it for three seconds. Ball and sparks swell with the same waves, so the sparks stay on the rim.
 * They turn by 60 degrees, the distance between two sparks, and the ball's alpha starts and ends
 * at 0.8, so the end of the animation matches its beginning.
 */
import { clipped, dots, glow, line, oval, type Point, polygon, shape } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, wave } from '#art/skeletons/motion';

const size = 136;
/**
 * The first point lies at [reach, 0]. `shift` counts in steps between points, not in degrees.
 */
const around = (count: number, reach: number, shift = 0) =>
  Array.from({ length: count }, (_, i): Point => {
    const turn = ((i + shift) / count) * 2 * Math.PI;
    return [Math.cos(turn) * reach, Math.sin(turn) * reach];
  });
const circle = `${polygon(around(48, size))}`;

/** Plates like those of the tortoise's shell. They are wider in the middle of the ball. */
const cells = [-2, -1, 0, 1, 2].flatMap((column) =>
  [-2, -1, 0, 1, 2].map((row) => {
    const at = around(6, 0.31).map(([x, y]): Point => {
      // Odd columns move by 0.27, half of the row step 0.54, so that the plates interlock. In
      // column -1 the remainder is -1, which also counts as true.
      const [a, b] = [column * 0.47 + x, row * 0.54 + (column % 2 ? 0.27 : 0) + y];
      // The sines press the plates together near the rim, as on a real ball.
      return [size * 1.02 * Math.sin(a) * Math.cos(b * 0.6), size * 1.02 * Math.sin(b)];
    });
    return polygon(at);
  }),
);
const ball =
  oval(0, 0, size, size, glow('#5fffe000', '#5fffe014 60%', '#5fffe050 88%', '#c8fff8a0')) +
  clipped(circle, line(cells.join(''), '#a8fff070', 3)) +
  line(circle, '#e8fffcd0', 4);
const shine = shape('M-104 -34Q-88 -92 -30 -112Q-72 -82 -86 -26Z', '#ffffffc0') + oval(-96, -8, 6, 8, '#ffffffa0');
const sparks = line(circle, '#ffffff00', 10) + dots(around(6, size), '#5fffe0', 15) + dots(around(6, size), '#ffffff', 7);

const { pictures, bones, slots } = figure({
  root: { at: [0, 0] },
  ball: { on: 'root', at: [0, 0], picture: cut(ball, [0, 0]) },
  sparks: { on: 'root', at: [0, 0], picture: cut(sparks, [0, 0]), glow: true },
  shine: { on: 'root', at: [0, 0], picture: cut(shine, [0, 0]) },
});

/** The shield around each guard of the black tortoise. */
export default {
  pictures,
  bones,
  slots,
  animations: {
    animation: {
      duration: 3,
      bones: {
        ball: { scaleX: wave(3, 0.025, { beats: 2, middle: 1 }), scaleY: wave(3, 0.025, { beats: 2, lag: 0.5, middle: 1 }) },
        sparks: {
          angle: [
            [0, 0],
            [3, -60],
          ] as [number, number][],
          scaleX: wave(3, 0.025, { beats: 2, middle: 1 }),
          scaleY: wave(3, 0.025, { beats: 2, lag: 0.5, middle: 1 }),
        },
        shine: { angle: wave(3, 6, { beats: 1 }) },
      },
      slots: { ball: { alpha: ease(0, 0.8, 1.5, 1, 3, 0.8) } },
    },
  },
};
