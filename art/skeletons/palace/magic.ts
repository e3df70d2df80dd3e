/*
 * Draws the magic around the lady once, when the module loads, so every skeleton shares the same
 * strings. The large drawings are centred on (0,0), which lets lady.ts hang them on a limb and
 * turn or size them there. The last two exports are finished pictures with a size of their own.
 */
import { ball, dots, glow, line, lines, oval, picture, place, shape, slant, smooth, tube } from '../../draw';
import { shell } from '../../effects/emblems/things';
import { sparkle } from '../sparkle';
import { gem, ink, piece, thread, width } from './finery';

// Light and water around the lady of the palace.

/** A golden wheel with waves of water, behind the head of the lady of the third level. */
export const halo = (() => {
  const rays = Array.from({ length: 16 }, (_, i) => {
    const turn = (i / 16) * 2 * Math.PI;
    const point = (r: number, off: number) => `${Math.cos(turn + off) * r} ${Math.sin(turn + off) * r}`;
    // A ray stands on radius 116, from -0.15 to 0.15 around its angle, but its tip is at 0.1, so
    // it leans like a breaking wave. The tips reach 146 and 164 in turn.
    return `M${point(116, -0.15)}Q${point(132, 0.02)} ${point(i % 2 ? 164 : 146, 0.1)}Q${point(136, 0.16)} ${point(116, 0.15)}Z`;
  }).join('');
  // The ring is 24 wide around radius 112 and so reaches 124, which hides the feet of the rays at
  // 116. It needs two half arcs, because one SVG arc cannot end where it starts. The step of
  // 0.5236 is 30°, a twelfth of a turn for each gem.
  return (
    oval(0, 0, 170, 170, glow('#fff0b000 45%', '#ffe07a70 66%', '#ffb03000')) +
    line(rays, ink, width * 2) +
    shape(rays, '#ffd24a') +
    lines('M-112 0A112 112 0 1 1 112 0A112 112 0 1 1 -112 0Z', [ink, 24], ['#ffc63a', 16.6]) +
    line('M-114 -2A114 114 0 1 1 110 -2', '#fff6c0', 4) +
    Array.from({ length: 12 }, (_, i) =>
      gem(Math.cos(i * 0.5236) * 112, Math.sin(i * 0.5236) * 112, 5, i % 2 ? '#5ff0ff' : '#ff7a9a', i % 2 ? '#1a78d0' : '#b01048'),
    ).join('')
  );
})();

export const pearlLight = oval(0, 0, 58, 58, glow('#ffffff', '#d8fcff 25%', '#8fe8ff80 55%', '#6fe0ff00'));
export const dragonPearl =
  oval(0, 0, 20, 20, ink) + oval(0, 0, 16.6, 16.6, ball('#ffffff', '#e8fbff 40%', '#9ab8ff 75%', '#e08ae0')) + oval(-5, -6, 5, 4, '#fff');

/** Water and light that whirl around her when she works magic. */
export const whirl = (() => {
  const arc = (r: number, from: number, to: number) => {
    const points = Array.from({ length: 9 }, (_, i): [number, number, number] => {
      const part = i / 8;
      const turn = from + (to - from) * part;
      // The third number is the thickness: 1 at both ends and 14 in the middle, so each arc tapers
      // like a brush stroke.
      return [Math.cos(turn) * r, Math.sin(turn) * r, 1 + 13 * Math.sin(Math.PI * part)];
    });
    return smooth(tube(points));
  };
  // Four outer arcs start 1.57 apart and are 1.35 long, which leaves gaps of 0.22. Three inner
  // ones are 1.5 long with gaps of 0.6.
  const arcs = [0, 1, 2, 3]
    .map((i) => arc(150, i * 1.57, i * 1.57 + 1.35))
    .concat([0, 1, 2].map((i) => arc(118, i * 2.1 + 0.6, i * 2.1 + 2.1)));
  return (
    oval(0, 0, 172, 172, glow('#ffffffa0', '#b8f6ff70 45%', '#5fd8ff50 80%', '#5fd8ff00')) +
    arcs.map((d) => shape(d, slant('#ffffff', '#8feaff', '#3aa8f0'))).join('') +
    sparkle(-120, -90, 26, '#ffffff') +
    sparkle(130, -60, 20, '#fff6c0') +
    sparkle(90, 110, 24, '#ffffff') +
    sparkle(-96, 104, 18, '#fff6c0')
  );
})();

/** A wave that she throws. */
export const splash = (() => {
  const crests =
    '-226,96 -214,34 -184,-12 -150,-30 -124,-20 -134,-2 -150,4 -130,24 -96,8 -70,-34 -34,-60 0,-64 26,-50 14,-32 -4,-28 14,-6 50,-14 78,-50 116,-66 148,-56 156,-38 138,-30 158,-8 190,16 212,50 224,96 120,112 0,118 -120,112';
  const drops = '-170,-62 -104,-74 -40,-98 40,-92 92,-104 166,-86';
  // The drops are drawn twice, and the larger ink dots stay visible as rims around the pale ones.
  return (
    piece(
      crests,
      slant('#ffffff', '#8feaff 36%', '#1f7ae8'),
      thread('-200,70 -120,56 -60,20 0,30 60,32 120,2 190,70', '#ffffffb0', 9) +
        thread('-190,100 -90,84 0,70 100,78 190,104', '#ffffff70', 7),
    ) +
    dots(drops, ink, 23) +
    dots(drops, '#bff4ff', 16) +
    sparkle(-66, -110, 20, '#ffffff') +
    sparkle(130, -120, 24, '#fff6c0')
  );
})();

/** Finished pictures of things that fly around. */
export const pearl = picture(50, 50, oval(0, 0, 21, 21, '#5a2a68') + oval(0, 0, 17, 17, ball('#ffffff', '#fff0fa 45%', '#d8a0d8')));
export const smallShell = picture(80, 80, place(0, 0, shell, { scale: 0.7 }));
