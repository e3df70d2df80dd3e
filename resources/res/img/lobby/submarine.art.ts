/*
 * Assembles the submarine from back to front in one string. The beam, the tail, the periscope and
 * the tower come before the hull, which hides where they join it. The red band is clipped to the
 * hull, and the portholes, the fin and the lamp are painted last.
 */
import { across, ball, blend, clipped, dots, down, glow, line, lines, oval, palette, picture, shape, smooth, solid } from '#art/draw';

const [yellow, red, gold, lamp, ink] = ['#ffc22e', '#f2404e', '#ffdf86', '#ffe98a', '#321452'] as const;

const hull = smooth('-128,-4 -96,-40 -20,-56 70,-48 118,-8 84,40 0,54 -84,38');
/**
 * The band is wider and deeper than the hull, so only its upper curve shows after clipping. The
 * gold trim repeats that curve and must change with it.
 */
const band = 'M-140 16Q0 40 130 12V70H-140Z';
/**
 * Discs are stacked from large to small, so r is not the radius of the glass. For r 17 the outer
 * ink has radius 26 and the glass 14.6.
 */
const porthole = (x: number, r: number) =>
  oval(x, -6, r + 9, r + 9, ink) +
  oval(x, -6, r + 5.4, r + 5.4, down('#fff3b8', gold, '#b8660f')) +
  oval(x, -6, r + 0.6, r + 0.6, ink) +
  oval(x, -6, r - 2.4, r - 2.4, ball('#ffffff', `${lamp} 45%`, '#f08a1c')) +
  oval(x - r * 0.32, -6 - r * 0.42, r * 0.36, r * 0.24, '#ffffffe0');
const beam = 'M112 -16L196 -58V62L112 6Z';

/** The town's submarine, which moves to the right. */
const submarine =
  shape(beam, across(`${lamp}b0`, `${lamp}00`)) +
  lines('M-122 0H-150', [ink, 15], [gold, 6]) +
  solid('M-150 -36Q-174 -20 -153 -2Q-174 16 -150 36Q-137 16 -147 0Q-137 -16 -150 -36Z', gold, ink, 4) +
  lines('M22 -60V-112H46', [ink, 15], [yellow, 7]) +
  line('M20 -66V-112', '#ffffffb0', 2.4) +
  oval(49, -112, 7, 9, ink) +
  oval(50, -112, 4, 6, lamp) +
  solid('M-46 -46L-36 -84H34L48 -46Z', down(blend(red, '#ffffff', 0.35), red, blend(red, ink, 0.35)), ink, 5) +
  solid(hull, down(blend(yellow, '#ffffff', 0.5), `${yellow} 45%`, blend(yellow, '#c04a0c', 0.6)), ink, 6) +
  clipped(
    hull,
    shape(band, down(blend(red, '#ffffff', 0.2), red, blend(red, ink, 0.55))) +
      lines('M-140 16Q0 40 130 12', [ink, 8], [gold, 3.4]) +
      line('M-112 44Q-20 56 70 40', `${palette.rim}d0`, 5) +
      line('M-92 -30Q-20 -50 66 -40', '#ffffffd0', 7),
  ) +
  dots('-84,30 -54,35 -24,37 6,37 36,35 66,31', '#ffd9a8', 5) +
  porthole(-52, 17) +
  porthole(4, 17) +
  porthole(64, 25) +
  solid('M-100 -34L-134 -74Q-98 -76 -72 -46Z', down(blend(red, '#ffffff', 0.35), red, blend(red, ink, 0.35)), ink, 5) +
  oval(112, -5, 12, 15, ink) +
  oval(113, -5, 8, 11, ball('#ffffff', lamp)) +
  oval(116, -5, 44, 44, glow(`${lamp}90`, `${lamp}00`));

/**
 * The origin is at 184, 136 instead of the centre. The tail's points reach x -174 and the beam
 * 196, so both end 10 inside the picture.
 */
export default { submarine: picture(390, 210, submarine, [184, 136]) };
