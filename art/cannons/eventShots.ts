import { across, dots, down, glow, line, lines, oval, place, polygon, shape, slant, smooth } from '../draw';
import { knob, rod } from './inked';
import { bulge, cog, gold, ink, pair, piece, rays, round, star } from './parts';
import { marble, small } from './shotParts';

/** The shots of cannons that players win in events or buy. */
export const eventShots = {
  10212: {
    light: '#fff08a',
    size: 21,
    thing: piece(rays(0, 8, 9, 23, 16), '#fff6b0', 2.2) + marble(10, '#ffd23c'),
  },
  10213: {
    light: '#ff8a4a',
    thing:
      line('M0 -14L0 -26', '#ffe26a', 4) +
      small('-7,-15 7,-15 16,-6 17,4 12,15 7,18 -7,18 -12,15 -17,4 -16,-6', glow('#fff6a0', '#ff7a2a 50%', '#e2303c')) +
      piece('M-8 -18L8 -18L8 -12L-8 -12ZM-8 14L8 14L8 20L-8 20Z', round(gold), 2),
  },
  10214: {
    light: '#fff0a0',
    thing:
      small('0,-20 12,-18 20,-6 16,6 18,14 6,19 -4,15 -16,17 -20,4 -18,-8 -10,-18', bulge('#fff4cc')) +
      line('M-8 6Q-2 -4 6 4M4 -10Q10 -6 8 0', '#e8a02a', 3.4),
  },
  10215: {
    light: '#ffcf3a',
    thing:
      pair(small('6,-4 20,-16 27,-8 20,4 8,6', '#d8f6ff')) +
      marble(13, '#ffc52c', line('M-11 3Q0 8 11 3M-8 10Q0 13 8 10', '#3a2418', 4.4)) +
      pair(oval(5, -4, 2.4, 3, ink)),
  },
  10216: {
    light: '#ffb07a',
    thing:
      small('0,22 -11,10 -13,-4 0,-8 13,-4 11,10', round('#e8a04a')) +
      small('-16,-4 -12,-14 0,-19 12,-14 16,-4 0,0', bulge('#9a5a2a')) +
      line('M0 -19L3 -27', ink, 5),
  },
  10217: {
    light: '#ffa0f0',
    thing: rod('M-9 14L-9 -17L13 -22L13 8', gold, 4.6) + knob(-14, 14, 6.8, 5, bulge(gold)) + knob(8, 9, 6.8, 5, bulge(gold)),
    size: 23,
  },
  10218: {
    light: '#c0f06a',
    thing: small('0,-26 10,-8 14,6 8,17 0,20 -8,17 -14,6 -10,-8', bulge('#8ad84a')) + line('M-6 6Q-5 13 1 14', '#ffffffd0', 3),
  },
  10219: {
    light: '#a8f06a',
    size: 22,
    thing: piece(rays(0, 12, 14, 21), '#f0ffc0', 2) + marble(13, '#3fb44a') + piece(rays(-8, 5, 4, 9), '#ff6ab0', 1.6),
  },
  10220: { light: '#c8f0ff', thing: marble(17, '#dcefff') + line('M-7 6L7 6M0 -1L0 13M-5 1L5 11M5 1L-5 11', '#6ab8f0', 2.4) },
  10221: {
    light: '#ffd85a',
    thing:
      small('0,-22 11,-17 15,0 11,17 0,22 -11,17 -15,0 -11,-17', bulge(gold)) + line('M-6 -9L6 -9M-6 -1L6 -1M0 -9L0 11', '#a8500a', 3.2),
  },
  10222: { light: '#7ad8ff', thing: marble(16, '#3fb8ff') + oval(6, 7, 3.4, 2.6, '#ffffffb0') },
  10224: {
    light: '#ff9a7a',
    thing:
      small('0,-24 8,-12 14,0 16,12 8,18 -8,18 -16,12 -14,0 -8,-12', round('#ffdca0')) +
      line('M-8 -8Q0 -3 9 -10M-13 2Q0 8 14 0M-15 12Q0 18 15 10', '#e2603c', 3),
  },
  10225: {
    light: '#ff7a5a',
    size: 21,
    thing:
      marble(17, '#fff0d0') +
      [0, 120, 240].map((angle) => place(0, 0, shape(smooth('1,-1 7,-3 9,-10 3,-14 -5,-11 -5,-11 0,-8'), '#e2283a'), { angle })).join(''),
  },
  10226: {
    light: '#4af0c0',
    size: 21,
    thing:
      small('0,-30 15,-14 16,2 8,16 0,30 -8,16 -16,2 -15,-14', down('#b0ff6a', '#1fb88a')) +
      oval(0, -8, 10, 11, gold) +
      oval(0, -7, 7.4, 8, '#1fd0e8') +
      oval(0, -6, 4.4, 5, '#2a2ab0'),
  },
  10227: {
    light: '#ffe07a',
    thing:
      pair(small('5,10 15,18 15,26 4,22', bulge('#f04a3c'))) +
      small('0,-28 9,-20 11,-4 9,16 5,22 -5,22 -9,16 -11,-4 -9,-20', bulge('#ffc22a')) +
      piece('M-11 -6L11 -6L11 1L-11 1Z', '#f04a3c', 1.6),
  },
  10228: {
    light: '#ffa0dc',
    size: 21,
    thing:
      [0, 72, 144, 216, 288]
        .map((angle) => place(0, 0, small('0,-24 10,-14 7,-2 0,2 -7,-2 -10,-14', down('#f03a9a', '#ffe0f2')), { angle }))
        .join('') + marble(5, '#ffe23c'),
  },
  10229: {
    light: '#9af0ff',
    size: 21,
    thing:
      small('0,-26 14,-16 20,0 14,16 14,16 12,0 0,-10 -12,0 -14,16 -14,16 -20,0 -14,-16', down('#ffffff', '#5ad8ff')) +
      small('0,-4 8,4 8,16 8,16 0,8 -8,16 -8,16 -8,4', '#e8ffff'),
  },
  10231: {
    light: '#8ae0ff',
    thing: piece(polygon('0,-30 9,0 -9,0'), '#f0343c', 2.4) + piece(polygon('0,22 9,0 -9,0'), '#f4f8ff', 2.4) + knob(0, 0, 3.6, 3.6, gold),
  },
  10232: {
    light: '#ffb04a',
    size: 21,
    thing:
      piece(
        'M-17 14L-18 -4Q-16 -24 0 -24Q16 -24 18 -4L17 14L8 14L8 -4Q7 -13 0 -13Q-7 -13 -8 -4L-8 14Z',
        down('#fff6a0', '#ff9a2a 50%', '#e2381a'),
        2.6,
      ) + dots('-13,4 -11,-9 0,-18 11,-9 13,4', '#7a1a0a', 4),
  },
  10233: {
    light: '#ffb0f0',
    size: 21,
    thing:
      ['#ff6ab8', '#ffe04a', '#4ae0d0']
        .map((colour, i) => lines(`M${-12 + 12 * i} -4L${-12 + 12 * i} 24`, [ink, 12], [colour, 8]))
        .join('') + piece(star(0, -8, 20), bulge('#fff6a0'), 2.6),
  },
  10234: {
    light: '#8aff7a',
    thing: small('0,-30 9,-12 14,4 9,17 0,21 -9,17 -14,4 -9,-12', down('#f0ffb0', '#4ae05a 50%', '#0a8a5a')) + oval(0, 6, 3.4, 8, ink),
  },
  10235: {
    light: '#d0a8ff',
    thing:
      piece('M-13 -20L13 -20Q12 -6 3 0Q12 6 13 20L-13 20Q-12 6 -3 0Q-12 -6 -13 -20Z', across('#ffffff', '#b8e0ff'), 2.4) +
      shape('M-9 -10L9 -10L1 0L10 18L-10 18L-1 0Z', '#ffb02a') +
      piece('M-16 -24L16 -24L16 -18L-16 -18ZM-16 18L16 18L16 24L-16 24Z', round(gold), 2.2),
  },
  10236: {
    light: '#8ad0ff',
    size: 21,
    thing: small('5,-28 -17,3 -4,2 -10,26 17,-6 4,-5 13,-28', down('#ffffff', '#ffe23c')),
  },
  10237: {
    light: '#ffe08a',
    size: 21,
    thing: small('4,-23 -13,-17 -20,0 -13,16 4,23 15,17 15,17 2,11 -4,0 2,-11 15,-17 15,-17', bulge('#ffe88a')),
  },
  10238: {
    light: '#c0f08a',
    thing:
      small('-8,-24 8,-24 9,-8 9,8 8,24 -8,24 -9,8 -9,-8', round('#7ac84a')) +
      line('M-9 -8Q0 -12 9 -8M-9 9Q0 5 9 9', '#2f7a2a', 3) +
      small('6,-10 20,-20 24,-16 16,-4', '#a8e85a'),
  },
  10239: {
    light: '#a8ffc0',
    size: 21,
    thing: marble(16, gold) + piece(polygon('-10,7 -12,-8 -5,-2 0,-12 5,-2 12,-8 10,7'), '#fff6a0', 1.8),
  },
  10240: {
    light: '#c890ff',
    size: 21,
    thing: [-12, 0, 12]
      .map((x) => small(`${x + 3},-26 ${x + 5},-4 ${x - 2},22 ${x - 2},22 ${x - 5},-2 ${x + 3},-26`, down('#ffffff', '#b05af8')))
      .join(''),
  },
  10241: {
    light: '#ff9a4a',
    size: 21,
    thing:
      small('0,-24 13,-18 19,-2 14,14 2,19 -13,15 -19,0 -12,-17', bulge('#7a4a5a')) +
      line('M-10 -12L-2 -4L-8 6M4 -16L8 -4L14 0M-2 16L4 6L10 10', '#ffb02a', 3.6),
  },
  10242: {
    light: '#ffa8b0',
    size: 21,
    thing:
      small('-8,2 8,2 10,16 0,21 -10,16', bulge('#fff0d8')) +
      small('0,-24 15,-17 20,0 8,6 -8,6 -20,0 -15,-17', bulge('#f0343c')) +
      dots('0,-14 -11,-4 11,-4', '#fff6dc', 8),
  },
  10244: {
    light: '#6ae0ff',
    thing:
      small('0,-30 6,-14 15,-2 15,12 7,20 -7,20 -15,12 -14,-2 -8,-8', down('#d8ffff', '#3ad0ff 50%', '#2a5af0')) +
      small('0,-4 7,6 4,15 -4,15 -7,6', '#ffffff'),
  },
  10247: {
    light: '#ff7a2a',
    size: 22,
    thing:
      small('0,-34 7,-16 18,-20 18,-20 18,2 14,16 0,23 -14,16 -18,2 -16,-12 -6,-16', down('#fff07a', '#ff8a1f 45%', '#d8201a')) +
      knob(0, 5, 8, 8, '#3a2a44') +
      pair(shape(polygon('1,5 6,1 6,6'), '#ffe23c')),
  },
  10248: {
    light: '#ff8ac0',
    size: 21,
    thing:
      rod('M0 4L0 30', gold, 3.6) +
      rod('M-7 24L0 17L7 24M-7 33L0 26L7 33', '#ffffff', 2.8) +
      small('0,10 -16,-6 -15,-18 -6,-21 0,-13 0,-13 6,-21 15,-18 16,-6 0,10', bulge('#ff3a72')),
  },
  10249: {
    light: '#ffb8e0',
    size: 22,
    thing:
      pair(small('6,6 22,-6 30,4 24,14 10,16', '#ffffff')) +
      piece(polygon('0,20 -17,0 -15,-13 -7,-17 0,-9 7,-17 15,-13 17,0'), slant('#ffa0c8', '#f0245a 50%', '#a00a40'), 2.6) +
      line('M-17 0L17 0M-7 0L0 19L7 0L0 -9Z', '#ffd0e4b0', 1.8),
  },
  10250: {
    light: '#9ae4ff',
    size: 21,
    thing:
      small('0,-30 9,-12 16,4 11,17 0,22 -11,17 -16,4 -9,-12', down('#f0ffff', '#4ab8ff 60%', '#2a6ae0')) +
      line('M-8 6Q-7 13 -1 15', '#ffffffd0', 3.6),
  },
  10251: {
    light: '#7affd0',
    size: 21,
    thing:
      piece(polygon('0,-20 17,-10 17,10 0,20 -17,10 -17,-10'), bulge(gold), 2.6) +
      piece(polygon('0,-13 11,-7 11,7 0,13 -11,7 -11,-7'), bulge('#2fa88a'), 2),
  },
  10252: {
    light: '#b8b0ff',
    size: 21,
    thing:
      rod('M-10 2L-12 22M0 4L0 28M10 2L12 22', '#ff9af0', 4.4) +
      small('0,-22 14,-16 19,0 12,6 0,3 -12,6 -19,0 -14,-16', glow('#ffffff', '#c8b0ff 50%', '#7a5af0')) +
      pair(oval(6, -4, 2.4, 3, ink)),
  },
  10253: {
    light: '#ffe08a',
    size: 21,
    thing:
      piece(cog(0, 0, 19, 10), bulge('#e8a04a'), 2.6) +
      oval(0, 0, 12, 12, '#a8601a') +
      oval(0, 0, 10, 10, '#f4c070') +
      piece(star(0, 0, 8), '#e8383c', 1.4),
  },
  10254: {
    light: '#ffc07a',
    size: 21,
    thing: marble(16, '#34384e') + oval(0, 0, 10, 10, gold) + oval(0, 0, 7.6, 7.6, '#ff5a2a') + oval(-2, -2, 3.4, 3, '#fff6a0'),
  },
  10256: {
    light: '#ff6a4a',
    size: 22,
    thing:
      rod('M0 -4L0 30', '#c8283a', 4) +
      small('0,-36 9,-20 10,-6 0,0 -10,-6 -9,-20', slant('#ffffff', '#b8c8e8')) +
      pair(small('4,-4 14,-8 20,-20 20,-20 22,0 10,8 3,6', round(gold))),
  },
  10263: {
    light: '#ffe86a',
    size: 21,
    thing:
      pair(piece(polygon('2,-4 12,-8 16,-28 4,-28'), '#2f6ae8', 2.2)) + marble(14, gold) + piece(star(0, 0, 10), bulge('#fffbe0'), 1.8),
  },
};
