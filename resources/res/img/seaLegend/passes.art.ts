/*
 * Builds two shield pictures with one drawing function; a Pass holds what differs between them,
 * five colours and a finished crest. The side pieces lie behind the plate. A smaller copy of the
 * plate serves as outline, enamel and clip, so the water and the gloss stay inside the rim.
 */
import { bulge, deep } from '#art/cannons/parts';
import { jewelCrest } from '#art/chest';
import { blend, clipped, down, line, onBothSides, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { crown } from '#art/festive';
import { glint, ink, thing } from '#art/items';
import { trident } from '#art/trident';

interface Pass {
  metal: string;
  /**
   * Must be a plain hex colour, since a gradient stop of 50% is added to it.
   */
  enamel: string;
  /**
   * Needs six hex digits, because c0 is appended as the alpha: #1450b8 becomes #1450b8c0.
   */
  waves: string;
  weapon: string;
  gem: string;
  crest: string;
}

/**
 * The argument moves the outline inwards, more at the lower tip than at the sides: with 13 the
 * corner -62,-66 becomes -49,-53 and the tip goes from 92 to 72.5.
 */
const plate = (by: number) =>
  smooth(
    [
      [-62 + by, -66 + by],
      [62 - by, -66 + by],
      [66 - by, -20],
      [62 - by, 50 - by * 0.7],
      [0, 92 - by * 1.5],
      [-62 + by, 50 - by * 0.7],
      [-66 + by, -20],
    ].flatMap(([x = 0, y = 0]) => [[x, y] as const, [x, y] as const]),
  );
/**
 * T mirrors the previous control point, so the arcs swing up and down in turn. The path is left
 * open for the lines; the water's fill adds its own way round the bottom.
 */
const wave = (y: number) => `M-90 ${y}Q-75 ${y - 14} -60 ${y}T-30 ${y}T0 ${y}T30 ${y}T60 ${y}T90 ${y}`;

/** A shield with the sea king's trident. */
const pass = ({ metal, enamel, waves, weapon, gem, crest }: Pass) =>
  picture(
    170,
    210,
    place(
      0,
      8,
      onBothSides(thing('56,-34 78,-50 80,-50 76,-22 80,2 80,2 60,14', metal, 4)) +
        solid(plate(0), bulge(metal), ink, 5) +
        line(plate(13), ink, 7) +
        shape(plate(13), down(blend(enamel, '#ffffff', 0.45), `${enamel} 50%`, deep(enamel))) +
        clipped(
          plate(13),
          shape(`${wave(28)}V110H-90Z`, `${waves}c0`) +
            line(wave(28), '#ffffffc0', 4) +
            line(wave(48), '#ffffff80', 3.4) +
            shape('M-70 -70H-18L-50 90H-90Z', '#ffffff24'),
        ) +
        place(0, 29, trident(weapon, weapon, 52), { scale: 0.54 }) +
        [-52, 52].map((x) => oval(x, 40, 7.4, 7.4, ink) + oval(x, 40, 5, 5, gem) + oval(x - 1.6, 38, 1.8, 1.4, '#ffffff')).join('') +
        place(0, -72, crest),
    ) +
      glint(48, -46, 11) +
      glint(-46, 36, 8),
  );

/** The two passes of the sea legend. */
export default {
  pass_gold: pass({
    metal: '#ffbe2e',
    enamel: '#2f7ae8',
    waves: '#1450b8',
    weapon: '#ffb92a',
    gem: '#ff4a4a',
    crest: place(0, -4, crown(76)),
  }),
  pass_diamond: pass({
    metal: '#c8ecff',
    enamel: '#8a3ae8',
    waves: '#4a14a8',
    weapon: '#8ae8ff',
    gem: '#ff7ae8',
    crest: onBothSides(thing('14,0 36,-18 66,-22 66,-22 58,-8 62,2 62,2 40,10', '#f0f8ff', 4)) + jewelCrest('#5fd8ff', 27, 34),
  }),
};
