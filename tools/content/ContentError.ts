/** The faults in the sources of a build, one line for each. */
export class ContentError extends Error {
  constructor(readonly problems: string[]) {
    super(problems.join('\n'));
    this.name = 'ContentError';
  }
}

/** The lines of an error. If the error doesn't name its source itself, `place` is put in front. */
export function problemsOf(error: unknown, place: string): string[] {
  if (error instanceof ContentError) return error.problems;
  return [`${place}: ${error instanceof Error ? error.message : error}`];
}

/**
 * Does the work for all items, even when some fail, and then throws one error with all faults. The results are in the order of the items.
 */
export async function forAll<T, R>(items: readonly T[], placeOf: (item: T) => string, work: (item: T) => R | Promise<R>): Promise<R[]> {
  const faults: string[][] = [];
  const results: R[] = [];
  await Promise.all(
    items.map(async (item, i) => {
      try {
        results[i] = await work(item);
      } catch (error) {
        faults[i] = problemsOf(error, placeOf(item));
      }
    }),
  );
  const problems = faults.flat();
  if (problems.length > 0) throw new ContentError(problems);
  return results;
}
