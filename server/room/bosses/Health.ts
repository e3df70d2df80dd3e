/** The strength that is shown during the last life, if that counts as weakness. */
const WEAK = 10;
const FULL = 1000;
/** Hits alone can take at most this part of a life. The rest goes only when the boss is beaten. */
const most = 0.9;

/** The strength of a boss who must be beaten several times. It sinks with every hit, although only luck decides when he is beaten. */
export class Health {
  left: number;
  private hits = 0;
  private told = FULL;

  constructor(
    private readonly lives: number,
    /** After how many hits he loses a life on average. */
    private readonly each: number,
    /** Whether he is shown as weak during his last life. */
    private readonly isWeakInTheEnd: boolean,
  ) {
    this.left = lives;
  }

  /** The remaining strength, in tenths of a per cent. */
  get strength(): number {
    if (this.left === 0) return 0;
    const weak = this.isWeakInTheEnd ? 1 : 0;
    if (this.left <= weak) return WEAK;
    const part = (this.left - weak - Math.min(most, this.hits / this.each)) / (this.lives - weak);
    const strength = Math.round(part * FULL);
    // Clients take a round number for the loss of a life, so other numbers must not be round.
    return this.hits > 0 && strength % 10 === 0 ? strength + 1 : Math.max(WEAK + 1, strength);
  }

  hit(isBeaten: boolean): void {
    this.hits = isBeaten ? 0 : this.hits + 1;
    if (isBeaten) this.left--;
  }

  /** Whether the strength has changed so much that clients should be told again. */
  tells(): boolean {
    const { strength } = this;
    if (this.hits > 0 && this.told - strength < FULL / 50) return false;
    this.told = strength;
    return true;
  }
}
