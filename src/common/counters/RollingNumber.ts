/** A number on its way to another one, a step at a time. Its owner decides when the steps come. */
export class RollingNumber {
  constructor(
    public value: number,
    private readonly target: number,
    /** Below 0 to count down. */
    private readonly step: number,
  ) {}

  /** Never goes past the target. False once there was no way left. */
  advance(): boolean {
    const { value, target, step } = this;
    const left = step > 0 ? target - value : value - target;
    this.value = left > Math.abs(step) ? value + step : target;
    return left > 0;
  }
}
