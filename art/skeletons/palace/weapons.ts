/*
 * Makes drawings of things to hold, each a string built from pieces that are painted in order,
 * later ones over earlier ones. Most are finished when the module loads, so the pen, the paints
 * and the small helpers must be declared above them. Those that come in several colours are
 * functions instead. Upwards is negative, so a blade has a large negative y and the end of a pole
 * a positive one.
 */
import { ball, down, line, lines, oval, shape, slant, smooth } from '../../draw';
import { moulded } from '../moulded';
import { at } from '../points';

// Weapons and other things that are held upright, with the hand at (0,0).

const ink = '#341226';
/**
 * One ink for everything here, so a thing keeps its outline colour whoever holds it.
 */
const piece = moulded({ ink, width: 3.6 });
/**
 * Paints the blades. Its darkest tone returns as the ridge line on several of them, so the two
 * should change together.
 */
const steel = slant('#ffffff', '#cfe4f8 45%', '#6f8fc0');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const red = slant('#ff9a80', '#ea2c40 50%', '#8f0f2c');

/**
 * The wood is 7 wide on ink of 14, which leaves a rim of 3.5 on each side. The pole passes through
 * the hand at 0: with a top of -112 it reaches from 84 below to 112 above. It comes first in each
 * weapon, so that the head covers its upper end.
 */
const pole = (top: number, bottom = 84) =>
  lines(`M0 ${bottom}L0 ${top}`, [ink, 14], ['#c8702a', 7]) + line(`M-2 ${bottom}L-2 ${top}`, '#ffd890b0', 2.2);
/**
 * Hangs from 4 above y to 36 below it, so at -100 it covers the pole from -104 to -64.
 */
const tassel = (y: number) => piece(at(0, y, '0,-4 -11,4 -16,30 -6,24 0,36 7,24 16,30 11,4'), red);
/**
 * A band 18 wide and 12 high that hides a joint. On the trident it spans -104 to -92, over the
 * lower edge of the prongs at -102.
 */
const cuff = (y: number) => piece(at(0, y, '-9,-6 9,-6 9,6 -9,6'), gold);

export const spear =
  pole(-112) + tassel(-100) + piece('0,-176 0,-176 15,-136 8,-104 -8,-104 -15,-136', steel, line('M0 -168L0 -108', '#6f8fc0', 3));

/**
 * The outline goes around once, with each of the three tips written twice to keep it sharp. The
 * middle prong ends at -180, 14 above the outer ones.
 */
export const trident =
  pole(-112) +
  piece(
    '0,-180 0,-180 9,-150 8,-126 20,-132 24,-166 24,-166 36,-130 22,-108 0,-102 -22,-108 -36,-130 -24,-166 -24,-166 -20,-132 -8,-126 -9,-150',
    gold,
  ) +
  cuff(-98);

/** A curved blade on a pole, with its sharp side on the left. */
export const glaive =
  pole(-96) +
  piece(
    '6,-92 12,-130 4,-172 -20,-196 -20,-196 -44,-160 -40,-122 -18,-100 -22,-84 -6,-88',
    steel,
    line('M0 -100Q6 -140 -16 -184', '#6f8fc0', 3.4),
  ) +
  piece('2,-150 16,-160 26,-154 26,-154 18,-146 24,-134 24,-134 8,-138', gold) +
  tassel(-86);

/**
 * The edge is on the left. The gold spike comes after the blade, so it covers the blade's root
 * around the pole.
 */
export const axe =
  pole(-120) +
  piece(
    '4,-120 -20,-122 -50,-146 -50,-146 -60,-104 -46,-62 -46,-62 -22,-84 4,-86',
    steel,
    line('M-48 -136Q-54 -104 -44 -72', '#ffffffc0', 5),
  ) +
  piece('-2,-118 16,-120 40,-104 40,-104 16,-88 -2,-88', gold);

/**
 * The pole ends at -100, inside the head, which spans -152 to -88. The bands stick out by 4 above
 * and below, and the jewel sits at the head's middle, -120. All of these have to move with the
 * head.
 */
export const hammer =
  pole(-100, 60) +
  piece(
    '-50,-146 -44,-152 44,-152 50,-146 50,-94 44,-88 -44,-88 -50,-94',
    slant('#fff0c8', '#c89a5a 45%', '#6a4020'),
    lines('M-30 -156L-30 -84M30 -156L30 -84', ['#5a3418', 7], ['#ffcf3a', 3.4]),
  ) +
  oval(0, -120, 14, 14, ink) +
  oval(0, -120, 10, 10, ball('#ffffff', '#5ff0ff 45%', '#1a78d0'));

/** A flag that flies to the right. */
export const banner = (colour: string, dusk: string) =>
  pole(-226) +
  piece(
    '4,-222 40,-230 76,-216 108,-224 108,-224 92,-190 108,-158 108,-158 74,-150 40,-162 4,-154',
    slant('#fff2c8', `${colour} 35%`, dusk),
    line(smooth('10,-212 42,-220 74,-206 96,-210', false), '#ffe27a', 4) +
      line(smooth('10,-164 42,-172 74,-160 96,-164', false), '#ffe27a', 4),
  ) +
  oval(46, -192, 17, 17, '#ffe27a') +
  shape(smooth('46,-208 58,-198 50,-190 38,-186 42,-178 54,-178 40,-176 32,-188 40,-196 50,-198'), dusk) +
  oval(0, -234, 10, 10, ink) +
  oval(0, -234, 7, 7, ball('#fffbd0', '#ffcf3a 50%', '#c4640f'));

/**
 * Has no pole, as the grip itself surrounds the hand. The guard comes after the blade and the grip
 * because it hides the ends of both, at -20 and -10. The pommel covers the lower end of the grip
 * in the same way.
 */
export const sword =
  piece(
    '-11,-20 -13,-150 0,-188 0,-188 13,-150 11,-20',
    steel,
    line('M0 -176L0 -20', '#6f8fc0', 4) + line('M-7 -150L-6 -24', '#ffffffd0', 4),
  ) +
  piece('-7,-10 7,-10 6,30 -6,30', slant('#8a5ad8', '#4a2090'), line('M-8 0L8 6M-8 10L8 16M-8 20L8 26', '#ffd75a', 3)) +
  piece('-34,-30 -20,-22 0,-26 20,-22 34,-30 28,-10 0,-6 -28,-10', gold) +
  oval(0, 36, 10, 10, ink) +
  oval(0, 36, 7, 7, ball('#ffffff', '#ff7a9a 45%', '#b01048'));

/** An open parasol. */
export const parasol = (colour: string, dusk: string) =>
  pole(-150, 60) +
  piece(
    '0,-206 -44,-196 -84,-166 -100,-126 -100,-126 -80,-134 -62,-122 -62,-122 -42,-134 -20,-120 -20,-120 0,-130 20,-120 20,-120 42,-134 62,-122 62,-122 80,-134 100,-126 100,-126 84,-166 44,-196',
    slant('#ffffff', `${colour} 40%`, dusk),
    line('M0 -206Q-60 -180 -62 -122M0 -206Q-24 -170 -20 -120M0 -206Q24 -170 20 -120M0 -206Q60 -180 62 -122', `${dusk}c0`, 4) +
      line('M-86 -146Q0 -176 86 -146', '#ffe27a', 5),
  ) +
  [-100, -62, 62, 100].map((x) => oval(x, -114, 8, 8, ink) + oval(x, -114, 5, 5, '#fff4d0')).join('') +
  oval(0, -212, 11, 11, ink) +
  oval(0, -212, 8, 8, ball('#ffffff', '#5ff0ff 45%', '#1a78d0'));

/** A pear-shaped lute with its neck at the top. */
export const lute =
  piece('-9,-40 -8,-130 -14,-150 0,-162 14,-150 8,-130 9,-40', slant('#ffd09a', '#a8542a 50%', '#5c2010')) +
  lines('M-20 -142L-8 -142M20 -142L8 -142M-18 -130L-8 -130M18 -130L8 -130', [ink, 8], ['#fff0c0', 4]) +
  piece(
    '0,-64 -18,-48 -38,-14 -42,20 -24,46 0,52 24,46 42,20 38,-14 18,-48',
    slant('#fff0c0', '#f2a04a 45%', '#a84a1a'),
    line('M-14 30L14 30', '#5c2010', 7) + line('M-12 -14Q-20 -4 -12 6M12 -14Q20 -4 12 6', '#5c2010', 3.6),
  ) +
  line('M-4 30L-3 -130M0 30L0 -130M4 30L3 -130', '#fffbe8', 1.8);

/** A snake that winds around the hand and looks to the left. */
export const serpent = (() => {
  // A closed outline that goes up one side of the body and back down the other, so a change of
  // thickness means moving points on both.
  const body = smooth(
    '-8,70 14,62 30,40 20,14 -14,4 -26,-18 -8,-40 20,-56 22,-84 2,-100 -16,-118 -16,-118 -4,-124 24,-112 42,-88 36,-52 8,-30 2,-18 26,-6 48,20 44,56 18,82 -6,84',
  );
  // The ink lies under the fill, so only its outer half of 3.5 shows, close to the pen's 3.6. The
  // head comes after the body to cover the end of the neck at (-16,-118).
  return (
    line(body, ink, 7) +
    shape(body, slant('#eaffb0', '#4ad07a 45%', '#0d6a5a')) +
    line(smooth('0,76 28,64 36,40 24,18 -8,6 -16,-14 2,-34 28,-52 30,-84 10,-106', false), '#ffe27a', 4) +
    piece('-2,-142 16,-128 16,-110 0,-100 -26,-102 -52,-112 -52,-118 -30,-134', slant('#eaffb0', '#4ad07a 45%', '#0d6a5a')) +
    oval(-14, -122, 7, 7, ink) +
    oval(-14, -122, 5, 5, '#ffe23a') +
    oval(-15, -122, 2, 4, ink) +
    line('M-52 -112L-68 -108M-68 -108L-78 -114M-68 -108L-76 -100', '#e8283c', 3.4)
  );
})();

/** A round shield with a shell on it, centred on (0,0). */
export const shield = (colour: string, dusk: string) =>
  oval(0, 0, 40, 40, ink) +
  oval(0, 0, 36.4, 36.4, ball('#fffbd0', '#ffcf3a 50%', '#c4640f')) +
  oval(0, 0, 28, 28, ink) +
  oval(0, 0, 26, 26, ball('#ffffff', `${colour} 45%`, dusk)) +
  line('M0 18L-17 -4M0 18L-9 -14M0 18L0 -18M0 18L9 -14M0 18L17 -4', '#fff4d0', 4) +
  oval(-12, -14, 8, 5, '#ffffff90');

/** A drum from the front, centred on (0,0). */
export const drum =
  piece('-38,-26 0,-34 38,-26 44,0 38,26 0,34 -38,26 -44,0', slant('#ff9a80', '#e02c3c 50%', '#7f0c28')) +
  oval(0, 0, 31, 28, ink) +
  oval(0, 0, 28, 25, down('#fffbe8', '#f0cf9a')) +
  line('M-8 -8Q8 -14 8 0Q8 12 -4 8Q-12 2 -4 -2', '#d0603a', 4) +
  [-38, 38].map((x) => oval(x, 0, 5, 5, '#ffe27a')).join('');
