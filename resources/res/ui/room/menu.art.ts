/*
 * Makes the round buttons of the room's menu and those for a tapped cannon, all on the same glass.
 * Two of the motifs are ready icons that are inset, and the others are drawn here from SVG pieces,
 * with later pieces on top. The scales in the export make up for the different sizes of the
 * drawings.
 */
import { inset, line, oval, place, polygon, shape } from '#art/draw';
import { disc, drawn, glasses, ink } from '#art/hud';
import { gold, post, thing } from '#art/items';
import clownfish from '../../../Game/fishuv/fishgroup1/clownfish.art';
import icons from '../menu/icons.art';

/**
 * Fixes the glass, so that the buttons here differ only in motif and scale.
 */
const entry = (motif: string, scale?: number) => disc(glasses.menu, motif, scale);
/**
 * For pictures that already exist as icons. One that isn't found is replaced by an empty string,
 * and all share the scale 0.8.
 */
const known = (picture: string | undefined, name: string) => entry(inset(picture ?? '', name), 0.8);

/** An open book with a fish on its pages. */
const guide = place(
  0,
  2,
  thing('-42,-26 -42,-26 -22,-32 0,-24 22,-32 42,-26 42,-26 42,28 42,28 22,24 0,32 -22,24 -42,28 -42,28', '#c8402e') +
    thing('-36,-27 -36,-27 -18,-30 0,-22 0,-22 0,25 0,25 -18,18 -36,21 -36,21', '#fff4d8', 3) +
    thing('36,-27 36,-27 18,-30 0,-22 0,-22 0,25 0,25 18,18 36,21 36,21', '#fff4d8', 3) +
    line('M9 -14L29 -18M9 -4L29 -8M9 12L29 8', '#b8783a', 3.6) +
    place(-18, -3, inset(clownfish.clownfish_0 ?? '', 'g'), { scale: 0.25, angle: -4 }),
);

/** An open door with an arrow that leads out. */
const leave =
  thing('-32,-36 -32,-36 14,-36 14,-36 14,36 14,36 -32,36 -32,36', '#8a4a22') +
  shape('M-25 -29H7V29H-25Z', '#ffe8a0') +
  thing('-32,-36 -32,-36 -8,-26 -8,-26 -8,42 -8,42 -32,36 -32,36', '#d98a3e', 3.2) +
  oval(-14, 8, 3.4, 3.4, ink) +
  drawn('M6 2H34M22 -12L36 2L22 16', '#8cf25c', 7);

/**
 * A cannon between two curved arrows. The arrows are written out for both sides with the sign of x
 * changed, so a change to one has to be repeated for the other. Their heads are painted after the
 * curves, to cover the ends at y -8.
 */
const battery =
  post('-11,-38 -11,-38 11,-38 11,-38 14,4 14,4 -14,4 -14,4', gold) +
  post('-15,-42 -15,-42 15,-42 15,-42 13,-30 13,-30 -13,-30 -13,-30', gold, 3.2) +
  oval(0, 12, 26, 24, ink) +
  oval(0, 12, 22.6, 20.6, '#ffbb2c') +
  oval(0, 12, 15, 13.6, ink) +
  oval(0, 12, 11.6, 10.4, '#4fd0ff') +
  drawn('M-38 -8A38 38 0 0 0 -30 30M38 -8A38 38 0 0 1 30 30', '#ffffff', 5) +
  shape(polygon('-47,-4 -38,-20 -29,-5'), ink) +
  shape(polygon('47,-4 38,-20 29,-5'), ink) +
  shape(polygon('-42,-7 -38,-14 -34,-7.4'), '#ffffff') +
  shape(polygon('42,-7 38,-14 34,-7.4'), '#ffffff');

/**
 * A card with a portrait on the left and three strokes for text on the right. The coloured band
 * stays 4 inside the card's sides, which leaves its edge visible.
 */
const person =
  thing('-36,-27 -36,-27 36,-27 36,-27 36,29 36,29 -36,29 -36,29', '#f4faff') +
  shape('M-32 -23H32V-12H-32Z', '#35a4ee') +
  oval(-15, 0, 9, 9, ink) +
  oval(-15, 0, 6.4, 6.4, '#ffc890') +
  thing('-28,24 -26,14 -15,10 -4,14 -2,24', '#e0583a', 2.6) +
  line('M6 -2H28M6 9H28M6 20H20', '#5f8ac0', 4.6);

/**
 * A speech bubble with three dots. The tip at -14,36 is given twice, as the corners of the other
 * outlines here are.
 */
const waving =
  thing('-36,-30 0,-36 36,-30 42,-6 34,16 6,20 -14,36 -14,36 -14,19 -34,14 -42,-6', '#ffffff') +
  [-18, 0, 18].map((x) => oval(x, -8, 6, 6, ink) + oval(x - 0.6, -8.8, 3.6, 3.6, '#35a4ee')).join('');

/**
 * Drawn upright and then turned by 32 degrees. The short white strokes are outside that group, so
 * their coordinates are those of the button and don't follow the angle. The red band is last in
 * the group, to cover the joint of handle and bristles.
 */
const broom =
  place(
    0,
    0,
    post('-4,-44 4,-44 4,8 -4,8', '#c87a3e', 3.2) +
      thing('-12,4 -12,4 12,4 12,4 24,38 24,38 0,42 -24,38 -24,38', '#ffc83a') +
      line('M-8 14L-14 36M0 14V38M8 14L14 36', '#a8600f', 3.2) +
      thing('-13,2 -13,2 13,2 13,2 14,12 14,12 -14,12 -14,12', '#e0402e', 3),
    { angle: 32, scale: 0.94 },
  ) + drawn('M18 -30L26 -38M28 -20L38 -24M-34 4L-40 -4', '#ffffff', 3.6, 4);

/**
 * A motif without a scale here gets the size that disc chooses.
 */
export default {
  /** The buttons of the room's menu. */
  menu_service: known(icons.service, 's'),
  menu_settings: known(icons.settings, 's'),
  menu_guide: entry(guide),
  menu_leave: entry(leave),
  /** The buttons that are shown when players tap their own cannon. */
  seat_change: entry(battery, 0.72),
  seat_info: entry(person, 0.68),
  seat_hello: entry(waving, 0.64),
  seat_clean: entry(broom),
};
