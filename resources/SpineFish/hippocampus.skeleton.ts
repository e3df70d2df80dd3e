/*
 * Draws a winged sea horse with a horse's front and a fish's tail, and assembles it as a creature
 * that has a swim and no animations of its own. The tail goes through `arms`, which returns the
 * jointed `limbs` for the figure and a `swing` for the swim. The remaining parts are placed by
 * hand on `whole` or on the neck. `swim` joins the tail's swing with waves for the body, legs,
 * wings, mane and fluke.
 */
import { ball, line, lines, oval, shape, slant, smooth, tube } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { scales } from '#art/fish/marks';
import { arms } from '#art/skeletons/arms';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';

const ink = '#1a2258';
const width = 3.8;
const coat = slant('#ffffff', '#eef4ff 45%', '#9ab0e0');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const surf = slant('#fff0a0', '#ff8a3c 42%', '#d02a5a');
const piece = moulded({ ink, width, dusk: '#5a6ac0' });

/**
 * This line serves twice: `tube` makes the tail's outline from it and `arms` lays the joints along
 * it. Sharing one constant keeps the bones inside the drawing.
 */
const tailLine = '40,0,46 0,0,47 -40,0,43 -84,0,35 -128,0,26 -170,0,18 -206,0,12 -234,0,8';
const tailShape = smooth(tube(tailLine));
/**
 * The outline is a stroke of twice the width, laid down first and half covered by the tail itself.
 * The inner `moulded` therefore gets a width of 0.01, which leaves it practically no edge of its
 * own.
 */
const tail =
  line(tailShape, ink, width * 2) +
  moulded({ ink, width: 0.01 })(
    tube(tailLine),
    slant('#ffe6a0', '#ff9a4a 40%', '#d0306a'),
    scales([-240, -60], [-4, 60], 18, '#fff0b0b0'),
  ) +
  shape(smooth('-10,-36 -90,-27 -170,-12 -228,-4 -170,-6 -90,-16'), '#ffffff80');
/**
 * The ten joints lie closer together towards the tip, with gaps shrinking from 26 to 19. The fluke
 * hangs on `tail9`, which fits ten joints counted from 0, so a shorter list would take its bone
 * away. The curl changes sign along the tail, which gives it an S shape.
 */
const { limbs, swing } = arms(
  { drawing: tail, along: tailLine, ink, joints: [0, 26, 52, 78, 103, 127, 150, 172, 193, 212] },
  { tail: { on: 'whole', at: [-46, 10], angle: 20, depth: -1, curl: [6, 12, 2, -22, -40] } },
);

const chest = piece(
  '76,-96 96,-60 104,-10 92,36 58,60 8,62 -44,52 -74,30 -76,-6 -50,-34 -4,-44 24,-70 34,-104',
  coat,
  line(smooth('84,-40 92,0 74,40', false), '#9ab0e080', 7),
);
const foreleg =
  piece('22,-14 22,22 50,44 34,92 34,92 14,88 18,56 -14,36 -26,0', coat) + piece('10,82 38,88 44,112 44,112 6,108 6,108 6,94', gold);
/**
 * Neck and head are one piece and turn as one bone. The ear, mane, forelock, bridle, nose and eye
 * all hang on that bone and follow it.
 */
const neckAndHead = piece(
  '22,-50 28,-100 44,-148 72,-188 102,-206 128,-200 150,-178 184,-152 206,-134 210,-114 198,-100 176,-98 150,-104 132,-108 120,-96 112,-66 106,-28 62,-24',
  coat,
  line(smooth('134,-110 146,-126 148,-144 138,-160', false), '#9ab0e0', 4.6) +
    shape(smooth('184,-158 214,-140 216,-104 190,-92 176,-104 178,-130'), '#ffc8c870'),
);
const ear = piece('94,-196 86,-226 96,-254 96,-254 114,-230 116,-200', coat, line('M102 -204L98 -238', '#ffb0b0', 7));
const forelock = piece('90,-208 108,-224 134,-212 150,-186 150,-186 130,-192 132,-172 132,-172 112,-188 94,-192', surf);
const mane = drawFin(
  {
    root: '104,-200 30,-56',
    tips: '90,-240 50,-244 46,-218 12,-210 18,-182 -16,-166 0,-142 -30,-116 -8,-100 -26,-72 4,-60',
    rays: '#d02a5a60',
    border: '#fff6c0c0',
  },
  surf,
  ink,
  width,
);
/**
 * The gold line is narrower than the ink beneath it, which leaves a dark edge of 3 on either side.
 */
const strap = (points: string) => lines(smooth(points, false), [ink, 11], ['#ffcf3a', 5]);
const bridle =
  strap('176,-160 172,-130 180,-98') +
  strap('112,-196 126,-156 134,-112') +
  strap('130,-138 152,-136 172,-130') +
  oval(130, -138, 9, 9, ink) +
  oval(130, -138, 6, 6, ball('#ffffff', '#5ff0ff 45%', '#1a78d0'));
const harness =
  piece('28,-66 44,-74 70,-40 104,-30 106,-12 66,-18 34,-44', gold) +
  oval(72, -28, 13, 13, ink) +
  oval(72, -28, 9, 9, ball('#ffffff', '#ff5a7a 45%', '#a80838'));
const nose = line('M196 -130Q202 -130 200 -124', ink, 5) + line(smooth('208,-108 196,-110 186,-106', false), ink, 3.6);
const look = eyes(138, -172, 12, { ink, iris: '#3a8af0', skin: '#c8d6f4' });
/**
 * Drawn about its own (0,0), near the shoulder, because both wings are cut from it and placed by
 * that point. The gold shoulder piece covers the root of the fin.
 */
const wing =
  drawFin(
    {
      root: '26,-10 -14,20',
      tips: '10,-66 -30,-118 -74,-140 -70,-104 -104,-100 -88,-70 -112,-56 -84,-36 -92,-12 -50,4',
      rays: '#d02a5a60',
      border: '#fff6c0c0',
    },
    surf,
    ink,
    width,
  ) +
  piece('40,-14 30,-30 4,-28 -20,-6 -26,18 -10,30 16,22 34,4', gold) +
  oval(4, 0, 11, 11, ink) +
  oval(4, 0, 7.6, 7.6, ball('#ffffff', '#5ff0ff 45%', '#1a78d0'));
const fluke = drawFin(
  {
    root: '4,-8 4,8',
    tips: '-26,-50 -70,-78 -104,-76 -88,-44 -60,-14 -76,10 -96,40 -100,70 -62,64 -24,42',
    rays: '#d02a5a60',
    border: '#fff6c0c0',
  },
  surf,
  ink,
  width,
);

/**
 * On the neck, the depths put the mane (0.5) and ear (0.8) behind the head (1), with the nose,
 * bridle, forelock and eye in front in that order. `farLeg` borrows its picture from `leg` by
 * name, though `leg` is listed later. `eyes` returns its place as `joint`, so that is passed on as
 * `at`.
 */
const parts = figure({
  root: { at: [-30, -40] },
  whole: { on: 'root', at: [-30, -40] },
  ...limbs,
  fluke: { on: 'tail9', at: -14, picture: cut(fluke), depth: -2 },
  farWing: { on: 'whole', at: [20, -34], picture: cut(wing), scale: 0.84, angle: -14, depth: -3 },
  farLeg: { on: 'whole', at: [84, 30], like: 'leg', angle: 58, scale: 0.96, depth: -2 },
  neck: { on: 'whole', at: [58, -50], drawing: neckAndHead, depth: 1 },
  mane: { on: 'neck', at: [50, -120], drawing: mane, depth: 0.5 },
  ear: { on: 'neck', at: [102, -198], drawing: ear, depth: 0.8 },
  forelock: { on: 'neck', at: [96, -200], drawing: forelock, depth: 1.25 },
  bridle: { on: 'neck', at: [140, -150], drawing: bridle, depth: 1.2 },
  nose: { on: 'neck', at: [196, -120], drawing: nose, depth: 1.1 },
  eye: { on: 'neck', at: look.joint, ...look, depth: 1.3 },
  chest: { on: 'whole', at: [10, 0], drawing: chest, depth: 0 },
  harness: { on: 'whole', at: [70, -30], drawing: harness, depth: 2 },
  leg: { on: 'whole', at: [56, 40], angle: 22, picture: cut(foreleg), depth: 3 },
  wing: { on: 'whole', at: [0, -22], picture: cut(wing), angle: 4, depth: 4 },
});

export default creature({
  ...parts,
  beat: 1.3,
  swim: (duration, beats, strength) => {
    // Makes a swaying angle that grows with `strength`. The legs use the same size, 24, but lags
    // of 0.1 and 0.5, so they do not kick together. The far wing trails the near one by 0.05 in
    // both its turn and its stretch. At strength 1 that stretch runs from 0.77 to 1.13, around a
    // middle of 0.95.
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    return {
      duration,
      bones: {
        ...swing(duration, 6 * strength, { beats, lag: 0.08 }),
        whole: { y: wave(duration, 11 * strength, { beats, lag: 0.2 }), ...turn(4) },
        neck: turn(5, 0.3),
        mane: { ...turn(3, 0.6), scaleX: wave(duration, 0.07, { beats: beats * 2, middle: 1 }) },
        leg: turn(24, 0.1),
        farLeg: turn(24, 0.5),
        wing: { ...turn(12, 0.1), scaleY: wave(duration, 0.18, { beats, lag: 0.3, middle: 0.95 }) },
        farWing: { ...turn(12, 0.15), scaleY: wave(duration, 0.18, { beats, lag: 0.35, middle: 0.95 }) },
        fluke: turn(16, 0.9),
      },
    };
  },
});
