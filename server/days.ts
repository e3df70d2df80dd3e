// Days by the local time of the server. All times are in milliseconds.

/** The midnight at which that day began. */
export function midnight(time: number): number {
  return new Date(time).setHours(0, 0, 0, 0);
}

/** The midnight at which that week began. */
export const monday = (time: number): number => addDays(time, -((new Date(time).getDay() + 6) % 7));

export const nextMonday = (time: number): number => addDays(monday(time), 7);

/** The midnight so many days after the one at which that day began. The number may be negative. */
export function addDays(time: number, days: number): number {
  const date = new Date(midnight(time));
  // Where clocks go forward at midnight, that day begins at one o'clock.
  return midnight(date.setDate(date.getDate() + days));
}

/** The number of days between two dates of the calendar. Some islands have skipped a day, and a day can have 23 or 25 hours. */
export const daysBetween = (from: number, to: number): number => dayNumber(to) - dayNumber(from);

function dayNumber(time: number): number {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / (24 * 3600_000);
}

/** The midnight at which that month began. */
export const monthsBegin = (time: number): number => midnight(new Date(midnight(time)).setDate(1));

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
