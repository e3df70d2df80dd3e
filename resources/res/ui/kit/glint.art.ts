import { glow, oval, picture, shape } from '#art/draw';

const ray = (long: number, thick: number) =>
  `M0 ${-long}Q${thick} ${-thick} ${long} 0Q${thick} ${thick} 0 ${long}Q${-thick} ${thick} ${-long} 0Q${-thick} ${-thick} 0 ${-long}Z`;

/** A flash of light on a valuable thing. */
export default {
  glint: picture(
    72,
    72,
    oval(0, 0, 24, 24, glow('#ffffffd0', '#fff6c860 45%', '#fff0a000')) + shape(ray(34, 2.6), '#fffdf0') + oval(0, 0, 4.5, 4.5, '#fff'),
  ),
};
