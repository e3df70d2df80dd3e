/*
 * Draws a crocodile as a ridged trunk with legs and a separate lower jaw, and gives it to the
 * swimmer. The spine bends the trunk, the legs paddle by their flap, and the jaw is keyed on its
 * own in three animations.
 */
import { blend, dots, down, line, oval, pointsOf, polygon, shape, slant, smooth } from '#art/draw';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { at } from '#art/skeletons/points';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#0d2e1c';
const width = 3.4;
const skin = slant('#d6f36a', '#5dbb3a 42%', '#177046');
const horn = down('#fff0a0', '#f0a030');

/**
 * Used for both the body's outline and the feet of the plates, so the plates stay on the back when
 * it changes. Over its ten points the plates shrink from 18 high and 29 wide to about 8 high and
 * 20 wide.
 */
const back = '60,-42 32,-46 2,-44 -28,-36 -56,-28 -82,-21 -106,-15 -130,-10 -152,-7 -172,-5';
/** Plates along the back, which get smaller towards the tail. */
const ridge = pointsOf(back).map(([x, y], i) => polygon(at(x, y, `0,4 2,${i * 1.1 - 18} ${29 - i},0`)));

/**
 * Inking the whole ridge before filling it keeps a plate's outline off its neighbour. The trunk
 * comes last and covers the plates' feet.
 */
const body =
  ridge.map((d) => line(d, ink, width * 2)).join('') +
  ridge.map((d) => shape(d, horn)).join('') +
  trunk({
    outline: `190,-6 186,-17 172,-19 150,-14 124,-18 112,-36 94,-46 76,-42 ${back} -200,0 -200,0 -172,6 -130,13 -82,25 -28,38 20,42 62,38 88,28 92,14 92,14 130,8 184,6`,
    paint: skin,
    ink,
    width,
    belly: '96,16 60,20 20,22 -40,18 -100,8 -190,3',
    bellyPaint: down('#fff7c0', '#f2cf72'),
    marks:
      dots('40,-22 20,-8 -4,-22 -22,-4 -42,-16 -64,-4 -84,-12 -108,-4 52,2', '#0f5a3a70', 12) +
      line('M50 24L48 44M26 26L24 46M2 26L0 46M-22 24L-24 42M-46 20L-48 38M-70 16L-72 32M-94 11L-95 26', '#b7792f80', 3),
    gloss: '108,-34 92,-41 60,-37 20,-39 -36,-28 -110,-10 -36,-20 22,-29 64,-28 94,-30',
  });

/**
 * Left open for the ink line, so no edge is drawn where the jaw meets the head; the fill adds a
 * point to close it.
 */
const jaw = '84,18 84,18 120,22 180,17 180,17 178,28 140,36 96,42 56,36';
/**
 * The shape is given relative to (x, y), which must equal the part's joint for the leg to swing
 * from its top.
 */
const leg = (x: number, y: number) => {
  const d = smooth(at(x, y, '14,-8 10,16 -8,26 -4,34 -18,32 -22,38 -30,28 -38,28 -30,14 -14,-6'));
  return line(d, ink, width * 2) + shape(d, skin) + dots(at(x, y, '-4,8 -12,16'), '#0f5a3a70', 7);
};

/**
 * The far leg and the near foot lag by 0.5 while the other two do not, so diagonal pairs step
 * together.
 */
export default swimmer({
  body,
  beat: 1.1,
  swing: 30,
  waves: 0.7,
  spine: '50,0 26,0 2,0 -22,0 -46,0 -70,0 -94,0 -118,0 -142,0 -166,0',
  parts: {
    farLeg: { drawing: leg(64, 26), joint: [64, 26], behind: true, flap: 16, lag: 0.5 },
    farFoot: { drawing: leg(-36, 24), joint: [-36, 24], behind: true, flap: 16 },
    mouth: { drawing: shape(smooth('84,8 178,2 172,22 120,30 84,28'), down('#5c0f1c', '#d94a3f')), joint: [88, 16], behind: true },
    jaw: {
      drawing:
        teeth('176,17 100,21', [9, 7, 10, 7, 10, 7, 9], ink) +
        line(smooth(jaw, false), ink, width * 2) +
        shape(smooth(`${jaw} 60,24`), slant('#fff3a8', '#d9df6a 45%', '#86b548')) +
        line('M174 29Q130 38 98 40', '#fff6c0b0', 3),
      joint: [88, 20],
    },
    fangs: { drawing: teeth('100,12 184,5', [8, 11, 7, 12, 7, 11, 8, 12], ink), joint: [120, 8] },
    nose: { drawing: oval(180, -13, 3.6, 2.8, ink) + line('M150 -8Q162 -12 172 -8', `${ink}90`, 2.6), joint: [176, -10] },
    eye: eyes(96, -32, 12, { ink, iris: '#ffb02e', skin: blend('#5dbb3a', ink, 0.25), brow: '78,-50 112,-39' }),
    leg: { drawing: leg(42, 30), joint: [42, 30], flap: 18 },
    foot: { drawing: leg(-58, 26), joint: [-58, 26], flap: 18, lag: 0.5 },
  },
  // In a run of 2 the jaw is widest at 1.0 and has snapped shut by 1.06, overshooting to 5 before
  // it settles. Animation '1' starts with the mouth already open. The death keys need limp to be
  // later than 0.15 to stay in order.
  own: ({ run, limp }) => ({
    run: { bones: { jaw: { angle: ease(0, 0, run * 0.4, -4, run * 0.5, -24, run * 0.53, 5, run * 0.56, -2, run * 0.6, 0, run, 0) } } },
    '1': { bones: { jaw: { angle: ease(0, -26, 0.7, -26, 0.78, 5, 0.9, 0) } } },
    die: { bones: { jaw: { angle: ease(0, 0, 0.15, -24, limp, 0) } } },
  }),
});
