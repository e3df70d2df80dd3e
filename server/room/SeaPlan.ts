import type { Sea } from './fish/Sea';

/**
 * Who waits for whom. The sea is "still" while the director keeps it empty, and a "finale" is the strikes of a beaten boss. A "next" boss
 * comes soon, or is late because others have the sea. `advance` says when the room's own bosses and formations wait.
 */
const waitsFor = {
  worldBoss: ['still', 'formation', 'boss', 'finale', 'empress'],
  dragonKing: ['still', 'formation', 'boss', 'finale', 'worldBoss'],
  // The director can send her into a still sea.
  empress: ['formation', 'boss', 'finale', 'worldBoss'],
  bets: ['still', 'boss', 'finale', 'empress', 'worldBoss'],
  horn: ['boss', 'worldBoss', 'nextWorldBoss', 'nextBoss'],
  // Bosses that players can call even if others are there. But players who call one after the other must not keep the next boss away.
  calledBoss: ['nextWorldBoss', 'nextBoss'],
  // The dragon king can also be called when he is the next boss himself.
  calledKing: ['nextWorldBoss'],
  chargedFish: ['still', 'formation', 'boss'],
  // Other bosses and prize fish that come in addition to the room's own.
  boss: ['still', 'boss'],
  prize: ['still'],
} as const;

/**
 * For so many seconds before a world boss or the dragon king, the room's own bosses and formations stay away, and before a world boss also
 * those that players call.
 */
const QUIET = 90;
/** They also stay away for so many seconds after a world boss or a finale, while everybody looks at what was won. */
export const RESTS = 14;
/** If the sea is taken when the dragon king or the empress should come, they try again after so many seconds. */
const WAITS = 15;

/** When a boss comes next, and whether it has the sea now. World bosses have the sea from their announcement on. */
const absent = { comesAt: Number.POSITIVE_INFINITY, isOn: false };

/** Knows who has the sea of a table now, who comes next, and who waits for whom. */
export class SeaPlan {
  /** The kind of the current or next world boss, and when its visit will be over at the latest. */
  worldBoss = { ...absent, kind: 0, till: 0 };
  readonly dragonKing = { ...absent };
  readonly empress = { ...absent };
  /** How many beaten bosses are striking now. */
  finales = 0;
  private restsTill = 0;
  private now = 0;

  constructor(private readonly sea: Sea) {}

  allows(who: keyof typeof waitsFor): boolean {
    const { sea, finales, dragonKing, empress, worldBoss } = this;
    const there = {
      still: sea.isStill,
      formation: sea.hasFormation,
      boss: sea.hasBoss,
      finale: finales > 0,
      empress: empress.isOn,
      worldBoss: worldBoss.isOn,
      nextWorldBoss: this.isNext(worldBoss, QUIET),
      nextBoss: [dragonKing, empress].some((boss) => this.isNext(boss, WAITS)),
    };
    return !waitsFor[who].some((other) => there[other]);
  }

  /**
   * Returns when a boss can really come: as planned, or later because of others. World bosses keep the hours that players are told, so a boss
   * who would still be there waits until the world boss has left. `stays` is for how many seconds the boss needs the sea.
   */
  timeFor(boss: 'dragonKing' | 'empress', stays: number, now: number): number {
    const { comesAt } = this[boss];
    const { worldBoss } = this;
    const isInTheWay = worldBoss.isOn || comesAt + stays * 1000 > worldBoss.comesAt;
    if (isInTheWay && comesAt < worldBoss.till) return worldBoss.till;
    return now >= comesAt && !this.allows(boss) ? now + WAITS * 1000 : comesAt;
  }

  /** To be called several times a second. Tells the sea whether the room's own bosses and formations may come. */
  advance(now: number): void {
    this.now = now;
    const { worldBoss, dragonKing, empress, finales } = this;
    if (worldBoss.isOn || finales > 0) this.restsTill = now + RESTS * 1000;
    const isSoon = [worldBoss, dragonKing].some(({ comesAt, isOn }) => !isOn && now > comesAt - QUIET * 1000);
    this.sea.isReserved = now < this.restsTill || empress.isOn || isSoon;
  }

  /** Whether a boss comes within so many seconds, or should be here already and only waits for the sea. */
  private isNext({ comesAt, isOn }: typeof absent, seconds: number): boolean {
    return !isOn && !this.sea.isStill && this.now > comesAt - seconds * 1000;
  }
}
