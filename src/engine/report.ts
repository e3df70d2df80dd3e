type Reporter = (error: unknown, where: string) => void;

let reporter: Reporter = (error, where) => console.error(`${where}:`, error);

/** Sets who is told about errors in hooks, timers and handlers, and returns who was before. Tests collect them. */
export function reportErrorsTo(next: Reporter): Reporter {
  const previous = reporter;
  reporter = next;
  return previous;
}

/** Ends something that waited in vain. The player has already been told, so it isn't reported as an error. */
export class Told extends Error {}

export function report(error: unknown, where: string): void {
  if (!(error instanceof Told)) reporter(error, where);
}

const faulty = new WeakSet<object>();

/** For code that runs in every frame: only the first error of each owner is reported. */
export function reportOnce(owner: object, error: unknown, where: string): void {
  if (faulty.has(owner)) return;
  faulty.add(owner);
  reporter(error, where);
}

/**
 * Runs one of many observers. An error in it, also a later one in an async function, is reported and doesn't keep the others from running.
 */
export function guarded(where: string, run: () => unknown): void {
  try {
    const result = run();
    if (result instanceof Promise) result.catch((error) => report(error, where));
  } catch (error) {
    report(error, where);
  }
}
