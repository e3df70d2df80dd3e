/** Seconds that a match for coupons lasts. Both the first and the last one belong to it. */
export const matchLength = 300;

/** Each match begins at half past. Hours from the begin of the day: -1 is the last hour of the day before. */
const matchHours = [-1, 0, 1, ...Array.from({ length: 15 }, (_, i) => 9 + i), 24, 33];

/** When matches begin around the day of that moment, in seconds. `now` is in milliseconds. */
export const matchStarts = (now: number): number[] => matchHours.map((hour) => Math.floor(new Date(now).setHours(hour, 30, 0, 0) / 1000));

/** Fishing kings compete at twenty past these hours, for so many seconds. */
export const kingHours = [0, 1, 12, 18, 20, 21, 22, 23];
export const kingLength = 600;

/** Hours and minutes as the clock on the wall shows them. */
export const kingTimes = kingHours.map((hour) => `${hour}:20`);

/** The same for them: the last contest of the day before, those of the day, and the first one of the next. */
export const kingStarts = (now: number): number[] =>
  [(kingHours.at(-1) ?? 0) - 24, ...kingHours, 24 + (kingHours[0] ?? 0)].map((hour) =>
    Math.floor(new Date(now).setHours(hour, 20, 0, 0) / 1000),
  );
