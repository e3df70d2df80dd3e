import { effect } from '../draw';

// Helpers for painting seas. Seas have no outlines: distant things are soft, and old things have no straight edges.

export const blurred = (size: number, drawing: string) => effect(`<feGaussianBlur stdDeviation="${size}"/>`, drawing);

const noise = (seed: number, grain: string, kind = 'fractalNoise') =>
  `<feTurbulence type="${kind}" baseFrequency="${grain}" numOctaves="2" seed="${seed}" result="noise"/>`;

/** The drawing library crops the drawing that a filter gets, but not the noise. This step gives both the same size. */
const source = '<feMerge result="source"><feMergeNode in="SourceGraphic"/></feMerge>';
/** Smooths jagged edges. A blur that is as narrow takes twice as long. */
const smoothed = (weights: string, result = '') =>
  `<feConvolveMatrix order="3" kernelMatrix="${weights}"${result && ` result="${result}"`}/>`;

const displaced = (size: number) =>
  `<feDisplacementMap in="source" in2="noise" scale="${size * 2}" xChannelSelector="R" yChannelSelector="G"/>${smoothed('1 2 1 2 4 2 1 2 1', 'worn')}`;

/** Makes the edges of a drawing uneven, `size` deep, as if water had worn them away. */
export const worn = (seed: number, size: number, drawing: string) => effect(source + noise(seed, '.02') + displaced(size), drawing);

/** Does the same for stone and sand, and makes their surface rough, lit from above left. */
export const rough = (seed: number, size: number, drawing: string, relief = 2) =>
  effect(
    source +
      noise(seed, '.014 .022') +
      displaced(size) +
      `<feDiffuseLighting in="noise" surfaceScale="${relief * 4}" diffuseConstant="1.25" lighting-color="#fff"><feDistantLight azimuth="235" elevation="52"/></feDiffuseLighting>` +
      '<feComposite in2="worn" operator="arithmetic" k1="1" k2="0" k3="0" k4="0"/>',
    drawing,
  );

/** Fills the drawing's shape with soft clouds of its own colour. */
export const cloudy = (seed: number, drawing: string, grain = '.003 .008') =>
  effect(
    `${noise(seed, grain)}<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 3 0 0 0 -1.1"/><feComposite in="SourceGraphic" operator="in"/>`,
    drawing,
  );

/** Fills the drawing's shape with the net of light that waves make. A higher `width` makes its lines wider. */
export const rippled = (seed: number, drawing: string, grain = '.009 .03', width = 1) =>
  effect(
    `${noise(seed, grain, 'turbulence')}<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 ${-9 / width} 0 0 0 1.2"/>${smoothed('1 1 1 1 1 1 1 1 1')}<feComposite in="SourceGraphic" operator="in"/>`,
    drawing,
  );
