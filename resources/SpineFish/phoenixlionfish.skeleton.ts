/*
 * Builds a striped lionfish whose fins are fans of flame feathers, trailing fire and sparks. Two
 * streams supply the trail, and fan spreads groups of feathers between a first and a last
 * position. All of these are merged by name into the parts of one swimmer. The same names drive
 * the entry, in which the feathers grow in turn, so the order of the fans also sets the order of
 * that show.
 */
import { blend, down, line, oval, slant, smooth } from '#art/draw';
import { stripe } from '#art/fish/marks';
import { eyes } from '#art/skeletons/faces';
import { ease, together } from '#art/skeletons/motion';
import { fan, flame, flameFeather, tailPlume } from '#art/skeletons/plumes';
import { stream } from '#art/skeletons/stream';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#5c0a1e';
const width = 3.4;
const red = { paint: down('#ff5a3a', '#c8143a'), bow: 10, ink };

/**
 * The second number given to stripe alternates between 11 and 6, starting with 11 at the head, so
 * strong and slight stripes take turns along the body.
 */
const body = trunk({
  outline: '134,12 126,-12 102,-38 62,-56 14,-58 -34,-42 -70,-24 -98,-13 -106,0 -98,13 -70,26 -32,46 18,60 66,58 104,42 126,26',
  paint: slant('#fffdf0', '#fff0d4 45%', '#ffc8a0'),
  ink,
  dusk: '#f0603a',
  width,
  marks: [54, 34, 15, -4, -23, -42, -60, -78, -94].map((x, i) => stripe(x, i % 2 ? 6 : 11, red)).join(''),
  gloss: '104,-28 62,-46 14,-48 -40,-33 14,-35 62,-33',
});

/**
 * The flames shrink from 1.4 to 0.5 on their way back, while the sparks below grow from 0.6 to
 * 1.4.
 */
const fire = stream('fire', {
  things: [flame(30), flame(22)],
  count: 10,
  from: [-150, 0],
  way: [-270, -10],
  swing: 56,
  grow: [1.4, 0.5],
  behind: true,
  rounds: 2,
});
const sparks = stream('spark', {
  things: [oval(0, 0, 6, 6, '#ff6a1a') + oval(0, 0, 3.6, 3.6, '#fff0a0')],
  count: 6,
  from: [-60, -40],
  way: [-170, -60],
  swing: 60,
  grow: [0.6, 1.4],
  rounds: 2,
});

const ember = flameFeather('#9c1238', '#f0302e 35%', '#ff8a2a 66%', '#ffe66a');
const bright = flameFeather('#ff4a2a', '#ff9a2a 30%', '#ffd84a 62%', '#fffbd8');
/**
 * The later fans borrow the picture of tail0, the first feather of the tail fan. Renaming or
 * removing that fan would leave them without a picture. Only the tail and the plume bring drawings
 * of their own.
 */
const behind = {
  ...fan('plume', 3, { from: [[-96, -8], 160, 0.86], to: [[-96, 8], 200, 0.86], feather: tailPlume, behind: true, flap: 9, lag: 0.6 }),
  ...fan('tail', 4, { from: [[-94, -9], 138, 0.82], to: [[-94, 9], 222, 0.82], feather: ember, behind: true, flap: 9, lag: 0.5 }),
  ...fan('dorsal', 7, { from: [[60, -50], 80, 0.78], to: [[-60, -26], 144, 0.6], like: 'tail0', behind: true, flap: 6, lag: 0.1 }),
  ...fan('keel', 3, { from: [[-16, 48], 236, 0.6], to: [[-54, 32], 214, 0.5], like: 'tail0', behind: true, flap: 6, lag: 0.3 }),
  ...fan('crest', 3, { from: [[104, -34], 52, 0.34], to: [[80, -46], 84, 0.44], like: 'tail0', behind: true, flap: 7, lag: 0.2 }),
  ...fan('farWing', 3, { from: [[52, 48], 292, 0.6], to: [[36, 54], 256, 0.66], like: 'tail0', behind: true, flap: 10, lag: 0.5 }),
};
/**
 * The near wing stays apart from the other fans because it has to be spread into the parts after
 * the face and the eye.
 */
const wing = fan('wing', 6, { from: [[30, 12], 166, 0.78], to: [[36, 24], 262, 0.82], feather: bright, flap: 13, lag: 0.2 });
const feathers = Object.keys({ ...behind, ...wing });

export default swimmer({
  body,
  middle: [-50, 0],
  beat: 1.2,
  swing: 20,
  spine: '30,0 8,0 -14,0 -36,0 -58,0 -78,0',
  parts: {
    ...fire.parts,
    ...behind,
    face: { drawing: line(smooth('132,16 118,24 102,18', false), ink, 3.8), joint: [96, 10] },
    eye: eyes(94, -9, 15, { ink, iris: '#ffb02e', skin: blend('#ffe6bc', ink, 0.25), brow: '74,-32 110,-25' }),
    ...wing,
    ...sparks.parts,
  },
  own: ({ run, '1': entry }) => ({
    run: together(fire.run(run), sparks.run(run)),
    // The feathers catch fire one after the other.
    '1': {
      bones: Object.fromEntries(
        feathers.map((name, i) => {
          // Each feather starts a little after the one before. With 29 feathers and an entry of 2
          // seconds, the first grows from 0.6 to 1.2 seconds and the last from about 1.08 to 1.68.
          // The end stays below 0.85 of the entry, so the final step back to scale 1 always comes
          // later and the times keep rising.
          const [start, end] = [entry * (0.3 + (0.25 * i) / feathers.length), entry * (0.6 + (0.25 * i) / feathers.length)];
          return [name, { scaleX: ease(start, 0.25, end, 1.15, entry, 1), scaleY: ease(start, 0.5, end, 1.1, entry, 1) }];
        }),
      ),
    },
  }),
});
