import { clock } from '../time/Clock';

/** Milliseconds before each further attempt. */
const pauses = [500, 1000, 2000, 4000, 8000];

/** An error that would happen again, so no further attempt is made. */
export class FinalError extends Error {}

/** Does something that may fail because of the network. Tries again after growing pauses. */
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
