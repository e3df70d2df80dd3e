/*
 * Draws two round badges that share one design and differ in colours, word and extra drawings.
 * `badge` stacks the layers from back to front: `behind`, the wavy metal edge, the enamel disc
 * with the rabbit, `above`, and finally the ribbon with the word. The caller supplies the words,
 * and the second badge alone has wings and a crown.
 */
import { deep } from './cannons/parts';
import { ball, blend, down, onBothSides, oval, type Point, picture, place, shape, smooth } from './draw';
import { moonRabbit } from './effects/emblems/animals';
import { crown, plate, tail } from './festive';
import { glint, ink } from './items';
import { text } from './text';
import { feather } from './windows/ornaments';

/**
 * What sets one badge apart from another. The colours must be in a form to which `blend` and
 * `deep` can be applied, since the lighter and darker shades are derived from them.
 */
interface Rank {
  metal: string;
  enamel: string;
  ribbon: string;
  /** Drawings behind and above the badge. */
  behind?: string;
  /**
   * Painted before the ribbon, so the ribbon covers it wherever they meet.
   */
  above?: string;
}

/** The outline of a mooncake, with waves along its edge. */
const fluted = (reach: number) =>
  smooth(
    Array.from({ length: 72 }, (_, i): Point => {
      const turn = (i / 72) * 2 * Math.PI;
      // The cosine runs through 12 waves in 72 points, 6 points to a wave. The radius swings
      // between 0.915 and 1.005 of `reach`, so for 89 it lies between about 81.4 and 89.4.
      const r = reach * (0.96 + 0.045 * Math.cos(turn * 12));
      // The first point is straight up, on the crest of a wave, and the others follow clockwise.
      return [Math.sin(turn) * r, -Math.cos(turn) * r];
    }),
  );

/**
 * The ink shapes are slightly larger than the coloured ones over them, 89 to 84 and 67 to 63, and
 * what sticks out is the outline. The ribbon's tails use the darker `deep(ribbon)` and come before
 * the plate, so they seem to hang behind it.
 */
const badge = ({ metal, enamel, ribbon, behind = '', above = '' }: Rank, word: string) =>
  picture(
    300,
    250,
    place(
      0,
      8,
      behind +
        shape(fluted(89), ink) +
        shape(fluted(84), ball('#ffffff', `${metal} 50%`, deep(metal))) +
        oval(0, 0, 67, 67, ink) +
        oval(0, 0, 63, 63, ball(blend(enamel, '#ffffff', 0.5), `${enamel} 55%`, deep(enamel))) +
        place(0, -1, moonRabbit, { scale: 1.16 }) +
        above +
        place(0, 74, onBothSides(place(86, 8, tail(42, 18, deep(ribbon)))) + plate(102, 24, ribbon)) +
        place(0, 68, text(word, { size: 34, room: 176 }, { fill: down('#ffffff', '#fff2b0'), ink, outline: 0.1 })) +
        glint(-56, -50, 12),
    ),
  );

/**
 * Four feathers fan out from the point 64,0, from -42 to 18 degrees, with sizes falling from 72 to
 * 45. That point lies inside the badge's edge, so the badge hides the joint when this is used as
 * `behind`.
 */
const wing = [-42, -22, -2, 18].map((angle, i) => place(64, 0, feather(72 - i * 9), { angle })).join('');

/** The badges of the moon festival's pass, for players who have bought its first or its second track. */
export const ceremonyBadges = (deluxe: string, supreme: string) => ({
  iconhhtd: badge({ metal: '#b8c8ea', enamel: '#3a6ae0', ribbon: '#3f7af0' }, deluxe),
  iconzztd: badge(
    { metal: '#ffc22e', enamel: '#8a3ae0', ribbon: '#e0302e', behind: onBothSides(wing), above: place(0, -88, crown(84)) },
    supreme,
  ),
});
