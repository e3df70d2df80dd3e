/** Days as players live them, by the clock on the wall. All times are in milliseconds. */
export function midnight(time: number): number {
  return new Date(time).setHours(0, 0, 0, 0);
}

/** Midnight of the week's first day. */
export function monday(time: number): number {
  const date = new Date(midnight(time));
  return date.setDate(date.getDate() - ((date.getDay() + 6) % 7));
}

export const nextMonday = (time: number): number => addDays(monday(time), 7);

/** Midnight so many days before or after that one. */
export function addDays(time: number, days: number): number {
  const date = new Date(midnight(time));
  return date.setDate(date.getDate() + days);
}

/** Whole days from one midnight to another: one can have 23 or 25 hours. */
export const daysBetween = (from: number, to: number): number => Math.round((midnight(to) - midnight(from)) / (24 * 3600_000));

/** Midnight of the month's first day. */
export function monthsBegin(time: number): number {
  return new Date(midnight(time)).setDate(1);
}

const two = (value: number) => `${value}`.padStart(2, '0');

/** A day as players read it: 2024-03-05. */
export function dateOf(moment: number): string {
  const date = new Date(moment);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** The same with the minute: 2024-03-05 09:07. */
export function timeOf(moment: number): string {
  const date = new Date(moment);
  return `${dateOf(moment)} ${two(date.getHours())}:${two(date.getMinutes())}`;
}
