type Reporter = (error: unknown, where: string) => void;

let reporter: Reporter = (error, where) => console.error(`${where}:`, error);

/** Who hears of errors thrown inside hooks, timers and handlers. A test may collect them. */
export function reportErrorsTo(next: Reporter): Reporter {
  const previous = reporter;
  reporter = next;
  return previous;
}

export function report(error: unknown, where: string): void {
  reporter(error, where);
}

const faulty = new WeakSet<object>();

/** For what runs in every frame: of each owner only the first error is reported. */
export function reportOnce(owner: object, error: unknown, where: string): void {
  if (faulty.has(owner)) return;
  faulty.add(owner);
  reporter(error, where);
}

/** Runs one observer among many: an error in it is reported and stops none of the others. */
export function guarded(where: string, run: () => void): void {
  try {
    run();
  } catch (error) {
    reporter(error, where);
  }
}
