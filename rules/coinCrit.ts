/** How likely a crit is so strong; higher ones than the pack's best don't come. None leaves the gold as it was. */
export const critWeight = (multiple: number): number => 0.6 ** (multiple - 2);

/** What it is on average. */
export function meanCrit(top: number): number {
  const multiples = Array.from({ length: top - 1 }, (_, i) => i + 2);
  const sum = (of: (multiple: number) => number) => multiples.reduce((all, one) => all + of(one), 0);
  return sum((one) => one * critWeight(one)) / sum(critWeight);
}
