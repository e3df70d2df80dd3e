/*
 * Draws one picture of 220 by 200 for each contest task in the table. All but the bubble of task 4
 * go through subject, which puts a soft light behind the drawing. Fish are fitted into a common
 * width, items are copied from their own drawings by things, and the spiked burst serves both as
 * the small badge of task 1 and as the ground of the record in task 6.
 */
import { clipped, down, glow, inset, line, oval, picture, place, polygon, shape } from '#art/draw';
import { crown } from '#art/festive';
import { fitted } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';
import { glint, ink, star, thing } from '#art/items';
import { heap } from '#art/treasure';
import bullets from '../../item/bullets.art';
import points from '../../item/points.art';

/**
 * Fades to full transparency at its edge, so no border shows against the page.
 */
const light = oval(0, 0, 104, 96, glow('#ffffffb0', '#e4f4ff60 45%', '#cfeaff00'));
const subject = (drawing: string) => picture(220, 200, light + drawing);

/** A whole fish of this kind. */
const fish = (kind: number, reach = 100) => fitted(fishLook(kind)[0], 108, reach);
/**
 * Each copy gets its own label, t0, t1 and so on, so that two copies of one drawing in a picture
 * don't share one. Later places lie in front, which is why the big middle copy is listed last.
 */
const things = (svg: string | undefined, places: readonly (readonly [x: number, y: number, scale: number, angle: number])[]) =>
  places.map(([x, y, scale, angle], i) => place(x, y, inset(svg ?? '', `t${i}`), { scale, angle })).join('');

/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing.
 */
const rim = 'M0 -88A88 88 0 1 1 0 88A88 88 0 1 1 0 -88Z';
const bubble =
  oval(0, 0, 88, 88, glow('#9fe4ff20', '#9fe4ff38 70%', '#8fdcffa0 92%', '#e8fbff')) +
  line(rim, '#ffffffd0', 3) +
  line('M-70 -22Q-62 -54 -34 -68', '#ffffff', 10) +
  line('M-74 -4L-74 -2', '#ffffff', 9) +
  clipped(rim, line('M-44 74Q6 92 52 62', '#ffb8f080', 9)) +
  oval(40, 48, 9, 7, '#ffffffb0');

const burst = polygon(
  Array.from({ length: 32 }, (_, i) => {
    // Even points reach 92 and odd ones 66, which gives 16 spikes. Point 0 is the tip straight up
    // at (0, -92).
    const [turn, far] = [(i / 32) * 2 * Math.PI, i % 2 ? 66 : 92];
    return [Math.sin(turn) * far, -Math.cos(turn) * far] as const;
  }),
);
const spiked = line(burst, ink, 9) + shape(burst, down('#fff2a0', '#ff9a2a 50%', '#e0301a'));
const arrow = '0,-56 0,-56 46,-6 46,-6 21,-6 21,-6 21,48 21,48 -21,48 -21,48 -21,-6 -21,-6 -46,-6 -46,-6';
const record = spiked + place(0, 10, thing(arrow, '#5fd83a', 4.6)) + place(0, 20, shape(star(15), '#ffffff')) + place(0, -62, crown(76));

/** The things that count in a contest, by the number of its task. */
export default {
  '1': subject(
    place(4, -14, fish(46, 106)) +
      place(-40, 56, spiked, { scale: 0.46 }) +
      place(-40, 57, shape(star(21), ink) + shape(star(17), '#fffbe0')),
  ),
  '2': subject(place(0, 68, heap(82, 118, 8)) + glint(-40, -40, 14) + glint(58, 10, 10)),
  '4': picture(220, 200, bubble),
  '5': subject(
    things(points.item_10186, [
      [-46, 26, 1.1, -14],
      [48, 30, 1.1, 12],
      [0, -16, 1.5, 0],
    ]) + glint(50, -48, 13),
  ),
  '6': subject(record),
  '7': subject(fish(59, 110)),
  '8': subject(fish(920)),
  '10': subject(fish(318)),
  '12': subject(
    things(bullets.item_10016, [
      [-50, 16, 1.25, -72],
      [50, 16, 1.25, -18],
      [0, -2, 1.7, -45],
    ]) +
      glint(16, -58, 12) +
      glint(66, -20, 9),
  ),
  '13': subject(fish(800)),
  '14': subject(fish(6001, 106)),
};
