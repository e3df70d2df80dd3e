/*
 * Draws the pictures of the items for use in rooms. Five of them are a symbol inside `orb`, which
 * puts it above the ball's dark tint and below the shine. The bullhorn is an icon of its own.
 * `tortoise.art.ts` shrinks the finished `item_10006` onto a card, so a change to that orb shows
 * there too.
 */
import { deep } from '#art/cannons/parts';
import { ball, blend, dots, line, lines, oval, place, shape, smooth } from '#art/draw';
import { icon, ink, post, thing } from '#art/items';

/** A glass ball with a symbol in it. */
const orb = (colour: string, power: string) =>
  icon(
    oval(0, 2, 42, 42, ink) +
      oval(0, 0, 39, 39, ball(blend(colour, '#ffffff', 0.6), `${colour} 50%`, deep(colour))) +
      oval(0, 0, 33, 33, `${deep(colour)}60`) +
      power +
      shape('M-32 -12Q-28 -34 0 -35Q28 -34 32 -12Q16 -22 0 -22Q-16 -22 -32 -12Z', '#ffffff38') +
      line('M-27 -20Q-21 -29 -11 -32', '#ffffffe0', 4.4) +
      line('M16 31Q26 26 31 15', '#ffffff60', 3.4),
  );
/**
 * The width is that of the coloured stroke, and the dark one adds 2.7 on each side. Lines that
 * cross should share one path, so that no dark edge cuts through the crossing.
 */
const drawn = (d: string, width: number, colour = '#ffffff') => lines(d, [ink, width + 5.4], [colour, width]);

/**
 * The brows slope down towards the middle, which gives the flame an angry face.
 */
const flame =
  thing('2,-32 2,-32 16,-16 15,-6 22,-14 22,-14 28,6 20,24 0,31 -20,24 -28,4 -20,-12 -20,-12 -12,-4 -8,-20', '#ff8a1a', 3) +
  shape(smooth('2,-12 2,-12 12,4 14,14 8,24 -2,27 -12,22 -14,10 -6,2'), '#ffe45a') +
  line('M-13 5L-5 10M13 5L5 10', ink, 4.4) +
  dots('-7,14 7,14', ink, 5.4);

const sights =
  drawn('M0 -30L0 -14M0 14L0 30M-30 0L-14 0M14 0L30 0M-19 0A19 19 0 1 1 19 0A19 19 0 1 1 -19 0', 5, '#ffe45a') +
  oval(0, 0, 7.4, 7.4, ink) +
  oval(0, 0, 4.8, 4.8, '#ff4a3a');

const arrow = 'M-8 -17L8 0L-8 17';
const arrows = drawn(`${arrow}`, 9, '#fff6a0');
/**
 * The second arrow lies over the first, and its dark edge keeps the two apart.
 */
const speed = place(-11, 0, arrows) + place(9, 0, arrows);

const branch = 'M0 0L0 -28M-8 -25L0 -17L8 -25M-5 -12L0 -7L5 -12';
/**
 * Six copies of one branch, each starting at the centre and turned by a further 60 degrees.
 */
const flake = (width: number, colour: string) =>
  [0, 60, 120, 180, 240, 300].map((angle) => place(0, 0, line(branch, colour, width), { angle })).join('');
/**
 * The whole dark flake comes first. With an outline per branch, each branch would darken its
 * neighbours near the centre.
 */
const frost = flake(9, ink) + flake(4.2, '#ffffff');

/**
 * Points up at angle 0, so the angles in `split` are measured from straight up.
 */
const shot = post('0,-11 0,-11 6,-3 6,9 6,9 -6,9 -6,9 -6,-3', '#ffe04a', 2.6);
const split =
  drawn('M0 28L0 6M0 6Q-2 -4 -14 -10M0 6Q2 -4 14 -10M0 6L0 -12', 5, '#ffffff') +
  place(-20, -15, shot, { angle: -48, scale: 1.05 }) +
  place(20, -15, shot, { angle: 48, scale: 1.05 }) +
  place(0, -21, shot, { scale: 1.1 });

/**
 * The three nested ovals make the open mouth seen from the side. The sound lines stay outside the
 * turned group, so their coordinates are the icon's own.
 */
const bullhorn = icon(
  place(
    -5,
    2,
    thing('-8,12 4,10 10,34 10,34 0,40 -6,36', '#ffbb2c', 3.2) +
      thing('-30,-10 -30,-10 -14,-12 -14,-12 -14,14 -14,14 -30,12 -38,8 -38,-6', '#ffbb2c') +
      thing('-16,-13 4,-16 26,-32 26,-32 26,34 26,34 4,18 -16,15', '#f0503a') +
      oval(27, 1, 9, 34, ink) +
      oval(27, 1, 6, 30.6, '#fff0c8') +
      oval(28, 1, 3.4, 18, '#e0a050') +
      line('M-8 -8Q6 -10 18 -19', '#ffffffc0', 4),
    { angle: -12, scale: 0.94 },
  ) + line('M36 -17L41 -20M38 -5L44 -6', '#fff6c0', 3.6),
);

/** The items that players use in rooms. */
export default {
  /** Rage, lock, speed, freeze and scatter. */
  item_10000: orb('#e8402e', flame),
  item_10001: orb('#2f9a4a', sights),
  item_10002: orb('#f0901a', speed),
  item_10003: orb('#2fa8f0', frost),
  item_10006: orb('#8a4af0', split),
  item_10050: bullhorn,
};
