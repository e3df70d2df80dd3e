/*
 * Builds a manta from its own lists of pictures, bones and slots, and gives it a swimming
 * movement. The wing drawing is cut into three strips and the tail into six, each on its own bone,
 * so that a beat can travel outwards and backwards. The loops fill the shared `bones` and `slots`
 * arrays in a fixed order: parents come before their children, and later slots lie in front of
 * earlier ones.
 */
import { blend, clipped, dots, down, edge, line, type Point, palette, shade, shape, slant, smooth, tube } from '#art/draw';
import { creature } from '#art/skeletons/creature';
import { cut, slice } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { wave } from '#art/skeletons/motion';
import type { BoneSource, SlotSource } from '#engine/animation/SkeletonSource';

// The manta is seen from above. Both wings use the same pictures, mirrored.
const ink = '#06293a';
const width = 3.4;
const skin = slant('#8ff5df', '#1fb3a8 40%', '#0b5d7d');

const wingOutline = smooth('56,10 60,-18 48,-44 24,-76 -6,-106 -40,-136 -56,-142 -58,-132 -44,-104 -36,-74 -42,-46 -64,-20 -70,10');
const wing =
  line(wingOutline, ink, width * 2) +
  shape(wingOutline, skin) +
  clipped(
    wingOutline,
    shape(smooth('30,-20 14,-50 -12,-82 -34,-108 -22,-74 -26,-44 -44,-18 -8,-34'), '#d8fff060') +
      dots('-2,-54 -14,-72 8,-44 -28,-92 -30,-58 -14,-40', '#ffe27ad0', 9) +
      line('M58 -20C46 -54 0 -112 -50 -140', '#ffffffa0', 6),
  ) +
  edge(wingOutline, 'below', width, `${palette.rim}60`);

const trunkOutline = smooth('84,0 80,-22 56,-34 10,-30 -40,-20 -78,-8 -90,0 -78,8 -40,20 10,30 56,34 80,22');
const trunk =
  line(trunkOutline, ink, width * 2) +
  shape(trunkOutline, down('#6fe6d2', '#27b9ac 45%', '#0f7f90')) +
  clipped(trunkOutline, dots('30,0 10,0 -10,0 -30,0 -50,0', '#ffe27ae0', 11) + line('M40 -40Q24 -18 34 0Q24 18 40 40', '#0b5d7d70', 4)) +
  shape(trunkOutline, shade(ink)) +
  shape(smooth('74,-14 50,-27 8,-24 -50,-13 8,-16 52,-18'), '#ffffff80');

const hornOutline = smooth('66,-30 84,-38 108,-34 116,-22 112,-16 98,-22 82,-14');
const horn = line(hornOutline, ink, width * 2) + shape(hornOutline, skin);

const tailShape = tube('-70,0,8 -110,0,5 -160,0,3.4 -206,0,1');
const tail = line(smooth(tailShape), ink, width * 2) + shape(smooth(tailShape), down('#6fe6d2', '#0f7f90'));
const tailJoints = [-74, -96, -118, -140, -162, -184];

const shoulder: Point = [0, 0];
const wrist: Point = [0, -58];
const tip: Point = [-20, -96];
const look = eyes(62, -25, 9.5, { ink, iris: '#ffd23c', skin: blend('#27b9ac', ink, 0.2) });

/**
 * The wing is cut at the y of `wrist` and `tip`: from 99 to -58, from -58 to -96, and from there
 * outwards, with -999 lying beyond the drawing. Neighbouring strips share a border, so moving a
 * joint moves both cuts.
 */
const pictures: Record<string, string> = {
  trunk: cut(trunk, shoulder),
  wing: slice(wing, shoulder, wrist[1], 99, true),
  wingMiddle: slice(wing, wrist, tip[1], wrist[1], true),
  wingTip: slice(wing, tip, -999, tip[1], true),
  horn: cut(horn, [72, -26]),
  eye: cut(look.drawing, look.joint),
  eyeShut: cut(look.shut, look.joint),
  eyeCaught: cut(look.caught, look.joint),
};
const bones: BoneSource[] = [{ name: 'root' }, { name: 'whole', parent: 'root' }];
const slots: SlotSource[] = [];

// Bone positions are relative to the parent: the first tail bone sits at -74, the next at -96 + 74
// = -22. `unshift` reverses the slots, so sections nearer the body cover those behind them.
tailJoints.forEach((x, i) => {
  const name = `tail${i}`;
  pictures[name] = slice(tail, [x, 0], tailJoints[i + 1] ?? -999, x);
  bones.push(i === 0 ? { name, parent: 'whole', x } : { name, parent: `tail${i - 1}`, x: x - (tailJoints[i - 1] ?? 0) });
  slots.unshift({ name, bone: name, picture: name });
});
for (const side of ['Left', 'Right']) {
  const hang = (name: string, parent: string, [x, y]: Point, picture: string) => {
    bones.push({ name, parent, x, y });
    slots.push({ name, bone: name, picture });
  };
  // One set of pictures serves both wings, since a `scaleY` of -1 flips what hangs on the right
  // side bone.
  bones.push({ name: `side${side}`, parent: 'whole', scaleY: side === 'Left' ? 1 : -1 });
  hang(`horn${side}`, `side${side}`, [72, 26], 'horn');
  bones.push({ name: `wing${side}`, parent: `side${side}` });
  // Drawings count y downwards and bones upwards, hence the changed signs. The middle lies 58 out
  // from the wing bone and the tip another 38 out and 20 back, which gives -20, 96 for the drawn
  // point -20, -96.
  bones.push({ name: `middle${side}`, parent: `wing${side}`, y: -wrist[1] });
  hang(`tip${side}`, `middle${side}`, [tip[0] - wrist[0], wrist[1] - tip[1]], 'wingTip');
  slots.push(
    { name: `middle${side}`, bone: `middle${side}`, picture: 'wingMiddle' },
    { name: `wing${side}`, bone: `wing${side}`, picture: 'wing' },
  );
}
slots.push({ name: 'trunk', bone: 'whole', picture: 'trunk' });
for (const [name, y] of [
  ['eye', 25],
  ['eyeBelow', -25],
] as const) {
  bones.push({ name, parent: 'whole', x: 62, y });
  slots.push({ name, bone: name, picture: 'eye' });
}

export default creature({
  pictures,
  bones,
  slots,
  beat: 1.6,
  // At strength 1 the inner wing scales between 0.78 and 1.06 and the tip between 0.75 and 1.15,
  // on top of what its parents do. The wing angles ignore `strength`, so a weak swim keeps its
  // sway. Both sides get the same values, and the side bones mirror them.
  swim: (duration, beats, strength) => {
    const moves: Record<string, object> = { whole: { x: wave(duration, 5 * strength, { beats }) } };
    for (const side of ['Left', 'Right']) {
      // A wing that beats up and down looks shorter from above. Its tip follows later.
      moves[`wing${side}`] = {
        scaleY: wave(duration, 0.14 * strength, { beats, middle: 0.92 }),
        angle: wave(duration, 3, { beats, lag: 0.2 }),
      };
      moves[`middle${side}`] = {
        scaleY: wave(duration, 0.16 * strength, { beats, lag: 0.12, middle: 0.94 }),
        angle: wave(duration, 3, { beats, lag: 0.3 }),
      };
      moves[`tip${side}`] = {
        scaleY: wave(duration, 0.2 * strength, { beats, lag: 0.24, middle: 0.95 }),
        angle: wave(duration, 5, { beats, lag: 0.4 }),
      };
      moves[`horn${side}`] = { angle: wave(duration, 6, { beats, lag: 0.5 }) };
    }
    // Swing and delay grow towards the end, from 4 with no lag to 11.5 with a lag of 0.7, so a
    // wave runs down the tail.
    tailJoints.forEach((_, i) => {
      moves[`tail${i}`] = { angle: wave(duration, 4 + 1.5 * i, { beats, lag: 0.14 * i }) };
    });
    return { duration, bones: moves };
  },
});
