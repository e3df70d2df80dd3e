import { clock } from '../time/Clock';

/** Milliseconds between one try and the next. */
const pauses = [500, 1000, 2000, 4000, 8000];

/** Asking again won't change this answer. */
export class FinalError extends Error {}

/** Does what the network may spoil, and tries again after growing pauses. */
export async function persist<T>(work: () => Promise<T>): Promise<T> {
  for (const pause of pauses) {
    try {
      return await work();
    } catch (error) {
      if (error instanceof FinalError) throw error;
    }
    await new Promise<void>((goOn) => clock.after(pause, goOn));
  }
  return work();
}
