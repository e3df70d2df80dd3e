/*
 * Builds a penguin riding a rocket through a trail of bubbles. The pictures are all drawn first,
 * in one shared set of coordinates, and figure then hangs them on bones: head, scarf and near wing
 * on the body, and the body, the rocket and its flame on the whole. The bubbles come from a
 * stream, whose parts are fitted into the figure and whose own run movement is joined with the
 * salute. Swimming sways the rider and the rocket, while the flame flickers at a faster beat.
 */
import { ball, down, line, lines, oval, shape, slant, smooth } from '#art/draw';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { ease, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { flame } from '#art/skeletons/plumes';
import { stream } from '#art/skeletons/stream';

const ink = '#14183c';
const width = 3.6;
const coat = slant('#9ab4f0', '#34468e 40%', '#161c4e');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const red = slant('#ffb09a', '#ea2f3e 42%', '#8a0c2c');
const piece = moulded({ ink, width });
/**
 * The bubble is drawn around (0,0), so that the stream can place it anywhere. Two half circles
 * make up its rim, and the small white spot scales with the radius.
 */
const bubble = (r: number) =>
  oval(0, 0, r, r, '#d8f6ff70') +
  line(`M${-r} 0A${r} ${r} 0 1 1 ${r} 0A${r} ${r} 0 1 1 ${-r} 0Z`, '#ffffffc0', 2.6) +
  oval(-r * 0.35, -r * 0.35, r * 0.25, r * 0.2, '#fff');
/**
 * These parts are made in the form a swimmer takes, with joint and behind. They need converting
 * before figure can use them.
 */
const wake = stream('wake', {
  things: [bubble(14), bubble(9)],
  count: 7,
  from: [-150, 36],
  way: [-170, -20],
  swing: 40,
  behind: true,
  rounds: 3,
});

/** The rocket on which the penguin rides. It points to the right. */
const rocket =
  piece('-104,12 -146,-16 -172,-18 -172,-18 -160,20 -160,56 -172,92 -172,92 -146,90 -104,62', gold) +
  piece(
    '-136,22 -100,8 20,4 96,10 140,36 96,64 20,70 -100,66 -136,52',
    red,
    shape(smooth('86,-10 160,-10 160,90 86,90 98,36'), '#fff2c8') +
      line('M-92 0L-92 80M-70 0L-70 80', '#fff2c8', 12) +
      line('M-120 24L90 20', '#ffffffa0', 7),
  ) +
  [-26, 10, 46].map((x) => oval(x, 38, 14, 14, ink) + oval(x, 38, 10.4, 10.4, ball('#ffffff', '#5ff0ff 45%', '#1a78d0'))).join('');
const fin = piece('-60,44 -96,62 -136,110 -136,110 -84,104 -40,84 -20,60', gold, line('M-44 58Q-80 74 -116 100', '#b8560c', 4));
const fire = flame(38);

/**
 * The white front reaches x 70 although the body ends near 60. It relies on piece to trim the
 * marks to the outline, which gives a clean edge without tracing the curve twice.
 */
const body = piece(
  '-52,22 -56,-20 -46,-64 -20,-92 14,-100 44,-84 60,-44 58,0 44,28 0,36',
  coat,
  shape(smooth('70,-70 34,-76 8,-50 4,-4 16,40 70,40'), down('#ffffff', '#ffe6b0')),
);
const head = piece(
  '-38,-92 -46,-122 -30,-154 2,-168 36,-160 56,-134 54,-104 34,-86 0,-82',
  coat,
  shape(smooth('70,-140 44,-148 26,-130 34,-104 20,-84 70,-80'), '#ffffff') +
    shape(smooth('-30,-104 -12,-120 2,-104 -4,-86 -26,-84'), '#ffb53a'),
);
const beak = piece(
  '52,-128 74,-124 96,-112 96,-112 76,-106 54,-106',
  slant('#fff0a0', '#ff9a2e 50%', '#d0500f'),
  line('M58 -114Q74 -112 92 -112', ink, 3),
);
/**
 * The strap is stroked twice along one path: ink 16 wide, then brown 9 wide, which leaves 3.5 of
 * ink on either side.
 */
const goggles = lines(smooth('-42,-140 0,-150 58,-138', false), [ink, 16], ['#c8783a', 9]);
/**
 * Three ovals with shrinking radii leave an ink ring of 3.4 and a golden one of 4. The dark middle
 * of 14.6 leaves room for the eye of size 12 drawn at the same centre.
 */
const rim = oval(32, -128, 22, 22, ink) + oval(32, -128, 18.6, 18.6, '#ffcf3a') + oval(32, -128, 14.6, 14.6, ink);
const look = eyes(32, -128, 12, { ink, iris: '#4ad0f0', skin: '#34468e' });
const scarf = piece('-40,-98 0,-90 46,-94 52,-78 20,-70 -20,-72 -46,-80', red);
const scarfEnd = piece(
  '-36,-92 -70,-104 -100,-92 -136,-104 -168,-92 -150,-80 -160,-66 -128,-72 -98,-62 -68,-74 -38,-72',
  red,
  line('M-140 -104L-132 -62M-116 -104L-108 -62', '#fff2c8', 8),
);
const wing = piece(
  '-14,-62 14,-66 26,-44 20,-4 -6,34 -30,48 -34,30 -26,-10',
  coat,
  line(smooth('6,-50 8,-10 -16,30', false), '#9ab4f0a0', 5),
);
const foot = piece(
  '-14,18 12,14 32,28 62,32 54,42 66,54 46,54 38,64 26,56 4,52 -12,36',
  slant('#fff0a0', '#ff9a2e 50%', '#d0500f'),
  line('M24 38L52 42M22 44L40 54', '#b8460c', 3.4),
);

/**
 * Each stream part has its joint renamed to at and its behind flag dropped, since order here comes
 * from depth; -4 puts the bubbles behind everything else. The far wing borrows the picture of the
 * near one through like, so a change to the wing shows on both sides.
 */
const parts = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  ...Object.fromEntries(
    Object.entries(wake.parts).map(([name, { joint, behind: _, ...part }]) => [name, { ...part, on: 'whole', at: joint, depth: -4 }]),
  ),
  fire: { on: 'whole', at: [-152, 36], picture: cut(fire), depth: -3 },
  farWing: { on: 'whole', at: [40, -56], like: 'wing', angle: 70, scale: 0.9, depth: -1 },
  scarfEnd: { on: 'whole', at: [-36, -82], drawing: scarfEnd, depth: -0.5 },
  body: { on: 'whole', at: [0, 24], drawing: body, depth: 1 },
  rocket: { on: 'whole', at: [0, 36], drawing: rocket, depth: 2 },
  foot: { on: 'whole', at: [0, 30], drawing: foot, depth: 2.5 },
  fin: { on: 'whole', at: [-40, 56], drawing: fin, depth: 3 },
  head: { on: 'body', at: [4, -86], drawing: head, depth: 4 },
  beak: { on: 'head', at: [54, -116], drawing: beak, depth: 4.2 },
  goggles: { on: 'head', at: [0, -140], drawing: goggles + rim, depth: 4.4 },
  eye: { on: 'head', at: look.joint, ...look, depth: 4.5 },
  scarf: { on: 'body', at: [0, -84], drawing: scarf, depth: 4.6 },
  wing: { on: 'body', at: [-20, -56], angle: -30, picture: cut(wing, [0, -56]), depth: 5 },
});

export default creature({
  ...parts,
  beat: 1.2,
  // The lags rise from whole to body to head, so the sway passes up through the rider instead of
  // moving it as one stiff piece.
  swim: (duration, beats, strength) => {
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    // Strength is left out on purpose of scale: the flame keeps pulsing between about 0.78 and
    // 1.22 however weakly the penguin swims. With 2 beats it flickers 6 times in the same
    // duration.
    const flicker = wave(duration, 0.22, { beats: beats * 3, middle: 1 });
    return {
      duration,
      bones: {
        whole: { y: wave(duration, 9 * strength, { beats }), ...turn(4, 0.2) },
        body: turn(4, 0.5),
        head: turn(5, 0.7),
        wing: turn(14, 0.1),
        farWing: turn(14, 0.2),
        scarfEnd: { ...turn(10, 0.4), scaleX: wave(duration, 0.1, { beats: beats * 2, middle: 1 }) },
        fire: { scaleX: flicker, scaleY: wave(duration, 0.14, { beats: beats * 3, lag: 0.3, middle: 1 }) },
        fin: turn(4, 0.6),
      },
    };
  },
  // The penguin salutes on its way.
  own: ({ run }) => ({
    run: together(wake.run(run), {
      bones: { wing: { angle: ease(0, 0, run * 0.3, 10, run * 0.45, -8, run * 0.55, 150, run * 0.72, 150, run * 0.84, 0, run, 0) } },
    }),
  }),
});
