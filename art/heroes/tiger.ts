/*
 * Builds the skeleton of a white tiger as a cub or half-grown. Both ages share the body, paws,
 * ears and head; the age chooses between scarf and armour, between shell and crest, and sets the
 * brows. The drawings are made first as strings in the coordinates of the whole figure, and `hero`
 * then joins them to limbs with the eyes and a gesture in which the raised paw waves.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { eachSide, line, oval, type Point, smooth } from '../draw';
import { ease } from '../skeletons/motion';
import { at, symmetric } from '../skeletons/points';
import { brokenShell } from './egg';
import { eyesOf, laugh } from './face';
import { alsoNamed, hero } from './hero';
import { band, bead, pieces, ribbon } from './piece';

const ink = '#1e2450';
const [fur, dark, blue, gold, rose] = ['#f8fbff', '#4a5488', '#3f9af0', '#ffc23a', '#ff9ab8'];
const draw = pieces(ink);
/** Stripes on both sides that get thinner from the edge inwards. */
const stripes = (places: readonly (readonly [number, number, number, number])[]) =>
  eachSide((side) =>
    places
      .map(([x, y, inwards, drop]) =>
        line(`M${side * x} ${y}Q${side * (x - inwards * 0.5)} ${y + drop * 0.2} ${side * (x - inwards)} ${y + drop}`, dark, 9),
      )
      .join(''),
  );

/** The white tiger: with the age 1 a cub that still sits in its shell, with 2 half-grown and with armour. */
export function tiger(age: 1 | 2): SkeletonSource {
  // The ribbon starts at the joint of the limb, and the dark tip comes last to cover its other
  // end.
  const tail =
    ribbon('56,-24 104,-22 132,-58 118,-98 138,-120', fur, 20, ink) +
    line('M104 -34L110 -12M124 -50L142 -48M112 -86L132 -80', dark, 8) +
    draw('118,-108 130,-136 150,-136 156,-116 138,-102', dark, '', 3.8);
  // The stripes start outside the outline and are cut off at its edge. The first one on the right
  // runs from (80,-110) to (46,-104), while the trunk is only about 73 wide there, so its outer
  // end is hidden. The feet come after the trunk and cover its lower edge.
  const body =
    draw(
      symmetric('0,-176 -46,-166 -72,-118 -78,-60 -62,-6 -24,4 0,4'),
      fur,
      stripes([
        [80, -110, 34, 6],
        [84, -82, 32, 4],
        [84, -54, 28, 2],
      ]),
    ) +
    eachSide((side) =>
      draw(
        at(0, 0, '26,-26 58,-30 82,-14 84,4 68,12 36,12 22,0', side),
        fur,
        [40, 54, 68].map((x) => line(`M${side * x} 12L${side * x} 1`, ink, 3.4)).join(''),
      ),
    );
  const scarf = draw(symmetric('0,-122 -36,-132 -66,-158 -70,-142 -42,-112 0,-100'), blue, '', 3.8) + bead(0, -112, 11, gold, ink);
  // The golden band reaches 80 to each side although the armour is only 66 wide, so that it runs
  // right up to the edge, where it is cut off. Its curve sags by 22 in the middle, half of the
  // default bow of 44.
  const armour =
    draw(
      symmetric('0,-150 -34,-160 -66,-150 -64,-104 -44,-64 0,-48'),
      blue,
      line('M-66 -100Q0 -70 66 -100M-40 -66Q0 -46 40 -66', gold, 6) + band(80, -160, 12, gold, ink),
    ) + bead(0, -106, 15, gold, ink);
  // A raised paw shows its pad, a lowered one its toes. The marks multiply each x by the side
  // themselves, because they are plain paths that `at` doesn't mirror.
  const paw = (side: number, up: boolean) =>
    up
      ? draw(
          at(0, 0, '46,-144 74,-148 104,-168 116,-188 140,-194 150,-176 138,-148 108,-120 74,-108 52,-112', side),
          fur,
          oval(side * 131, -176, 9, 8, rose) + line(`M${side * 84} -152L${side * 90} -134M${side * 100} -162L${side * 110} -146`, dark, 8),
        )
      : draw(
          at(0, 0, '44,-140 68,-138 82,-104 80,-66 86,-46 76,-30 50,-30 42,-46 48,-70 46,-106', side),
          fur,
          line(`M${side * 84} -110L${side * 64} -106M${side * 86} -88L${side * 66} -86`, dark, 8) +
            [54, 66].map((x) => line(`M${side * x} -30L${side * x} -41`, ink, 3.4)).join(''),
        );
  // Kept apart from the head so that the gesture can squash them briefly. Their joint lies near
  // their base, which keeps them seated on the head meanwhile.
  const ears = eachSide((side) =>
    draw(at(0, 0, '34,-280 52,-320 84,-332 102,-304 94,-262', side), fur, line(smooth(at(0, 0, '66,-284 78,-316', side), false), rose, 24)),
  );
  // The order matters here: the white muzzle covers the upper part of the laughing mouth, and the
  // nose lies on the muzzle.
  const head =
    draw(
      symmetric('0,-304 -48,-296 -84,-254 -92,-206 -102,-188 -80,-176 -58,-162 -24,-154 0,-152'),
      fur,
      stripes([
        [92, -238, 28, 4],
        [96, -212, 26, 2],
      ]) + line('M0 -306L0 -272M-24 -304Q-20 -290 -16 -280M24 -304Q20 -290 16 -280M-12 -264L12 -264', dark, 8),
    ) +
    laugh(0, -186, 18, 15, ink) +
    draw(symmetric('0,-204 -16,-210 -36,-202 -38,-186 -20,-178 0,-184'), '#ffffff', '', 3.8) +
    draw(symmetric('0,-216 -13,-215 -12,-206 0,-198'), rose, '', 3.4) +
    eachSide((side) => oval(side * 58, -192, 11, 7, '#ff7a9a80'));
  // Worn by the older tiger only, where it takes the place of the cub's shell. Its tip rises to
  // -322, above the top of the head at -304.
  const crest = draw('0,-322 12,-300 26,-288 16,-268 0,-258 -16,-268 -26,-288 -12,-300', gold, '', 3.8) + bead(0, -283, 8, '#4fd8ff', ink);

  // The right arm is the raised one, so it alone waves, between -22 and 12 degrees, and returns to
  // 0 at 5.7. In the limbs that depend on the age, `as Point` is needed because a pair inside such
  // a spread would otherwise be typed as a list of numbers.
  const skeleton = hero({
    eyes: eyesOf({ at: [0, -228], apart: 36, r: 15, ink, iris: '#2f9af0', brow: age > 1 ? 7 : 0, stern: 2, browColour: dark }),
    limbs: {
      tail: { at: [56, -24], drawing: tail, depth: -4, sway: 6, lag: 0.3 },
      trunk: { at: [0, 0], drawing: body },
      collar: { at: [0, -110], drawing: age > 1 ? armour : scarf, depth: 1 },
      armLeft: { at: [-54, -132], drawing: paw(-1, false), depth: 2, sway: 1 },
      armRight: { at: [54, -130], drawing: paw(1, true), depth: 2, sway: 3, lag: 0.7 },
      ears: { on: 'head', at: [0, -280], drawing: ears, depth: 2 },
      head: { at: [0, -166], drawing: head, depth: 4 },
      ...(age > 1
        ? { crest: { on: 'head', at: [0, -280] as Point, drawing: crest, depth: 6 } }
        : { shell: { on: 'whole', at: [0, 0] as Point, drawing: brokenShell(ink, blue), depth: 7 } }),
    },
    looks: [[1.9], [3.6], [4.7, 6]],
    gesture: {
      bones: {
        armRight: { angle: ease(4.3, 0, 4.6, -22, 4.85, 12, 5.1, -22, 5.35, 12, 5.7, 0) },
        ears: { scaleY: ease(2.5, 1, 2.6, 0.82, 2.75, 1.06, 2.9, 1) },
      },
    },
  });
  return alsoNamed(skeleton, { animation: 'idle' });
}
