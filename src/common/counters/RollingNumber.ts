/** A number that moves towards a target step by step. Its owner decides when the steps come. */
export class RollingNumber {
  constructor(
    public value: number,
    private readonly target: number,
    /** Negative to count down. */
    private readonly step: number,
  ) {}

  /** Makes one step, never past the target. Returns false if the target had been reached before. */
  advance(): boolean {
    const { value, target, step } = this;
    const left = step > 0 ? target - value : value - target;
    this.value = left > Math.abs(step) ? value + step : target;
    return left > 0;
  }
}
