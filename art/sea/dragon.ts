/*
 * Draws a dragon as a stack of separate bands with a head on top. Only the parts in front of the
 * pillar exist, so the pillar has to be painted before them. The gaps between the bands look like
 * the body passing behind it.
 */
import { across, blend, clipped, down, line, lines, oval, place, shape, short } from '../draw';
import type { Tones } from './ground';

/** A dragon around a pillar of this width. Its head is at the top and looks to the right. `crest` is the colour of its mane. */
export function coiledDragon(width: number, turns: number, tones: Tones, crest: string) {
  // The distance between two turns. For a width of 100 it is 120, while one band climbs only about
  // 50 from right to left.
  const rise = width * 1.2;
  // Each band sticks out 5 beyond the pillar on both sides. They thicken towards the head: three
  // turns get 15, 19 and 23.
  const coils = Array.from({ length: turns }, (_, i) => place(0, -i * rise, coil(width / 2 + 5, 15 + i * 4, tones, crest)));
  // The head is drawn for a pillar 58 wide, so a width of 116 doubles it.
  return coils.join('') + place(width * 0.1, -turns * rise - 4, head(tones, crest), { scale: width / 58 });
}

/** The visible part of one turn around the pillar, from the right side to the left. */
function coil(r: number, thick: number, { light, colour, dark }: Tones, crest: string) {
  // Returns the curve without its first command, so that callers can put an M before it. A
  // positive `lift` raises it and a negative one lowers it, as the highlight does.
  const edge = (lift: number) =>
    `${short(-r)} ${short(-r * 0.9 - lift)}C${short(-r * 0.4)} ${short(-r * 0.5 - lift)} ${short(r * 0.5)} ${short(r * 0.1 - lift)} ${short(r)} ${short(-lift)}`;
  // Runs along the upper edge, then back along the lower one with the same control points in
  // reverse. A change to the curve above must be repeated here, or the band gets uneven.
  const body = `M${edge(thick)}L${short(r)} ${short(thick)}C${short(r * 0.5)} ${short(r * 0.1 + thick)} ${short(-r * 0.4)} ${short(-r * 0.5 + thick)} ${short(-r)} ${short(-r * 0.9 + thick)}Z`;
  const at = [-0.7, -0.3, 0.1, 0.5];
  // Each fin starts 0.2 of `r` lower than the one before, to follow the slope. With `r` 50 and
  // `thick` 15 the first starts at (-42,-48). The body is painted afterwards and covers their
  // roots.
  const fins = at.map((x, i) => `M${short(r * x - 7)} ${short(-r * 0.66 + i * r * 0.2 - thick)}q-2 -12 -12 -17q18 0 26 22Z`).join('');
  const scales = [...at, 0.85]
    .map((x, i) => `M${short(r * x)} ${short(-r * 0.72 + i * r * 0.2 - thick * 0.5)}q9 ${short(thick * 0.6)} 0 ${short(thick * 1.3)}`)
    .join('');
  return (
    shape(fins, crest) +
    line(body, dark, 3) +
    shape(body, across(blend(colour, dark, 0.7), `${light} 34%`, `${colour} 62%`, blend(colour, dark, 0.8))) +
    clipped(body, line(scales, `${dark}90`, 2.4) + line(`M${edge(-thick * 0.8)}`, blend(light, '#ffffff', 0.3), thick * 0.4))
  );
}

function head({ light, colour, dark }: Tones, crest: string) {
  const mane =
    'M-10 -30C-30 -44 -44 -42 -60 -52C-54 -38 -48 -32 -42 -26C-54 -26 -64 -20 -74 -22C-62 -10 -52 -8 -44 -6C-54 2 -58 12 -68 16C-50 20 -42 16 -34 14C-36 26 -34 34 -40 44C-22 38 -10 30 4 22Z';
  const skull = 'M-30 20C-42 -8 -28 -34 -6 -35C8 -36 13 -25 24 -21C32 -28 46 -29 54 -21C62 -13 58 -4 48 -2C36 2 20 0 8 10L2 24Z';
  // Its hinge lies under the skull, which is painted later and hides the joint.
  const jaw = 'M-8 18C8 22 26 18 43 8C46 20 34 31 14 35C2 37 -12 32 -18 22Z';
  const antlers = 'M-8 -30C-12 -50 -24 -58 -40 -62M-18 -49C-16 -60 -20 -68 -28 -76M2 -32C2 -48 -4 -56 -8 -64';
  return (
    shape(mane, down(blend(crest, '#ffffff', 0.3), crest, blend(crest, dark, 0.5))) +
    lines(antlers, [dark, 9], [light, 5]) +
    shape('M4 12C20 0 36 5 50 -1L43 10C28 18 12 22 -2 20Z', '#7a1430') +
    shape('M-4 30C0 46 12 52 28 54C18 46 18 40 20 32Z', crest) +
    line(jaw, dark, 3) +
    shape(jaw, down(colour, blend(colour, dark, 0.5))) +
    line(skull, dark, 3) +
    shape(skull, down(blend(light, '#ffffff', 0.2), colour, blend(colour, dark, 0.4))) +
    shape('M18 5L23 14L27 3ZM40 1L44 11L49 -2ZM30 14L33 6L37 11Z', '#fff8e8') +
    oval(6, -14, 7.4, 6, '#fff6c0') +
    oval(8.6, -13.6, 3, 4.6, dark) +
    line('M-8 -22C2 -26 10 -22 18 -17', dark, 5) +
    oval(49, -14, 3, 2.4, dark) +
    line('M52 -8C66 -2 68 -20 84 -18M46 2C60 12 70 4 80 14', light, 3)
  );
}
