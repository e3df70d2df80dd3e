/** Shots a second. */
const usual = 6.5;
const quick = 7;
const frenzied = 8.4;

const quickCannons: readonly number[] = [10208, 10212, 10213, 10214, 10215, 10216];

/** The laser burns for a while. */
const laser = { cannon: 40, seconds: 1.1 };

/** Seconds between two shots of a cannon. */
export function shotInterval(cannon: number, isFrenzied = false): number {
  if (cannon === laser.cannon) return laser.seconds;
  if (isFrenzied) return 1 / frenzied;
  return 1 / (quickCannons.includes(cannon) ? quick : usual);
}
