import type { Easing } from './Action';

// Each function goes from 0 to 1. "In" begins slowly; "out" is its mirror image and ends slowly; "in-out" does both.

const out =
  (shape: Easing): Easing =>
  (part) =>
    1 - shape(1 - part);

const inOut =
  (shape: Easing): Easing =>
  (part) =>
    part < 0.5 ? shape(2 * part) / 2 : 1 - shape(2 - 2 * part) / 2;

/** Raises the part to the power of `rate`: 1 is an even pace, and the higher the rate, the slower the start. */
export const easeIn =
  (rate: number): Easing =>
  (part) =>
    part ** rate;
export const easeOut = (rate: number): Easing => out(easeIn(rate));
export const easeInOut = (rate: number): Easing => inOut(easeIn(rate));

export const quadraticIn = easeIn(2);
export const quadraticOut = easeOut(2);
export const quadraticInOut = easeInOut(2);

export const cubicIn = easeIn(3);
export const cubicOut = easeOut(3);
export const cubicInOut = easeInOut(3);

export const quinticIn = easeIn(5);
export const quinticOut = easeOut(5);
export const quinticInOut = easeInOut(5);

export const sineIn: Easing = (part) => 1 - Math.cos((part * Math.PI) / 2);
export const sineOut = out(sineIn);
export const sineInOut = inOut(sineIn);

export const exponentialIn: Easing = (part) => 2 ** (10 * (part - 1));
export const exponentialOut = out(exponentialIn);
export const exponentialInOut = inOut(exponentialIn);

/** Goes a little in the wrong direction first: by a tenth of the whole way if `swing` is 1.7. */
const back =
  (swing: number): Easing =>
  (part) =>
    part * part * ((swing + 1) * part - swing);
export const backIn = back(1.7);
export const backOut = out(backIn);
/** Each half covers only half of the way, so it needs a larger swing to look the same. */
export const backInOut = inOut(back(2.6));

/** Swings like a spring, once per `period` (a part of the whole time). */
export const elasticIn =
  (period = 0.3): Easing =>
  (part) =>
    -(2 ** (10 * (part - 1))) * Math.sin(((part - 1 - period / 4) * 2 * Math.PI) / period);
export const elasticOut = (period?: number): Easing => out(elasticIn(period));
export const elasticInOut = (period?: number): Easing => inOut(elasticIn(period));
