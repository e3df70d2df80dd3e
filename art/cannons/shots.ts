/*
 * Holds the drawing and the glow colour of every shot in one table, and draws a rocket that stands
 * apart from it. Drawings are strings joined with +, so a later part covers an earlier one: in
 * shot 3 the rays come first, then the marble, then the eyes and the mouth. `pair` adds the
 * mirrored half, which is why eyes and side parts are written for the right side only. The entries
 * of `eventShots` are spread in last, so an id found in both places takes its shot from there. The
 * rocket reaches from -120 to 164, so its picture is given the point 75,128 instead of its middle.
 */
import { clipped, dots, down, eye, glow, line, lines, oval, picture, place, polygon, shape, slant, smooth } from '../draw';
import { eventShots } from './eventShots';
import { bulge, cog, gold, ink, pair, piece, rays, round, star } from './parts';
import { cartridge, marble, small } from './shotParts';

/**
 * One entry of the table `shots`. The table uses `satisfies` instead of a type annotation, so its
 * entries are checked against this type while TypeScript still knows that `shots['0dan']` exists.
 * An entry without `size` simply lacks the property, so code that reads it must fill in the 20
 * itself. `size` is written by hand and doesn't follow the drawing: the marble of shot 8 reaches
 * 16 + 2.4 = 18.4 with its outline, and its size is 21. If you enlarge a drawing, adjust the
 * number as well. Up is negative y: a cartridge has its tip at -26 and its base at 12.
 */
export interface Shot {
  /** The colour in which the cannon and its net glow, too. */
  light: string;
  /** The thing that flies. It is drawn pointing upwards, centred on (0,0). Small copies hang on the rim of the net. */
  thing: string;
  /** Half of the thing's width, with a little space around it. The default is 20. */
  size?: number;
}

/** The shots of the cannons, by the cannons' ids. */
export const shots = {
  '0dan': { light: '#ffc23c', size: 16, thing: cartridge(0, 8, '#f07a3c') },
  '0shuang': { light: '#ffc23c', thing: cartridge(-11, 8, '#f07a3c') + cartridge(11, 8, '#f07a3c') },
  1: { light: '#ff8a78', size: 18, thing: cartridge(0, 11, '#ff4f5a') },
  2: { light: '#ffa8e0', size: 18, thing: marble(15, '#e8b8ff') },
  3: {
    light: '#ffe85a',
    thing: piece(rays(0, 10, 13, 22), '#fff0b0', 2) + marble(13, '#ffc52c') + pair(eye(5, -1, 3.4)) + oval(0, 6, 3, 2.4, ink),
  },
  4: {
    light: '#ff7ac8',
    thing:
      pair(small('4,8 12,10 16,20 10,22 4,16', bulge('#e85aa0'))) +
      small('0,-18 13,-12 15,2 9,13 0,15 -9,13 -15,2 -13,-12', bulge('#e85aa0')) +
      pair(eye(6, 1, 4)) +
      line('M-3 9Q0 11 3 9', ink, 1.8),
  },
  5: {
    light: '#6fb8ff',
    thing:
      pair(small('8,-2 20,2 26,14 26,14 10,12', bulge('#3f8be0'))) +
      small('0,-28 10,-16 15,-2 10,12 0,17 -10,12 -15,-2 -10,-16', bulge('#3f8be0')) +
      piece('M-11 0Q0 5 11 0Q9 11 0 11Q-9 11 -11 0Z', '#ffffff', 1.8) +
      line('M-8 6L8 6M-4 3L-4 10M0 3L0 11M4 3L4 10', ink, 1.3) +
      pair(oval(5, -6, 3.4, 3.8, ink) + oval(5, -6, 2.2, 2.6, '#ffe23c') + line('M1 -11L9 -10', ink, 2.4)),
  },
  6: {
    light: '#4af0d0',
    size: 22,
    thing: piece(
      'M-4 22L-4 0L-16 -4L-20 -22L-15 -32L-10 -20L-8 -12L-4 -12L-4 -30L0 -40L4 -30L4 -12L8 -12L10 -20L15 -32L20 -22L16 -4L4 0L4 22Z',
      round(gold),
      2.6,
    ),
  },
  7: {
    light: '#b070ff',
    thing: piece(polygon('6,-32 -13,2 -2,2 -8,26 14,-8 2,-8'), down('#ffffff', '#fff03c 40%', '#ffa01a'), 2.4),
  },
  8: { light: '#6aff5a', size: 21, thing: marble(16, '#1fc46a', line('M-9 4Q-2 12 6 6Q12 0 5 -5Q-1 -8 -3 -2', '#ffe26a', 3.6)) },
  9: {
    light: '#ff8a2a',
    size: 22,
    thing: piece(
      smooth('0,-34 6,-18 12,-10 32,-18 32,-18 26,4 12,10 10,26 10,26 0,18 -10,26 -10,26 -12,10 -26,4 -32,-18 -32,-18 -12,-10 -6,-18'),
      down('#fff07a', '#ff9a1f 45%', '#e2301a'),
      2.6,
    ),
  },
  10: {
    light: '#3cffb8',
    size: 21,
    thing: marble(16, '#7a2ae0') + oval(0, 0, 11, 7.4, ink) + oval(0, 0, 9, 5.6, glow('#ffffff', '#fff03c')) + oval(0, 0, 2.4, 5.4, ink),
  },
  11: {
    light: '#ffb82e',
    size: 21,
    thing:
      piece(rays(0, 12, 12, 24), down('#fff07a', '#ff7a1a'), 2.2) +
      marble(13, '#ffd23c') +
      pair(oval(4.6, -1, 1.9, 2.6, ink)) +
      line('M-5 5Q0 9 5 5', ink, 2),
  },
  12: {
    light: '#ffe88a',
    size: 21,
    thing: piece(polygon('-17,14 -21,-12 -10,-3 0,-22 10,-3 21,-12 17,14'), round(gold), 2.6) + dots('-9,7 0,7 9,7', '#ff3c5a', 5.4),
  },
  13: { light: '#8ac0ff', size: 21, thing: piece(star(0, 0, 21), bulge('#ffe94a'), 2.6) },
  20: {
    light: '#ffa02e',
    thing:
      small('0,-13 12,-13 18,0 13,13 0,14 -13,13 -18,0 -12,-13', bulge('#ff8a1f')) +
      piece('M-3 -12L-4 -21L4 -22L3 -12Z', round('#4fbf3a'), 2) +
      pair(shape('M3 0L11 1L8 -6Z', '#fff07a')) +
      shape('M-9 4Q0 9 9 4Q6 12 0 12Q-6 12 -9 4Z', '#fff07a'),
  },
  50: { light: '#ff5a8a', size: 21, thing: small('0,14 -16,0 -15,-13 -6,-16 0,-9 0,-9 6,-16 15,-13 16,0', bulge('#ff2a5a')) },
  // The shot of the double cannon.
  51: {
    light: '#ff5a2a',
    size: 29,
    thing: place(0, 0, cartridge(-13, 11, '#ff4a3c') + cartridge(13, 11, '#ff4a3c') + piece(star(0, 4, 17), bulge('#ffe94a'), 2.6), {
      scale: 1.4,
    }),
  },
  10201: {
    light: '#ff8ad8',
    size: 21,
    thing:
      pair(piece(polygon('10,0 24,-10 24,10'), '#ff8ac0', 2.2)) +
      marble(13, '#ffffff', line('M-8 -9Q0 0 -6 10M2 -12Q8 0 2 12', '#ff3c8a', 5)),
  },
  10202: {
    light: '#8fe8ff',
    size: 18,
    thing:
      piece(polygon('0,-32 12,-8 7,16 -7,16 -12,-8'), slant('#ffffff', '#8fe4ff 40%', '#2a80ea'), 2.4) +
      line('M0 -30L0 14M-11 -8L0 -2L11 -8', '#ffffffc0', 2),
  },
  10203: {
    light: '#ff5a1a',
    size: 21,
    thing:
      small(
        '0,-20 14,-14 20,2 16,20 22,34 22,34 8,26 0,40 0,40 -8,26 -22,34 -22,34 -16,20 -20,2 -14,-14',
        down('#fff07a', '#ffb02a 40%', '#ff4a1a'),
      ) + marble(11, '#7a3c34'),
  },
  10204: {
    light: '#9aff6a',
    thing:
      small('0,-17 14,-11 16,2 9,8 8,16 8,16 0,18 -8,16 -8,16 -9,8 -16,2 -14,-11', bulge('#fff0cc')) +
      pair(oval(6.4, -1, 4.4, 4.8, ink) + oval(6.4, -1, 2.4, 2.8, '#6aff5a')) +
      line('M-3 10L-3 15M3 10L3 15', ink, 2),
  },
  10205: {
    light: '#a8c4ff',
    thing: marble(15, '#eef4ff', line('M-11 2Q-5 -5 0 2Q5 9 11 2M-8 9Q0 14 8 9M-7 -7Q0 -12 7 -7', '#1f4fd0', 2.8)),
  },
  10206: { light: '#ffd08a', thing: piece(cog(0, 0, 18, 8), bulge(gold), 2.4) + oval(0, 0, 6, 6, ink) + oval(0, 0, 3.4, 3.4, '#ff6a2a') },
  10207: {
    light: '#ffb0a0',
    thing:
      small('0,10 12,20 10,30 0,24 -10,30 -12,20', bulge('#ff4a2a')) +
      small('0,-24 10,-14 13,0 8,14 0,18 -8,14 -13,0 -10,-14', bulge('#fff8f0')) +
      clipped(smooth('0,-24 10,-14 13,0 8,14 0,18 -8,14 -13,0 -10,-14'), oval(0, -18, 8, 7, '#ff4a2a') + oval(6, 6, 8, 7, '#ff4a2a')) +
      pair(oval(7, -9, 2.2, 2.6, ink)),
  },
  10208: {
    light: '#4ae8ff',
    thing: pair(lines('M11 -24L11 14', ['#0a6ad0', 10], ['#4af0ff', 7], ['#ffffff', 3.2])),
  },
  10209: {
    light: '#e0a0ff',
    thing:
      piece(polygon('-10,-18 10,-18 19,-6 0,20 -19,-6'), slant('#ffffff', '#ff7ad0 40%', '#7a4af8'), 2.6) +
      line('M-18 -6L18 -6M-8 -6L0 18L8 -6L0 -17Z', '#ffffffc0', 1.8),
  },
  10210: {
    light: '#ffd84a',
    thing: marble(16, gold, oval(0, 5, 7, 5.4, '#8a3a0a') + dots('-9,-2 -3,-8 4,-8 10,-2', '#8a3a0a', 5)),
  },
  10223: {
    light: '#ff9a5a',
    thing:
      pair(small('6,4 16,12 16,22 6,16', bulge('#f23c34'))) +
      small('0,-32 9,-18 10,2 7,18 7,18 -7,18 -7,18 -10,2 -9,-18', round('#eef3fb')) +
      small('0,-32 8,-20 9,-14 9,-14 -9,-14 -9,-14 -8,-20', round('#f23c34')) +
      oval(0, -3, 4, 4, '#3fb0ff'),
  },
  10230: {
    light: '#ffc890',
    thing:
      piece(star(0, 0, 22), bulge('#d8843c'), 2.6) +
      line('M0 -14L0 -7M-12 -4L-7 -2M12 -4L7 -2M-7 11L-4 6M7 11L4 6', '#ffffff', 2.8) +
      dots('0,0 0,0', '#ff4a6a', 6),
  },
  ...eventShots,
} satisfies Record<string, Shot>;

/** The crazy rocket, which is as large as a cannon. */
export const rocket = picture(
  150,
  300,
  piece(smooth('-20,94 20,94 26,112 10,130 0,164 0,164 -10,130 -26,112'), down('#ffffff', '#ffe23c 30%', '#ff5a1a')) +
    pair(piece(smooth('28,26 60,56 68,108 68,108 26,90'), round('#f0402c'))) +
    piece(smooth('0,-120 26,-90 38,-46 38,26 28,96 28,96 -28,96 -28,96 -38,26 -38,-46 -26,-90'), round('#e8eef8')) +
    piece(smooth('0,-120 26,-90 36,-58 36,-58 0,-50 -36,-58 -36,-58 -26,-90'), round('#f0402c')) +
    piece('M-39 38Q0 50 39 38L37 58Q0 70 -37 58Z', round(gold)) +
    oval(0, -8, 22, 22, ink) +
    oval(0, -8, 18.6, 18.6, bulge(gold)) +
    oval(0, -8, 12, 12, bulge('#3fd0ff')) +
    piece('M-7 26L7 26L7 108L-7 108Z', round('#f0402c'), 2.8),
  [75, 128],
);
