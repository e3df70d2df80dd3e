type Reporter = (error: unknown, where: string) => void;

let reporter: Reporter = (error, where) => console.error(`${where}:`, error);

/** Who hears of errors thrown inside hooks, timers and handlers. A test may collect them. */
export function reportErrorsTo(next: Reporter): Reporter {
  const previous = reporter;
  reporter = next;
  return previous;
}

/** An error that ends what waits for something, and that the player has been told of already. It is not reported. */
export class Told extends Error {}

export function report(error: unknown, where: string): void {
  if (!(error instanceof Told)) reporter(error, where);
}

const faulty = new WeakSet<object>();

/** For what runs in every frame: of each owner only the first error is reported. */
export function reportOnce(owner: object, error: unknown, where: string): void {
  if (faulty.has(owner)) return;
  faulty.add(owner);
  reporter(error, where);
}

/** Runs one observer among many: an error in it, also a later one of an async function, is reported and stops none of the others. */
export function guarded(where: string, run: () => unknown): void {
  try {
    const result = run();
    if (result instanceof Promise) result.catch((error) => report(error, where));
  } catch (error) {
    report(error, where);
  }
}
