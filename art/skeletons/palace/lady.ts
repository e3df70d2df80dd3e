/*
 * Draws the lady from a `Dress` and arranges her as a tree of limbs. Small functions turn the
 * colours and the level of the dress into drawings, and `limbsOf` hangs each one on its parent
 * with `on` and sorts it to the front or back with `depth`. `lady` looks up the dress of a level
 * and passes the limbs to `figure`. The parts of the body and head share coordinates that start at
 * her waist, while an arm or sleeve is drawn from its own joint.
 */
import { bentDrawing, dots, down, eachSide, line, oval, type Point, shape, slant, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { cut } from '../cut';
import { figure, type Limb } from '../figure';
import { moulded } from '../moulded';
import { at, symmetric } from '../points';
import { crowns } from './crowns';
import { gem, gold, ink, piece, thread, width } from './finery';
import { dragonPearl, halo, pearlLight, splash, whirl } from './magic';
import { type Dress, wardrobe } from './wardrobe';

// The lady of the palace, who is half a dragon. She looks at the player. Her waist is at (0,0).

const skin = slant('#fff8ee', '#ffe2cc 55%', '#ffb89c');
/**
 * Antlers, tail fin and spines share this paint, so they look the same in every dress.
 */
const coral = slant('#fff4c8', '#ffb84a 45%', '#d85a2a');
/**
 * Skin gets warm shadows and rims of its own, so that face, neck and hands look softer than cloth
 * made with `piece`.
 */
const soft = moulded({ ink, width, dusk: '#e0604a', rim: '#ffb09a80', light: '#ffffff60' });
const tress = moulded({ ink, width, rim: '#c8b0ff70', light: '#ffffff90' });

/**
 * The ears come first, so that the face covers their roots. The eyes are missing here on purpose:
 * they are the limb `gaze`, whose picture can change while the face stays.
 */
const face =
  eachSide((side) =>
    piece(at(0, 0, '38,-134 58,-158 76,-160 70,-146 78,-132 66,-126 60,-112 42,-116', side), slant('#e0fff4', '#6ae0d0 50%', '#1a8aa8')),
  ) +
  soft(symmetric('0,-184 -34,-178 -47,-150 -43,-120 -27,-98 -9,-86 0,-85'), skin) +
  eachSide((side) => oval(side * 29, -109, 9, 5, '#ff6a7a70')) +
  shape(smooth('-12,-101 -12,-101 -4,-100 0,-99 4,-100 12,-101 12,-101 6,-93 0,-91 -6,-93'), '#e0304c') +
  shape(smooth('-8,-99.6 0,-98 8,-99.6 4,-96.4 0,-95.8 -4,-96.4'), '#fff') +
  line('M-13 -102Q0 -96 13 -102', '#8a0f30', 2.2) +
  line('M0 -111L2 -108', '#d8805a', 2.4);

const eyeAt = (side: 1 | -1, iris: readonly string[]) => {
  const x = side * 20;
  // The eye is stacked from ink to white, iris, pupil and lights, each smaller than the one below.
  // The two lights use fixed offsets, -3 and 3.6, and not `side`, so the light falls from the same
  // direction in both eyes. Lash and brow do use `side` and are mirrored.
  return (
    oval(x, -130, 12, 14.6, ink) +
    oval(x, -129, 10.4, 13, '#fff') +
    oval(x, -128, 8.8, 11.6, down(...iris)) +
    oval(x, -128, 4.2, 6.4, '#1a0a2a') +
    oval(x - 3, -133.4, 3.4, 4.2, '#fff') +
    oval(x + 3.6, -121.6, 2, 2.2, '#ffffffd0') +
    line(smooth(at(x, -130, '-12,-2 -6,-13 4,-15 12,-9 20,-12', side), false), ink, 4.4) +
    line(smooth(at(x, -153, '-10,4 0,-1 12,2', side), false), '#4a2050', 3.4)
  );
};
/**
 * The brows have the same points, colour and width as in `eyeAt`. If only one of them were
 * changed, the brows would jump at each wink.
 */
const lids = eachSide(
  (side) =>
    thread(at(side * 20, -128, '-12,-2 0,6 12,-2 18,-6', side), ink, 4.4) +
    thread(at(side * 20, -153, '-10,4 0,-1 12,2', side), '#4a2050', 3.4),
);
const crosses = eachSide((side) => line(`M${side * 11} -137L${side * 28} -128L${side * 11} -119`, ink, 4.6));

/** An arm points to the right from its shoulder. It consists of the upper sleeve, and of the wide sleeve with her hand. */
const upperSleeve = ({ robe }: Dress) => piece('-10,-13 20,-15 52,-13 60,0 52,14 20,15 -10,12', slant(...robe));
/**
 * The hand is drawn first, then the lining, then the robe over both. `long` moves only the lower
 * edge: at level 3 it is 28, so the robe hangs down to 80 and the lining to 86, which leaves 6 of
 * the lining in view. The trim adds `long` as well and so stays on the edge. `robe[2]` may carry a
 * gradient stop after its colour, so only the first word is used, and 90 is added to it as
 * transparency.
 */
const wideSleeve = ({ robe, lining, trim }: Dress, long: number) =>
  soft('44,-7 62,-9 74,-14 78,-8 90,-7 92,-1 84,3 78,9 62,9 44,7', skin, line('M74 -3L91 -3', '#d8805a', 2.2)) +
  piece(`48,-12 52,0 50,14 58,${40 + long} 36,${58 + long} 14,${50 + long} -4,26 -12,6 -8,-13 20,-15`, slant(...lining)) +
  piece(
    `46,-14 42,4 36,20 42,${44 + long} 22,${52 + long} 4,${40 + long} -8,20 -13,0 -8,-13 20,-16`,
    slant(...robe),
    thread(`44,0 33,20 39,${46 + long}`, trim, 8) + thread(`8,-4 12,20 20,${44 + long}`, `${robe[2].split(' ')[0]}90`, 3.4),
  );

/**
 * Both collar bands get their ink, 15 wide, before the colours, 8.6 wide, so 3.2 of ink is left on
 * each side. The band in `trim` comes last and crosses over the other. The belt then hides their
 * ends.
 */
const torso = ({ robe, lining, trim, jewel }: Dress) =>
  soft(
    '-10,-98 10,-98 12,-80 26,-72 20,-50 0,-40 -20,-50 -26,-72 -12,-80',
    skin,
    shape(smooth('-12,-92 12,-92 8,-82 -8,-82'), '#e8806a80'),
  ) +
  piece('-36,-70 -22,-76 -10,-62 4,-44 24,-76 36,-70 40,-46 30,-18 28,4 -28,4 -30,-18 -40,-46', slant(...robe)) +
  thread('-22,-76 -12,-62 14,-26 22,-4', ink, 15) +
  thread('22,-76 12,-62 -14,-26 -22,-4', ink, 15) +
  thread('22,-76 12,-62 -14,-26 -22,-4', lining[0].split(' ')[0] ?? '', 8.6) +
  thread('-22,-76 -12,-62 14,-26 22,-4', trim, 8.6) +
  piece(symmetric('0,-20 -28,-20 -33,-4 -31,10 0,13'), gold, line('M-34 -5Q0 0 34 -5', '#b8560c', 3)) +
  gem(0, -4, 8, ...jewel);

/** Gives the skirt a soft curve. It gets wide only near the floor. */
const flow = ([x, y]: Point): Point => {
  // The part of the way from the waist, 0, to the floor, 1 at y 190. Without `Math.max` a point
  // above the waist would give a negative base, and its power of 2.4 is NaN.
  const part = Math.max(0, y) / 190;
  // The width grows from 0.84 at the waist to 1.14 at the floor, but is still only about 0.9
  // halfway. The sine pushes the skirt 13 to the right at y 76, and back to the left below y 152.
  // So (100,190) becomes about (104.8,205.2).
  return [x * (0.84 + 0.3 * part ** 2.4) + 13 * Math.sin(Math.PI * part * 1.25), y * 1.08];
};

const skirt = ({ robe, lining, trim, level }: Dress) => {
  const folds = 'M-16 10Q-34 90 -66 196M-4 10Q-10 90 -22 196M8 10Q20 90 26 196M20 10Q44 90 78 190';
  const hem = '-110,168 -70,166 -38,180 -4,166 30,180 66,164 110,166';
  // The skirt is written straight and bent as a whole, so that folds, scales and trim follow the
  // cloth. The lining lies at the back, the two robe panels over it, and the narrow front panel on
  // top.
  return bentDrawing(
    piece(
      '-28,0 28,0 46,50 70,110 104,172 86,190 56,178 26,196 -4,182 -36,196 -66,180 -98,188 -106,166 -74,110 -44,50',
      slant(...lining),
      line(folds, '#00000018', 5) + thread(hem, trim, level > 1 ? 9 : 6),
    ) +
      eachSide((side) =>
        piece(
          at(0, 0, '4,2 30,0 50,46 78,106 116,158 92,164 70,150 50,156 30,120 14,60', side),
          slant(...robe),
          (level > 1 ? scales([-120, 0], [120, 170], 17, '#ffffff48') : '') +
            thread(at(0, 0, '8,10 20,66 38,122 54,146 72,140 94,152 112,150', side), trim, 8),
        ),
      ) +
      piece(
        '-13,8 13,8 16,60 12,112 0,130 -12,112 -16,60',
        slant(...robe),
        thread('-8,14 -11,60 -8,108 0,122 8,108 11,60 8,14', trim, 3.6) + dots('0,40 0,64 0,88', trim, 8),
      ),
    flow,
  );
};

/**
 * The three numbers of each point are x, y and thickness. The white thread follows the same middle
 * line, so move both together. The start has to stay near (18,-60), where `limbsOf` cuts and hangs
 * the scarf.
 */
const scarf = ({ scarf: colours }: Dress) =>
  piece(
    tube('18,-62,8 64,-92,10 112,-78,12 130,-26,12 112,24,12 120,76,11 158,104,8 184,92,2'),
    slant(...colours),
    thread('64,-92 112,-78 130,-26 112,24 120,76 158,104', '#ffffff70', 4),
  );

/**
 * `eachSide` serves here only to draw two spines: -1 puts one at (176,104) and 1 puts one at
 * (134,140). Neither is mirrored, as `at` gets no side.
 */
const tail = ({ robe }: Dress) =>
  piece('204,26 226,-8 246,-22 246,-22 240,0 262,2 262,2 244,18 254,36 254,36 230,38 214,52', coral) +
  piece(
    tube('20,120,30 80,158,27 136,156,22 172,122,17 190,80,13 212,36,8'),
    slant('#dcfff0', `${robe[1]}`, robe[2]),
    scales([10, 10], [240, 200], 15, '#ffffff70') + thread('20,140 80,178 146,174 186,132 204,84 220,40', '#fff0b8', 12),
  ) +
  eachSide((i) => piece(at(i < 0 ? 176 : 134, i < 0 ? 104 : 140, '0,0 14,-22 36,-28 36,-28 32,-8 20,12'), coral));

const antler =
  piece(tube('0,4,7 8,-20,7 22,-40,6 24,-66,2'), coral) +
  piece(tube('12,-30,5 30,-34,4.6 42,-52,1.6'), coral) +
  piece(tube('8,-16,5 -6,-30,4 -8,-46,1.4'), coral);

const hairPaint = ({ hair }: Dress) => slant(...hair);
/**
 * `hair[2]` has to be a plain six-digit colour without a stop, because 90 is put straight behind
 * it as transparency.
 */
const strand = ({ hair }: Dress) => `${hair[2]}90`;
const mane = (dress: Dress) =>
  tress(
    '0,-204 -48,-192 -70,-154 -72,-110 -86,-64 -76,-20 -94,30 -110,60 -110,60 -74,56 -56,28 -46,60 -52,92 -52,92 -18,60 0,20 18,60 52,92 52,92 46,60 56,28 74,56 110,60 110,60 94,30 76,-20 86,-64 72,-110 70,-154 48,-192',
    hairPaint(dress),
    line(
      'M-50 -150Q-66 -70 -66 0Q-70 30 -90 50M-34 -100Q-44 -30 -40 70M50 -150Q66 -70 66 0Q70 30 90 50M34 -100Q44 -30 40 70',
      strand(dress),
      4,
    ),
  );
/**
 * Parted in the middle to leave the forehead free. At depth 7 it lies over the face and eyes and
 * under the crown.
 */
const fringe = (dress: Dress) =>
  tress(
    '0,-198 -30,-194 -54,-168 -58,-132 -54,-104 -60,-74 -52,-62 -44,-84 -46,-112 -40,-138 -24,-154 -2,-176 2,-176 24,-154 40,-138 46,-112 44,-84 52,-62 60,-74 54,-104 58,-132 54,-168 30,-194',
    hairPaint(dress),
    line('M-4 -192Q-34 -172 -50 -128M4 -192Q34 -172 50 -128M0 -196L0 -178', strand(dress), 3.4),
  ) + thread('-42,-172 -30,-182 -14,-188', '#ffffff90', 6);
/** Two loops of hair. Ladies with a crown have a high knot behind it instead. */
const knot = (dress: Dress) =>
  dress.level === 1
    ? eachSide(
        (side) =>
          tress(
            at(0, 0, '14,-188 26,-226 50,-240 70,-226 70,-200 52,-180 30,-178', side),
            hairPaint(dress),
            thread(at(0, 0, '28,-190 38,-218 54,-226 58,-208 42,-192', side), strand(dress), 4),
          ) + gem(side * 34, -188, 6, '#ffd0f0', '#e070b8'),
      )
    : tress(
        '-40,-184 -46,-220 -26,-254 0,-262 26,-254 46,-220 40,-184',
        hairPaint(dress),
        line('M-30 -190Q-26 -236 0 -258M0 -190L0 -258M30 -190Q26 -236 0 -258', strand(dress), 4),
      );

/** All her limbs, from the floor up. */
export function limbsOf(dress: Dress): Record<string, Limb> {
  const { level } = dress;
  // Extra sleeve length: 0, 14 or 28 for levels 1 to 3.
  const long = 14 * (level - 1);
  // Each limb stands after its parent. `whirl` and `splash` hang on `place` and not on `whole`, so
  // they do not tilt or shrink with her, and their alpha of 0 hides them until a gesture shows
  // them. A single number in `at` is a distance along the parent: the pearl sits at 96, just past
  // the fingertips at 92. Its light has depth 9.5 and so glows behind the hand, though it hangs on
  // the pearl. Left limbs reuse the right ones through `like`, so a change to one sleeve changes
  // both.
  return {
    root: { at: [0, 0] },
    place: { on: 'root', at: [0, 0], scale: 1.08 },
    whole: { on: 'place', at: [0, 0] },
    whirl: { on: 'place', at: [0, -10], picture: cut(whirl), depth: -10, alpha: 0 },
    tail: { on: 'whole', at: [30, 130], picture: cut(tail(dress), [30, 120]), scale: 0.78, depth: -8 },
    skirt: { on: 'whole', at: [0, 6], drawing: skirt(dress), depth: 1 },
    chest: { on: 'whole', at: [0, 4], drawing: torso(dress), depth: 2 },
    ...(level === 3 ? { halo: { on: 'chest', at: [0, -130], picture: cut(halo), depth: -9 } } : {}),
    scarf: { on: 'chest', at: [18, -60], angle: 0, picture: cut(scarf(dress), [18, -60]), depth: -6 },
    scarfLeft: { on: 'chest', at: [-18, -60], angle: 180, mirrored: true, like: 'scarf', depth: -6 },
    mane: { on: 'chest', at: [0, -160], drawing: mane(dress), depth: -3 },
    arm: { on: 'chest', at: [31, -58], angle: -34, drawing: upperSleeve(dress), depth: 3 },
    hand: { on: 'arm', at: 50, angle: 72, drawing: wideSleeve(dress, long), depth: 10 },
    armLeft: { on: 'chest', at: [-31, -58], angle: 240, mirrored: true, like: 'arm', depth: 3 },
    handLeft: { on: 'armLeft', at: 50, angle: 42, like: 'hand', depth: 10 },
    head: { on: 'chest', at: [0, -88], drawing: face, depth: 5 },
    antler: { on: 'head', at: [26, -186], angle: -8, picture: cut(antler), scale: 0.8 + level * 0.14, depth: 4.6 },
    antlerLeft: { on: 'head', at: [-26, -186], angle: 188, mirrored: true, like: 'antler', scale: 0.8 + level * 0.14, depth: 4.6 },
    knot: { on: 'head', at: [0, -186], drawing: knot(dress), depth: 4.5 },
    gaze: {
      on: 'head',
      at: [0, -128],
      drawing: eyeAt(-1, dress.iris) + eyeAt(1, dress.iris),
      shut: lids,
      caught: crosses,
      depth: 6,
    },
    fringe: { on: 'head', at: [0, -170], drawing: fringe(dress), depth: 7 },
    crown: { on: 'head', at: [0, -180], drawing: crowns[level](dress), depth: 8 },
    pearl: { on: 'hand', at: 96, angle: 0, picture: cut(dragonPearl), depth: 12 },
    light: { on: 'pearl', at: 0, picture: cut(pearlLight), depth: 9.5, alpha: 0.8 },
    ...(level === 3 ? { splash: { on: 'place', at: [0, -20], picture: cut(splash), depth: 13, alpha: 0 } } : {}),
  };
}

export const lady = (level: Dress['level']) => figure(limbsOf(wardrobe[level]));
