/** Shots per second. */
const usual = 6.5;
const quick = 7;
const frenzied = 8.4;

const quickCannons: readonly number[] = [10208, 10212, 10213, 10214, 10215, 10216];

/** The seconds between two shots of a cannon. */
export function shotInterval(cannon: number, isFrenzied = false): number {
  if (isFrenzied) return 1 / frenzied;
  return 1 / (quickCannons.includes(cannon) ? quick : usual);
}
