/** Where it is weak: with its last life. */
const WEAK = 10;
const FULL = 1000;
/** The part of a life that hits without luck can take. */
const most = 0.9;

/** How much strength is left of somebody who can be beaten several times. Every hit is seen, though only luck beats them. */
export class Health {
  left: number;
  private hits = 0;
  private told = FULL;

  constructor(
    private readonly lives: number,
    /** Hits that a life takes on average. */
    private readonly each: number,
    /** The last life is shown as weakness. */
    private readonly isWeakInTheEnd: boolean,
  ) {
    this.left = lives;
  }

  /** In tenths of a per cent. */
  get strength(): number {
    if (this.left === 0) return 0;
    const weak = this.isWeakInTheEnd ? 1 : 0;
    if (this.left <= weak) return WEAK;
    const part = (this.left - weak - Math.min(most, this.hits / this.each)) / (this.lives - weak);
    const strength = Math.round(part * FULL);
    // Only when a life is lost clients are to show it, and know that by a round number.
    return this.hits > 0 && strength % 10 === 0 ? strength + 1 : Math.max(WEAK + 1, strength);
  }

  hit(isBeaten: boolean): void {
    this.hits = isBeaten ? 0 : this.hits + 1;
    if (isBeaten) this.left--;
  }

  /** It has changed so much since the last time that clients should hear of it. */
  tells(): boolean {
    const { strength } = this;
    if (this.hits > 0 && this.told - strength < FULL / 50) return false;
    this.told = strength;
    return true;
  }
}
