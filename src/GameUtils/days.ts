import { clock } from '#engine/time/Clock';
import { GlobalTimer } from './GlobalTimer';

// Days are those of the device's place.

/** When today began on the device's clock, in milliseconds. */
export function getTodayTimeStamp(): number {
  return new Date(clock.now()).setHours(0, 0, 0, 0);
}

/** Whole seconds until the next day on the device's clock. */
export function getTodayLastTime(): number {
  const now = clock.now();
  return Math.floor((new Date(now).setHours(24, 0, 0, 0) - now) / 1000);
}

/** Milliseconds until the next day on the server's clock. */
export function getSerVerLastTime(): number {
  return GlobalTimer.getMidnight() - GlobalTimer.getServerTimer();
}
