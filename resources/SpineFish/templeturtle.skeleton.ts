/*
 * Builds a turtle that carries a temple and two flags on its shell. The drawings are made first as
 * strings, `figure` hangs them on a tree of bones, and `creature` adds the swimming movement.
 * Bones hung on `whole` follow its bobbing, and the beard, eye and brow follow the head in turn.
 * The names in `parts` must match those under `bones` and `slots` in `swim`.
 */
import { ball, blend, dots, down, line, oval, polygon, shape, slant, smooth } from '#art/draw';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { at } from '#art/skeletons/points';
import { flag, temple, templeLight } from '#art/skeletons/temple';

const ink = '#4a1f06';
const width = 3.6;
const gold = slant('#fffbd0', '#ffc93a 42%', '#c4640f');
const skin = slant('#fff0c0', '#ff9f4a 45%', '#b8431a');
const piece = moulded({ ink, width });

/** A plate of the shell with a jewel in it. */
const plate = (x: number, y: number, half: number, high: number) => {
  // A hexagon with its points at the left and right. For half 20 and high 20 the corners lie at
  // -20,0, -11,-20, 11,-20, 20,0, 11,20 and -11,20 around the centre.
  const d = polygon(
    at(x, y, `${-half},0 ${-half * 0.55},${-high} ${half * 0.55},${-high} ${half},0 ${half * 0.55},${high} ${-half * 0.55},${high}`),
  );
  // The order matters: the fill covers the inner half of the border of 9, and the small oval
  // leaves a rim of 3 around the jewel.
  return (
    line(d, '#8f430a', 9) +
    shape(d, slant('#fff6b0', '#ffb92e 55%', '#d9760f')) +
    oval(x, y, 10, 9, '#8f430a') +
    oval(x, y, 7, 6, ball('#e8fff4', '#2fd8a8 50%', '#0a7a6a'))
  );
};
/**
 * The seams come first so that the plates cover their inner ends. The three middle plates are 48
 * apart and 24 wide to each side, so their points just touch.
 */
const plates =
  line(
    'M-112 18L-90 4M-62 22L-62 12M-20 26L-20 14M22 26L22 14M64 22L64 12M104 18L92 4M-70 -24L-84 -60M-26 -26L-26 -70M26 -26L26 -70M70 -24L84 -60',
    '#8f430a',
    4.4,
  ) +
  plate(-92, -6, 20, 20) +
  plate(-46, -8, 24, 21) +
  plate(2, -8, 24, 21) +
  plate(50, -8, 24, 21) +
  plate(95, -4, 19, 19);
/**
 * The plates are passed as the marks of the upper piece. The rim is drawn after it and covers its
 * lower edge.
 */
const shell =
  piece('-118,22 -112,-8 -88,-36 -44,-56 6,-60 58,-50 94,-22 112,10 112,26 60,36 0,40 -70,36', gold, plates) +
  piece('-126,22 -120,14 -60,26 0,30 60,26 112,12 122,18 116,32 60,44 0,48 -70,44 -118,34', slant('#fff0a0', '#f2a02a 50%', '#a8500f'));

const spots = (places: string) => dots(places, '#ffe27ad0', 9);
/**
 * Drawn around its own joint, not in the figure's coordinates. The far paddle reuses this picture
 * through `like`, so a change here shows on both sides.
 */
const paddle = piece(
  '10,-14 24,4 12,22 -12,44 -40,74 -74,96 -98,100 -98,88 -78,58 -52,26 -24,0',
  skin,
  spots('-4,12 -20,24 -30,42 -46,54 -54,72 -74,82 -12,34'),
);
const rudder = piece('12,-10 12,10 -6,24 -34,32 -58,28 -62,18 -44,4 -16,-8', skin, spots('-8,8 -26,14 -42,20'));

const head =
  piece(
    '-40,8 -34,-20 -10,-34 12,-52 42,-58 68,-46 80,-26 80,-12 66,0 40,4 22,10 4,26 -20,36',
    skin,
    spots('22,-44 36,-50 10,-34 -8,-14 -20,4 -4,4'),
  ) + line(smooth('80,-14 66,-8 50,-10 40,-18', false), ink, 3.6);
const beard = piece(
  '26,-2 64,-10 68,8 60,26 58,50 46,38 38,56 32,38 20,42 20,18',
  down('#ffffff', '#d8e6f5'),
  line('M50 8L48 36M36 10L34 40', '#9fb4cc', 2.6),
);
const brows = '18,-44 30,-56 50,-54 66,-48 70,-42 56,-44 42,-44 32,-40';
/**
 * The brows use the coordinates of the head's drawing, which is why their bone has the same place
 * as the head, 110,34. They are a separate piece so that they can lie above the eye.
 */
const tuft = piece(brows, down('#ffffff', '#d8e6f5'));
/**
 * Unlike the head, the eye is given in the figure's coordinates: 156,6 is 46,-28 as seen from the
 * head's place.
 */
const look = eyes(156, 6, 11.5, { ink, iris: '#2fb88a', skin: blend('#f2b13a', ink, 0.2) });

/**
 * Each `at` is measured in the figure, not from the parent: the temple and the light that hangs on
 * it both have 2,-56. The depth sets what covers what, independently of the parent. The far limbs
 * are at 0, the shell at 3 hides the neck, and the near paddle at 5 passes over the shell.
 */
const parts = figure({
  root: { at: [14, -18] },
  whole: { on: 'root', at: [14, -18] },
  farRudder: { on: 'whole', at: [-70, 50], like: 'rudder', scale: 0.8, angle: 30, depth: 0 },
  farPaddle: { on: 'whole', at: [88, 44], like: 'paddle', scale: 0.78, angle: 34, depth: 0 },
  head: { on: 'whole', at: [110, 34], picture: cut(head), depth: 1 },
  beard: { on: 'head', at: [116, 34], picture: cut(beard), depth: 0.9 },
  eye: { on: 'head', at: look.joint, ...look, depth: 1.1 },
  brow: { on: 'head', at: [110, 34], picture: cut(tuft), depth: 1.2 },
  flag: { on: 'whole', at: [-72, -58], picture: cut(flag), depth: 3.4, scale: 1.1 },
  flagBehind: { on: 'whole', at: [78, -58], like: 'flag', depth: 3.4, scale: 0.9 },
  temple: { on: 'whole', at: [2, -56], picture: cut(temple), depth: 3.5, scale: 1.16 },
  shell: { on: 'whole', at: [0, 0], drawing: shell, depth: 3 },
  rudder: { on: 'whole', at: [-92, 48], picture: cut(rudder), depth: 4 },
  paddle: { on: 'whole', at: [66, 50], picture: cut(paddle), depth: 5 },
  light: { on: 'temple', at: [2, -56], picture: cut(templeLight), depth: 9, alpha: 0.7 },
});

export default creature({
  ...parts,
  beat: 2,
  // `strength` scales the turning and the bobbing, while the head's shift, the stretching and the
  // light keep their size. The different lags keep the limbs from moving in step.
  swim: (duration, beats, strength) => {
    // Returns an object with only an angle, so that it can stand alone or be spread beside `x`,
    // `y` or a scale. A size of 24 at strength 0.5 swings by 12.
    const swing = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    // The flags beat twice as often as the body. The light's alpha swings by 0.25 around 0.7, from
    // 0.45 to 0.95, and so stays below full.
    return {
      duration,
      bones: {
        whole: { y: wave(duration, 8 * strength, { beats, lag: 0.25 }), ...swing(2, 0.4) },
        paddle: { ...swing(24), scaleY: wave(duration, 0.1, { beats, lag: 0.25, middle: 1 }) },
        farPaddle: swing(20, 0.06),
        rudder: swing(12, 0.5),
        farRudder: swing(12, 0.6),
        head: { ...swing(4, 0.7), x: wave(duration, 4, { beats, lag: 0.1 }) },
        beard: swing(6, 0.9),
        flag: { ...swing(3, 0.2), scaleX: wave(duration, 0.12, { beats: beats * 2, middle: 0.95 }) },
        flagBehind: { ...swing(3, 0.4), scaleX: wave(duration, 0.12, { beats: beats * 2, lag: 0.3, middle: 0.95 }) },
      },
      slots: { light: { alpha: wave(duration, 0.25, { beats, middle: 0.7 }) } },
    };
  },
});
