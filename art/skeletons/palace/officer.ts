/*
 * Assembles the skeleton of an armoured figure from a set of colours, a head, a helmet and the
 * things he holds. The tones become paints first, then the head is drawn with the figure's own
 * pen, and figure turns the table of limbs into parts that hang on each other. The extra eye
 * pictures join those parts before creature receives them together with the movements. The
 * movements address bones by the limb names, so a limb that is renamed or made optional must
 * change in the table and in the movements alike.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { ball, bentDrawing, line, lines, oval, type Point, slant, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { creature } from '../creature';
import { cut } from '../cut';
import { eyes } from '../faces';
import { figure } from '../figure';
import { ease, wave } from '../motion';
import { moulded } from '../moulded';
import { at, symmetric } from '../points';
import { upright } from '../upright';
import { type Head, type Piece, pearl } from './heads';
import { helmets } from './helmets';

/**
 * The middle tone gets a stop appended, as in "#6ac860 42%", so it can't carry one of its own. The
 * dusk tone gets two digits of opacity appended in places, so it has to be written as #rrggbb.
 */
type Tones = readonly [light: string, middle: string, dusk: string];

interface Officer {
  /**
   * A function and not a finished drawing, because the head has to be drawn with the pen and ink
   * of the officer who wears it.
   */
  head: (piece: Piece, ink: string) => Head;
  /**
   * Written as #rrggbb, since the finger lines append an opacity to it.
   */
  ink: string;
  /** The colours of the armour, of the cloth under it, and of the sash that floats around him. */
  plate: Tones;
  cloth: Tones;
  sash: Tones;
  /**
   * A key of the table of helmets, so a name without an entry doesn't compile.
   */
  helmet: keyof typeof helmets;
  /**
   * A finished drawing whose grip is at (0,0), since it is hung and turned at the hand.
   */
  weapon: string;
  /** How far the weapon leans to the left, in degrees. */
  lean?: number;
  /**
   * The thing in the other hand. Without it that arm is drawn differently, with its fist at the
   * belt.
   */
  other?: string;
  /** Whether he wears a cape in the colours of the cloth, as commanders do. */
  cape?: boolean;
  beat?: number;
}

const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const tones = ([light, middle, dusk]: Tones) => slant(light, `${middle} 42%`, dusk);

/** An officer of the palace: a sea creature in armour that stands on a wave. He looks at the player. */
export function officer({
  head,
  ink,
  plate,
  cloth,
  sash,
  helmet,
  weapon,
  lean = 6,
  other,
  cape = false,
  beat = 1.8,
}: Officer): SkeletonSource {
  const width = 3.8;
  const piece = moulded({ ink, width });
  const [metal, fabric, ribbon] = [tones(plate), tones(cloth), tones(sash)];
  // The head gives a single eye, as its centre and radius. The other one comes from the same
  // numbers with x negated, so both stand equally far from the middle.
  const {
    behind = '',
    face,
    eyes: [eyeX, eyeY, r],
    iris,
    beard = '',
  } = head(piece, ink);
  // The eyes take the dusk tone of the armour as their skin, so new armour colours change the eyes
  // too.
  const look = { ink, iris, skin: plate[2] };
  // Each brow falls by 8 towards the nose, which gives the stern look. With an eye at (20,-10) and
  // radius 10, the left brow runs from (-34,-25) to (-10,-17) and the right one mirrors it.
  const [left, right] = [
    eyes(-eyeX, eyeY, r, { ...look, brow: `${-eyeX - r - 4},${eyeY - r - 5} ${-eyeX + r},${eyeY - r + 3}` }),
    eyes(eyeX, eyeY, r, { ...look, brow: `${eyeX - r},${eyeY - r + 3} ${eyeX + r + 4},${eyeY - r - 5}` }),
  ];
  // The joints of the eyes are in the head's own coordinates, with the neck at 0. This lifts them
  // by the same 64 as the face, so the two numbers must change together.
  const up = ([x, y]: Point): Point => [x, y - 64];

  // The points mirror each other around x = 0, and the third number is the thickness: 3 at both
  // ends and 13 at the top. A change on one side needs its twin on the other.
  const loop = tube(
    '134,66,3 112,84,7 100,60,10 120,28,11 122,-18,11 112,-84,12 66,-146,12 0,-168,13 -66,-146,12 -112,-84,12 -122,-18,11 -120,28,11 -100,60,10 -112,84,7 -134,66,3',
  );
  const skirt = '-44,8 44,8 62,50 74,96 40,104 0,100 -40,104 -74,96 -62,50';
  // The box of scales follows x and is a little larger than the plate, so that the pattern reaches
  // its edges. For x = -34 it spans -58 to -10.
  const strap = (x: number) =>
    piece(at(x, 0, '-17,10 17,10 20,44 20,66 0,74 -20,66 -20,44'), metal, scales([x - 24, x + 24], [8, 76], 11, `${plate[2]}a0`));
  // All points are multiples of size, so a curl keeps its shape at any size. With size 16 at
  // (-74,114) it starts at (-90,122) and winds in to (-74,110.8). A side of -1 mirrors it.
  const curl = (x: number, y: number, size: number, side = 1) =>
    line(
      smooth(
        at(
          x,
          y,
          `${-size},${size * 0.5} ${-size * 0.7},${-size * 0.5} 0,${-size * 0.8} ${size * 0.6},${-size * 0.2} ${size * 0.3},${size * 0.4} ${-size * 0.2},${size * 0.2} 0,${-size * 0.2}`,
          side,
        ),
        false,
      ),
      '#ffffffd0',
      5,
    );
  // The plate and its trim are mirrored by at, but pearl only takes a centre, so its x is
  // multiplied by side here. The arms add the pad last, so that it covers the top of the sleeve.
  const pad = (side: number) =>
    piece(
      at(0, 0, '28,-62 50,-72 76,-60 86,-38 72,-22 62,-30 44,-28 30,-40', side),
      metal,
      line(smooth(at(0, 0, '40,-54 58,-56 74,-42', side), false), '#ffe27a', 4),
    ) + pearl(side * 57, -46, 6, ink, sash[1], sash[2]);
  /** An arm up to the hand, with its bracer. */
  const sleeve = (along: string, bracer: string) =>
    piece(tube(along), fabric) + piece(tube(bracer), metal, line(smooth(tube(bracer), false), '#ffe27a', 3));
  // The two short lines part the fingers. They reach from the left edge to the middle, so the
  // fingers are on the left for either hand.
  const fist = (x: number, y: number) =>
    piece(at(x, y, '-13,-6 -4,-15 9,-13 14,-2 10,11 -3,14 -13,7'), gold) +
    line(`M${x - 12} ${y - 4}L${x} ${y - 4}M${x - 12} ${y + 3}L${x} ${y + 3}`, `${ink}b0`, 2.6);
  // The weapon and the fist share the first point, so the weapon turns in the grip. The second
  // point is used only when he holds something in the other hand.
  const [hand, shield]: [Point, Point] = [
    [-104, -50],
    [100, -14],
  ];

  // Depth decides what covers what, independent of what a limb hangs on. The fist (8) closes over
  // the weapon (7), and the mane hangs on the head (9) but lies at 2.5, behind the chest (3). The
  // chest also overlaps the top of the skirt, which hides the seam when the two turn by different
  // amounts. Optional limbs are spread in, so that without them there is no key at all.
  const parts = figure({
    root: { at: [0, -74] },
    whole: { on: 'root', at: [0, -74] },
    sash: { on: 'whole', at: [0, -40], drawing: piece(loop, ribbon), depth: -5 },
    ...(cape
      ? {
          cape: {
            on: 'whole',
            at: [0, -56],
            drawing: piece(
              '-40,-66 40,-66 66,-20 92,40 118,92 118,92 92,88 84,106 84,106 54,96 30,112 0,100 -30,112 -54,96 -84,106 -84,106 -92,88 -118,92 -118,92 -92,40 -66,-20',
              fabric,
              line('M-40 -50L-84 100M-22 -50L-40 110M22 -50L40 110M40 -50L84 100', `${cloth[2]}b0`, 6) +
                line(smooth('-122,80 -90,74 -56,84 -30,98 0,88 30,98 56,84 90,74 122,80', false), '#ffe27a', 6),
            ),
            depth: -2,
          },
        }
      : {}),
    wave: {
      on: 'whole',
      at: [0, 112],
      drawing:
        piece(
          '-104,120 -96,98 -72,94 -54,104 -40,88 -14,86 0,98 16,84 46,86 56,102 74,92 98,98 106,118 84,134 40,130 0,138 -40,130 -84,136',
          slant('#ffffff', '#8fe6ff 40%', '#2a86d8'),
        ) +
        curl(-74, 114, 16) +
        curl(-24, 108, 18) +
        curl(30, 106, 18, -1) +
        curl(78, 114, 15, -1),
      depth: 2,
    },
    skirt: {
      on: 'whole',
      at: [0, 10],
      drawing:
        [-24, 24]
          .map((x) => piece(at(x, 0, '-14,84 14,84 16,106 20,116 -20,116 -16,106'), slant('#8a6a8a', '#4a2a4a 50%', '#2a1230')))
          .join('') +
        piece(
          skirt,
          fabric,
          line('M-20 20L-34 110M20 20L34 110M0 20L0 110', `${cloth[2]}90`, 5) +
            line(smooth('-78,88 -40,96 0,92 40,96 78,88', false), '#ffe27a', 6),
        ) +
        strap(-34) +
        strap(34) +
        piece('-14,12 14,12 18,60 0,84 0,84 -18,60', ribbon, line('M-8 20L-10 58L0 72L10 58L8 20', '#ffe27a', 4)),
      depth: 1,
    },
    chest: {
      on: 'whole',
      at: [0, 10],
      drawing:
        piece(symmetric('0,-70 -30,-68 -50,-54 -50,-24 -40,4 -40,20 0,26'), metal, scales([-54, 54], [-70, 26], 12, `${plate[2]}80`)) +
        piece(symmetric('0,-72 -28,-70 -30,-56 -12,-44 0,-42'), ribbon) +
        lines('M-40 -44L-14 -20M40 -44L14 -20M-40 4L-14 -8M40 4L14 -8', [ink, 12], ['#ffcf3a', 5.4]) +
        oval(0, -15, 23, 23, ink) +
        oval(0, -15, 19.4, 19.4, ball('#fffbd0', '#ffcf3a 50%', '#c4640f')) +
        oval(0, -15, 13, 13, ball('#ffffff', `${sash[0]} 40%`, sash[2])) +
        oval(-5, -21, 4, 3, '#fff') +
        piece(symmetric('0,4 -42,0 -44,16 0,24'), gold) +
        pearl(0, 12, 10, ink, sash[0], sash[1]),
      depth: 3,
    },
    ...(other
      ? {
          otherArm: {
            on: 'whole',
            at: [44, -42],
            drawing: sleeve('44,-42,16 68,-12,15 92,-14,12', '76,-14,15 92,-14,15') + pad(1),
            depth: 4,
          },
          other: { on: 'otherArm', at: shield, picture: cut(other), scale: 1.1, depth: 5 },
        }
      : {
          // He rests his hand on his belt.
          otherArm: {
            on: 'whole',
            at: [44, -42],
            drawing: sleeve('44,-42,16 82,-22,15 84,0,14 58,12,11', '82,2,15 66,10,14') + fist(50, 14) + pad(1),
            depth: 4,
          },
        }),
    arm: { on: 'whole', at: [-44, -42], drawing: sleeve('-44,-42,16 -72,-24,15 -98,-44,12', '-80,-30,15 -94,-42,15') + pad(-1), depth: 6 },
    weapon: { on: 'arm', at: hand, angle: lean, drawing: weapon, depth: 7 },
    fist: { on: 'arm', at: hand, drawing: fist(...hand), depth: 8 },
    head: { on: 'whole', at: [0, -64], drawing: moved(face, -64), scale: 1.28, depth: 9 },
    ...(behind ? { mane: { on: 'head', at: [0, -108], drawing: moved(behind, -64), depth: 2.5 } } : {}),
    eye: { on: 'head', at: up(left.joint), picture: cut(left.drawing, left.joint), depth: 10 },
    eyeRight: { on: 'head', at: up(right.joint), picture: cut(right.drawing, right.joint), depth: 10 },
    ...(beard ? { beard: { on: 'head', at: [0, -76], drawing: moved(beard, -64), depth: 10.5 } } : {}),
    helmet: { on: 'head', at: [0, -138], picture: cut(helmets[helmet](piece, metal, ribbon, ink)), depth: 11 },
  });
  // The shut and caught eyes are cut at the same joint as the open one, so that a change of
  // picture doesn't shift the eye.
  parts.pictures.eyeShut = cut(left.shut, left.joint);
  parts.pictures.eyeCaught = cut(left.caught, left.joint);
  parts.pictures.eyeRightShut = cut(right.shut, right.joint);
  parts.pictures.eyeRightCaught = cut(right.caught, right.joint);

  return creature({
    ...parts,
    beat,
    // Strength scales the turns and the bobbing but not the stretching of the cloth, which swings
    // around 1, the unchanged size. The optional bones repeat the conditions of the limb table, so
    // that no movement is given to a limb that isn't there.
    swim: (duration, beats, strength) => {
      // A larger lag makes a part follow later: the head (0.5) trails the chest (0.2), and the
      // beard (0.8) trails the head.
      const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
      return {
        duration,
        bones: {
          whole: { y: wave(duration, 8 * strength, { beats }), ...turn(2.4, 0.15) },
          wave: { scaleX: wave(duration, 0.05, { beats, middle: 1 }), ...turn(2, 0.3) },
          sash: { ...turn(6, 0.3), scaleX: wave(duration, 0.07, { beats, lag: 0.6, middle: 1 }) },
          ...(cape ? { cape: { ...turn(4, 0.5), scaleX: wave(duration, 0.07, { beats, lag: 0.3, middle: 1 }) } } : {}),
          skirt: { ...turn(5, 0.4), scaleX: wave(duration, 0.03, { beats, middle: 1 }) },
          chest: turn(1.5, 0.2),
          head: turn(4, 0.5),
          ...(beard ? { beard: { ...turn(4, 0.8), scaleY: wave(duration, 0.05, { beats, lag: 0.3, middle: 1 }) } } : {}),
          ...(behind
            ? { mane: { scaleX: wave(duration, 0.04, { beats, middle: 1 }), scaleY: wave(duration, 0.04, { beats, middle: 1 }) } }
            : {}),
          arm: turn(7, 0.1),
          weapon: turn(5, 0.35),
          otherArm: turn(7, 0.6),
        },
      };
    },
    // The run stands after the spread, so it replaces one from upright. Its numbers are pairs of
    // time and angle that begin and end at 0, so it joins the rest pose. With a run of 5, the arm
    // goes from -24 at 3.0 to 22 at 3.4, while the weapon on it turns from 12 to 40 and sharpens
    // the blow.
    own: ({ run, ...others }) => ({
      ...upright()({ run, ...others }),
      // Now and then he raises his weapon and lets it fall.
      run: {
        bones: {
          arm: { angle: ease(0, 0, run * 0.2, 6, run * 0.4, -5, run * 0.5, 6, run * 0.6, -24, run * 0.68, 22, run * 0.78, 16, run, 0) },
          weapon: { angle: ease(0, 0, run * 0.25, 5, run * 0.5, 0, run * 0.6, 12, run * 0.68, 40, run * 0.78, 34, run, 0) },
          chest: { angle: ease(0, 0, run * 0.25, 2, run * 0.5, -1, run * 0.6, -4, run * 0.69, 5, run * 0.8, 4, run, 0) },
        },
      },
    }),
  });
}

/** Moves a drawing down. Heads are drawn around their neck. */
const moved = (drawing: string, down: number) => bentDrawing(drawing, ([x, y]) => [x, y + down]);
