/*
 * Draws the pearl and the shop's goods as finished icon strings, each a stack in which later parts
 * cover earlier ones. Liquids, stripes and other fills that run past their object are clipped to
 * its outline. The toy's seam is made dashed by putting an attribute into the markup that line
 * returns. This needs a closing "/>" in that string and changes the first one; without a match the
 * seam would simply stay solid.
 */
import { ball, clipped, dots, down, line, lines, oval, place, shape, smooth } from '#art/draw';
import { glint, gold, icon, ink, post, star, thing } from '#art/items';

/**
 * The ink disc sits one unit lower than the pearl, so the rim is uneven: 2.4 units at the top, 3.4
 * at the sides and 4.4 at the bottom, which gives it weight below.
 */
const pearl = icon(
  oval(0, 1, 32, 32, ink) +
    oval(0, 0, 28.6, 28.6, ball('#ffffff', '#fbe9ff 40%', '#c9a8ec 78%', '#9a7fd0')) +
    line('M-19 12Q-8 25 10 22', '#ffe4b4c0', 4) +
    oval(-10, -12, 8, 5.4, '#ffffff') +
    glint(20, -22, 9),
);

/** A mug with a wave and an anchor. */
const mug = icon(
  lines('M22 -10Q44 -12 42 8Q40 26 20 22', [ink, 14], ['#f4f8ff', 6.4]) +
    post('-32,-24 -32,-24 26,-24 26,-24 26,28 20,36 20,36 -26,36 -26,36 -32,28', '#f4f8ff') +
    clipped(
      smooth('-30,-22 -30,-22 24,-22 24,-22 24,28 18,34 18,34 -24,34 -24,34 -30,28'),
      shape('M-34 20Q-26 12 -18 20T-2 20T14 20T30 20L30 40L-34 40Z', '#2f7ae0'),
    ) +
    line('M-3 -10L-3 13M-10 -3L4 -3M-15 5Q-12 14 -3 14Q6 14 9 5', '#1b4a9c', 4.6) +
    oval(-3, -13, 3.6, 3.6, '#1b4a9c') +
    oval(-3, -24, 29, 6.4, ink) +
    oval(-3, -24, 25.6, 3.8, '#8a4a20') +
    line('M-14 -33Q-18 -39 -13 -44M2 -33Q-2 -39 3 -44', '#ffffffa0', 3.6),
);

/**
 * Clips the white stripes, which run from y -30 to 32 and so past the toy at both ends. The orange
 * body below repeats the same points as text, so a change of shape must be made in both places.
 */
const body = smooth('-30,4 -22,-16 0,-25 22,-17 31,2 22,20 0,27 -22,20');
/** A soft toy in the shape of a clownfish. */
const plush = icon(
  thing('22,2 38,-20 43,-14 40,2 43,18 38,24', '#ff8a2a') +
    thing('-8,-20 2,-38 16,-34 18,-16', '#ff8a2a') +
    thing('-30,4 -22,-16 0,-25 22,-17 31,2 22,20 0,27 -22,20', '#ff9a34') +
    clipped(body, lines('M-10 -30Q-2 0 -10 32M18 -30Q24 0 18 32', [ink, 13], ['#fff8ec', 9])) +
    line('M-4 -15Q4 0 -3 16', '#c8682a', 2.2).replace('/>', ' stroke-dasharray="4 4"/>') +
    thing('2,6 12,2 18,10 10,18 2,14', '#ffb45a', 3) +
    oval(-19, -4, 6, 6.6, ink) +
    oval(-20.6, -6.4, 2, 2.2, '#ffffff') +
    line('M-28 8Q-22 13 -17 9', ink, 3) +
    oval(-14, 6, 3.6, 2.4, '#ff6a5a90'),
);

/**
 * The parts overlap downwards: the band covers the lower edge of the white crown, and the peak
 * covers the lower edge of the band. The badge comes after them because it may reach over the
 * band.
 */
const cap = icon(
  thing('-40,2 -38,-16 -20,-28 0,-31 20,-28 38,-16 40,2 28,8 -28,8', '#f8fbff') +
    thing('-27,2 -27,2 27,2 27,2 28,18 28,18 -28,18 -28,18', '#1f3f8a') +
    line('M-25 6.4L25 6.4M-25 14L25 14', gold, 2.4) +
    thing('-30,17 -30,17 30,17 30,17 24,29 0,33 -24,29', '#16264e') +
    line('M-18 25Q0 30 18 25', '#ffffff60', 3) +
    place(0, -7, shape(star(13), ink) + shape(star(10), '#ffd23e')) +
    glint(27, -17, 7),
);

/** A telescope of three tubes. */
const telescope = icon(
  place(
    0,
    0,
    post('-42,-9 -42,-9 -16,-10 -16,-10 -16,10 -16,10 -42,9 -42,9', '#c8842a') +
      post('-18,-12 -18,-12 10,-13 10,-13 10,13 10,13 -18,12 -18,12', '#8a3a1a') +
      post('8,-16 8,-16 38,-18 38,-18 38,18 38,18 8,16 8,16', '#c8842a') +
      post('34,-20 34,-20 42,-20 42,-20 42,20 42,20 34,20 34,20', gold) +
      post('-20,-14 -20,-14 -14,-14 -14,-14 -14,14 -14,14 -20,14 -20,14', gold) +
      post('5,-17 5,-17 11,-17 11,-17 11,17 11,17 5,17 5,17', gold) +
      line('M-38 -4L-22 -4M-12 -6L3 -6M13 -9L32 -10', '#ffffff90', 3),
    { angle: -32 },
  ) + glint(28, -30, 9),
);

/**
 * The two stems end at (-9, 12) and (13, 7). Each note head is centred 5 units to the left of its
 * stem's end and 1 below, so move them together.
 */
const note = 'M-9 12L-9 -14L13 -19L13 7';
/**
 * All the ink of the note is painted before any of the white. If stem and heads were finished one
 * by one, the ink of the later part would cut a dark seam through the earlier one. The stroke
 * widths 11 and 4.6 leave a rim of 3.2, which matches the rim of the heads.
 */
const music = icon(
  thing('-34,-34 -34,-34 34,-34 34,-34 34,34 34,34 -34,34 -34,34', '#a83af0') +
    shape('M-27 -27L27 -27L27 27L-27 27Z', down('#ff9ae0', '#a84af2 55%', '#4a1fb0')) +
    line(note, ink, 11) +
    oval(-14, 13, 9.6, 7.6, ink) +
    oval(8, 8, 9.6, 7.6, ink) +
    line(note, '#ffffff', 4.6) +
    oval(-14, 13, 6.4, 4.6, '#ffffff') +
    oval(8, 8, 6.4, 4.6, '#ffffff') +
    dots('-21,-21 21,21 21,-21', '#ffffffb0', 3.4),
);

/** The pearl that fish bring for the gift shop, and goods that the shop sends to players' homes. */
export default {
  pearl,
  gift_mug: mug,
  gift_plush: plush,
  gift_cap: cap,
  gift_telescope: telescope,
  gift_music: music,
};
