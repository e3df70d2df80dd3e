/** Degrees between the bullets of one shot: usually, and when all of them follow a fish. */
const usual = 20;
const aroundFish = 52;

/** Each shot uses three numbers for its bullets: the first for the middle one, the second for the right one, the third for the left one. */
export const numbersOfShot = 3;

/** The angle by which the bullet with this number flies to the right of the middle one. */
export function sideAngle(number: number, followsFish: boolean): number {
  const side = [0, 1, -1][number % numbersOfShot] ?? 0;
  return side * (followsFish ? aroundFish : usual);
}
