import { effect } from '../draw';

// A sea is painted, not outlined: what lies far off is soft, and nothing old has a straight edge.

export const blurred = (size: number, drawing: string) => effect(`<feGaussianBlur stdDeviation="${size}"/>`, drawing);

const noise = (seed: number, grain: string, kind = 'fractalNoise') =>
  `<feTurbulence type="${kind}" baseFrequency="${grain}" numOctaves="2" seed="${seed}" result="noise"/>`;

/** The renderer crops what a filter is given, but not the noise; merged, both have one size. */
const source = '<feMerge result="source"><feMergeNode in="SourceGraphic"/></feMerge>';
/** Takes the jags off an edge, in half the time of a blur that narrow. */
const smoothed = (weights: string, result = '') =>
  `<feConvolveMatrix order="3" kernelMatrix="${weights}"${result && ` result="${result}"`}/>`;

const displaced = (size: number) =>
  `<feDisplacementMap in="source" in2="noise" scale="${size * 2}" xChannelSelector="R" yChannelSelector="G"/>${smoothed('1 2 1 2 4 2 1 2 1', 'worn')}`;

/** With edges as if water had gnawed at them, `size` deep. */
export const worn = (seed: number, size: number, drawing: string) => effect(source + noise(seed, '.02') + displaced(size), drawing);

/** The same for stone and sand: their faces catch the light from above left. */
export const rough = (seed: number, size: number, drawing: string, relief = 2) =>
  effect(
    source +
      noise(seed, '.014 .022') +
      displaced(size) +
      `<feDiffuseLighting in="noise" surfaceScale="${relief * 4}" diffuseConstant="1.25" lighting-color="#fff"><feDistantLight azimuth="235" elevation="52"/></feDiffuseLighting>` +
      '<feComposite in2="worn" operator="arithmetic" k1="1" k2="0" k3="0" k4="0"/>',
    drawing,
  );

/** Fills the drawing's shape with drifting clouds of its own colour. */
export const cloudy = (seed: number, drawing: string, grain = '.003 .008') =>
  effect(
    `${noise(seed, grain)}<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 3 0 0 0 -1.1"/><feComposite in="SourceGraphic" operator="in"/>`,
    drawing,
  );

/** Fills the drawing's shape with the net of light that waves throw; a higher `width` makes its threads wider. */
export const rippled = (seed: number, drawing: string, grain = '.009 .03', width = 1) =>
  effect(
    `${noise(seed, grain, 'turbulence')}<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 ${-9 / width} 0 0 0 1.2"/>${smoothed('1 1 1 1 1 1 1 1 1')}<feComposite in="SourceGraphic" operator="in"/>`,
    drawing,
  );
