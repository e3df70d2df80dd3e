/** How many seconds a match for coupons lasts. The first and the last second both belong to it. */
export const matchLength = 300;

/**
 * The hours at whose half past a match begins, counted from the beginning of the day: -1 is the last hour of the day before, and 24 and 33
 * belong to the next day.
 */
const matchHours = [-1, 0, 1, ...Array.from({ length: 15 }, (_, i) => 9 + i), 24, 33];

/** When the matches around the day of `now` begin, in seconds. `now` is in milliseconds. */
export const matchStarts = (now: number): number[] => matchHours.map((hour) => Math.floor(new Date(now).setHours(hour, 30, 0, 0) / 1000));

/** The fishing kings' contest begins at twenty past these hours. Below is its length in seconds. */
export const kingHours = [0, 1, 12, 18, 20, 21, 22, 23];
export const kingLength = 600;

/** The times of the contests as texts, for example "12:20". */
export const kingTimes = kingHours.map((hour) => `${hour}:20`);

/** The same for the fishing kings' contests: the last one of the day before, all of the day, and the first one of the next day. */
export const kingStarts = (now: number): number[] =>
  [(kingHours.at(-1) ?? 0) - 24, ...kingHours, 24 + (kingHours[0] ?? 0)].map((hour) =>
    Math.floor(new Date(now).setHours(hour, 20, 0, 0) / 1000),
  );
