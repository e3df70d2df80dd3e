/** Works out where the lines of a long list lie, from their lengths. */
export class ListLines {
  /** The start of each line, and after the last line where the next one would start. */
  private readonly starts: number[];

  constructor(
    readonly count: number,
    lengthOf: (line: number) => number,
    private readonly spacing = 0,
    private readonly padding = 0,
  ) {
    this.starts = [padding];
    for (let line = 0; line < count; line++) this.starts.push(this.start(line) + lengthOf(line) + spacing);
  }

  /** The length of the whole list, with the padding at both ends. */
  get length(): number {
    return this.start(this.count) - (this.count > 0 ? this.spacing : 0) + this.padding;
  }

  start(line: number): number {
    return this.starts[line] ?? 0;
  }

  lengthOf(line: number): number {
    return this.start(line + 1) - this.start(line) - this.spacing;
  }

  /** Returns the first line that ends after `from`, and the first one that starts at `to` or later. */
  between(from: number, to: number): [first: number, end: number] {
    const first = this.firstWhere((line) => this.start(line + 1) - this.spacing > from);
    return [
      first,
      Math.max(
        first,
        this.firstWhere((line) => this.start(line) >= to),
      ),
    ];
  }

  private firstWhere(holds: (line: number) => boolean): number {
    let low = 0;
    let high = this.count;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (holds(middle)) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}
