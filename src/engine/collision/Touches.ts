/** What one collider touches, by id. */
export class Touches {
  private readonly ids: number[] = [];
  /** The last pass at which each touched. */
  private readonly passes: number[] = [];

  /** Notes a touch; true if there was none at the pass before. */
  note(id: number, pass: number): boolean {
    const { ids, passes } = this;
    let at = 0;
    while (at < ids.length && ids[at] !== id) at++;
    if (passes[at] === pass - 1) {
      passes[at] = pass;
      return false;
    }
    // An entry of an ended contact serves again, so that nothing grows with time.
    for (let i = 0; at === ids.length && i < at; i++) if ((passes[i] as number) < pass - 1) at = i;
    ids[at] = id;
    passes[at] = pass;
    return true;
  }

  clear(): void {
    this.ids.length = 0;
    this.passes.length = 0;
  }
}
