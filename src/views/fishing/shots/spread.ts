/** Degrees between the bullets of one shot, and when all of them follow one fish. */
const usual = 20;
const aroundFish = 52;

/** Bullets are numbered by threes: the first number of a shot belongs to its middle, the next to its right, the last to its left. */
export const numbersOfShot = 3;

/** How far to the right of the middle a bullet of that number flies. */
export function sideAngle(number: number, followsFish: boolean): number {
  const side = [0, 1, -1][number % numbersOfShot] ?? 0;
  return side * (followsFish ? aroundFish : usual);
}
