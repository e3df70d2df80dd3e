import type { Draft, ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { finaleOf } from '#rules/room/finales';
import type { Debt } from '../../accounts/Debt';
import type { Dice } from '../Dice';
import type { Fish, FishRecord } from '../fish/Fish';
import { takeAlong } from '../fish/takeAlong';
import { sharesOf } from '../prizes/shares';
import { poolsOf } from '../rewards/pools';
import { poolIn } from '../rewards/SharedPools';
import type { PoolShare } from '../rewards/StarPools';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** How often a beaten boss strikes, at least and at most. */
const BLOWS = [3, 5] as const;
/** Milliseconds from one strike to the next, and from the begin of a strike until its win is shown. The last strike may take longer. */
const PACE: Pace = { strikes: 3200, hits: 1300 };
/**
 * These bosses are slower: the moon lady shoots many times with each strike, and fire kirins leap first and return to the middle in the
 * end.
 */
const SLOW: { readonly [Role in FishRole]?: Pace } = {
  [FishRole.MoonLady]: { strikes: 6400, hits: 1300 },
  [FishRole.FireKirin]: { strikes: 6400, hits: 2000, lastHits: 9800 },
};
/** The most fish that die of one strike, and which part of its win they can be worth. */
const VICTIMS = 4;
const PART = 0.6;

/** The `OtherType` with which clients are told who has a treasure box of the dragon. */
const BOXES = 3;

/** Players who beat this boss get a share of the room's pool. */
const withPool = GreatFish.RockStar;

interface Pace {
  readonly strikes: number;
  readonly hits: number;
  readonly lastHits?: number;
}

interface Finale {
  readonly seat: Seat;
  readonly fish: Fish;
  readonly price: number;
  /** What has been won after each strike. */
  readonly totals: readonly number[];
  /** The share of a pool that is paid after the last strike. */
  readonly share: PoolShare | null;
  readonly debt: Debt;
  readonly done: (hasLeft: boolean) => void;
  /** How many strikes have been counted. */
  counted: number;
  isStriking: boolean;
  next: number;
}

/**
 * When a great boss is beaten, he strikes the sea for his catcher. What the strikes win was drawn with the catch, and is paid with the last
 * one.
 */
export class Finales {
  private readonly finales = new Set<Finale>();

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {}

  has(kind: number): boolean {
    return finaleOf(kind) !== undefined;
  }

  /** The bosses that are striking now. */
  get fish(): Fish[] {
    return [...this.finales].map(({ fish }) => fish);
  }

  /**
   * The records of these bosses for players who sit down now. `Params` says how often a boss has been hit and how many hits it takes, so
   * clients know that these are beaten. The moon lady is left out, because clients show her strikes without the fish.
   */
  get records(): FishRecord[] {
    const seen = this.fish.map(({ record }) => record).filter(({ Type }) => Type !== FishRole.MoonLady);
    return seen.map((record) => ({ ...record, Params: record.Params?.length ? record.Params : [1, 1] }));
  }

  /** Begins the strikes. `done` is called when the coins are paid. */
  begin(seat: Seat, fish: Fish, score: number, price: number, done: Finale['done']): void {
    let total = 0;
    const { clock, room } = this.table;
    const hasPool = fish.swimmer.kind.kind === withPool;
    const share = hasPool ? poolsOf(clock).star.draw(seat, poolIn(room), score, this.dice) : null;
    const { staked, prize } = share ?? { staked: 0, prize: 0 };
    const totals = sharesOf(score - staked, Math.round(this.dice.between(BLOWS)), this.dice)
      .sort((a, b) => a - b)
      .map((share) => (total += share));
    const next = clock.now() + PACE.hits;
    this.finales.add({
      seat,
      fish,
      price,
      totals,
      share,
      debt: seat.owe(score - staked + prize),
      done,
      counted: 0,
      isStriking: false,
      next,
    });
    this.table.seaPlan.finales++;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const finale of this.finales) if (now >= finale.next) this.step(finale, now);
  }

  /** Tells a player who sits down while the dragon is fought who has a treasure box already. */
  show(seat: Seat): void {
    for (const { id, boxes } of this.table.sea.all()) {
      const FishInfo = { ID: id, Type: FishRole.Dragon, Params: [0, 0, 0, ...boxes] };
      if (boxes.length > 0) seat.send('FishInfoChangeResp', { FishInfo, OtherType: BOXES });
    }
  }

  /** Players who leave are paid at once. */
  end(seat: Seat): void {
    for (const finale of this.finales) {
      if (finale.seat !== seat) continue;
      finale.counted = finale.totals.length;
      this.pay(finale, true);
      this.tell(finale, 1, { UserOut: true });
    }
  }

  private step(finale: Finale, now: number): void {
    const { phase, role, sinks = 0 } = finaleOf(finale.fish.swimmer.kind.kind) ?? {};
    const atOnce = phase === undefined;
    const { strikes, hits, lastHits = hits } = (role !== undefined && SLOW[role]) || PACE;
    const isLast = finale.counted === finale.totals.length - 1;
    finale.isStriking = !atOnce && !finale.isStriking;
    finale.next = now + (finale.isStriking ? (isLast ? lastHits : hits) : atOnce ? strikes : strikes - hits);
    if (finale.isStriking) {
      if (finale.counted === 0) finale.next += 1000 * sinks;
      this.tell(finale, 0);
      return;
    }
    finale.counted++;
    const FishInfo = this.strike(finale);
    if (finale.counted === finale.totals.length) this.pay(finale, false);
    this.tell(finale, 1, { FishInfo });
  }

  private pay(finale: Finale, hasLeft: boolean): void {
    this.finales.delete(finale);
    this.table.seaPlan.finales--;
    const { seat, totals, share, debt } = finale;
    seat.purse.earn((totals.at(-1) ?? 0) + (share?.prize ?? 0));
    debt.end();
    if (share?.prize && !hasLeft) {
      const { share: CfgMul, pool: ShowPoolVal, prize: Score } = share;
      this.table.tell('GhostKingReturnScoreResp', { ChairID: seat.chair, CfgMul, ShowPoolVal, Score });
    }
    finale.done(hasLeft);
  }

  /**
   * Lets fish die of the strike, and returns their records. They are worth a part of what it wins. The moon lady's last step is no strike.
   */
  private strike({ fish, totals, counted, price }: Finale): FishRecord[] {
    const { sea, clock } = this.table;
    if (fish.swimmer.kind.kind === GreatFish.MoonLady && counted === totals.length) return [];
    const won = (totals[counted - 1] ?? 0) - (totals[counted - 2] ?? 0);
    return takeAlong(sea, sea.inView(clock.now()), price, won * PART, VICTIMS).DeadInfo;
  }

  /** Where a leaping boss goes next. The last two leaps lead to the middle. */
  private stationOf(left: number): number {
    return left <= 2 ? 0 : 1 + Math.floor(this.dice.random() * 4);
  }

  private tell({ seat, fish, totals, counted, price }: Finale, phase: 0 | 1, more: Draft<ResponseOf<'GhostKingOnDeadResq'>> = {}): void {
    const { kind } = fish.swimmer.kind;
    const form = finaleOf(kind);
    if (!form) return;
    const { role: FishType, isTogether, isFromNought } = form;
    const atOnce = form.phase === undefined;
    const isMoonLady = FishType === FishRole.MoonLady;
    const won = totals[counted - 1] ?? 0;
    const Params = isMoonLady
      ? [phase, multipleOf(totals, counted, price), won, 0, 0]
      : form.phase === 1
        ? [this.stationOf(totals.length - counted), phase]
        : [phase, kind];
    const shown = totals.slice(0, counted);
    this.table.tell('GhostKingOnDeadResq', {
      ChairId: seat.chair,
      FishType,
      IsKill: atOnce || undefined,
      CurHitCount: isTogether ? 2 * counted + 1 - phase : counted,
      TotalHitCount: totals.length,
      ShowScoreArray: isFromNought ? [0, ...shown] : shown,
      FinalWinScore: totals.at(-1),
      Params,
      ...more,
    });
  }
}

/** The multiple that the moon lady shows. It rises only with every other strike, and the last strike raises it to the whole win. */
function multipleOf(totals: readonly number[], counted: number, price: number): number {
  const raised = counted >= totals.length - 1 ? totals.length : counted % 2 === 0 ? counted - 1 : counted;
  return Math.round((totals[raised - 1] ?? 0) / price);
}
