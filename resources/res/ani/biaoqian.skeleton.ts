/*
 * Draws a price tag in four colours and lets a small glint flash on it, first at one corner and
 * then at another. The four animations differ only in the picture that they put on the slot "tag",
 * so choosing an animation chooses the colour.
 */
import { ball, down, edge, glow, lines, oval, palette, picture, shape } from '#art/draw';
import { ease } from '#art/skeletons/motion';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The order matters, because `tag` takes the paints by position: light, middle, dark, outline. The
 * keys also become the names of the pictures.
 */
const colours = {
  red: ['#ff9c7d', '#f23440', '#a80d20', '#5c0610'],
  purple: ['#e9a4ff', '#a63df2', '#5f12b4', '#330566'],
  blue: ['#96ddff', '#2a8cf0', '#0c47b8', '#062461'],
  green: ['#c8f78a', '#4dbd33', '#1a7d1c', '#0b3f0d'],
} as const;
type Colour = keyof typeof colours;

/** The outline of a price tag, with a point on its left. */
const outline = 'M-93 7Q-100 0-93-7L-72-28Q-68-32-62-32L80-32Q92-32 92-20L92 20Q92 32 80 32L-62 32Q-68 32-72 28Z';

/**
 * Painted from back to front: the wide border first, then the body over its inner half, the lit
 * and shaded edges, and the hole at the pointed end.
 */
const tag = ([light, middle, dark, ink]: readonly [string, string, string, string]) =>
  picture(
    206,
    82,
    lines(outline, [ink, 9], ['#ffd25a', 5]) +
      shape(outline, down(light, `${middle} 45%`, dark)) +
      edge(outline, 'above', 9, '#ffffff70') +
      edge(outline, 'below', 5, `${palette.rim}90`) +
      oval(-70, 0, 8, 8, ink) +
      oval(-70, 0, 5, 5, ball('#fff6c4', '#ffd25a', '#9c5a10')),
  );

const flash = oval(0, 0, 14, 14, glow('#ffffff90', '#ffffff00')) + shape('M0-30Q1-1 30 0Q1 1 0 30Q-1 1-30 0Q-1-1 0-30Z', '#ffffff');

/** A light shines at one corner of the tag, and then at another. */
const shining = (colour: Colour): AnimationSource => ({
  duration: 2.4,
  bones: {
    flash: {
      scaleX: flare,
      scaleY: flare,
      angle: ease(0, 0, 2.4, 180),
      x: [
        [0, 0, 'step'],
        [1.2, -138, 'step'],
      ],
      y: [
        [0, 0, 'step'],
        [1.2, -50, 'step'],
      ],
    },
  },
  slots: { tag: { picture: [[0, colour]] } },
});
/**
 * The size is 0 from 0.8 to 1.2, which hides the jump at 1.2 from 78, 25 to -60, -25. `shining`
 * reads this constant, so it must be set before the first call in the export below.
 */
const flare = ease(0, 0, 0.35, 0.75, 0.8, 0, 1.2, 0, 1.5, 0.6, 1.9, 0, 2.4, 0);

/**
 * The slot starts with "red" and each animation replaces it at time 0.
 */
export default {
  pictures: { ...Object.fromEntries(Object.entries(colours).map(([name, paints]) => [name, tag(paints)])), flash: picture(64, 64, flash) },
  bones: [{ name: 'root' }, { name: 'flash', parent: 'root', x: 78, y: 25 }],
  slots: [
    { name: 'tag', bone: 'root', picture: 'red' },
    { name: 'flash', bone: 'flash', picture: 'flash', glow: true },
  ],
  animations: { red: shining('red'), purple: shining('purple'), blue: shining('blue'), green: shining('green') },
} satisfies SkeletonSource;
