/** What is wrong with the sources of one build, one line for each fault. */
export class ContentError extends Error {
  constructor(readonly problems: string[]) {
    super(problems.join('\n'));
    this.name = 'ContentError';
  }
}

/** The lines of any error; `place` names the source of one that does not name it itself. */
export function problemsOf(error: unknown, place: string): string[] {
  if (error instanceof ContentError) return error.problems;
  return [`${place}: ${error instanceof Error ? error.message : error}`];
}

/** Does all the work, then throws one error with the faults of all that failed. The results keep their order. */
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
