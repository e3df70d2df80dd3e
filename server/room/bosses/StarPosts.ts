import { ItemId } from '#rules/ItemId';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Attack } from './Harm';

/** How many players find gold in a post, and how much: so many times what they have shot at its guard. */
const SHARES = 3;
const TIMES: readonly [number, number] = [0.5, 1.5];
/** Players who have hit the guard less often can't open its post. A guard takes some fifty hits from the whole table. */
const LEAST = 10;
/** Seconds until a robot opens a post, and for which the posts stay after the tortoise was beaten. */
const ROBOTS: readonly [number, number] = [8, 60];
const STAYS = 60;

interface Post {
  readonly kind: number;
  /** How much gold each of those who may open it has shot at its guard. */
  readonly harm: ReadonlyMap<Seat, number>;
  readonly log: { seat: Seat; NickName: string; GotScore: number }[];
  readonly opened: Set<Seat>;
  /** When robots will open it. */
  readonly robots: Map<Seat, number>;
}

/** Each guard of the black tortoise leaves a post with gold. Only the first who open it find something. */
export class StarPosts {
  private posts: Post[] = [];
  private till = Number.POSITIVE_INFINITY;

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {}

  /** To be called when a guard has fallen. */
  add(kind: number, attacks: ReadonlyMap<Seat, Attack> = new Map()): void {
    const now = this.table.clock.now();
    const harm = new Map([...attacks].flatMap(([seat, { gold, hits }]) => (hits >= LEAST ? [[seat, gold]] : [])));
    const robots = [...harm.keys()].filter((seat) => seat.isRobot);
    this.till = Number.POSITIVE_INFINITY;
    this.posts.push({
      kind,
      harm,
      log: [],
      opened: new Set(),
      robots: new Map(robots.map((seat) => [seat, now + this.dice.between(ROBOTS) * 1000])),
    });
    for (const seat of this.table.seats.values()) this.show(seat);
  }

  /** To be called when the hunt is over. Players still have some time to open the posts. */
  closeSoon(): void {
    this.till = this.table.clock.now() + STAYS * 1000;
  }

  close(): void {
    if (this.posts.length === 0) return;
    this.posts = [];
    this.table.tell('XuanWuStage2OverResp');
  }

  /** To be called several times a second. */
  advance(now: number): void {
    if (now >= this.till) this.close();
    for (const post of this.posts) {
      for (const [seat, at] of post.robots) {
        if (now < at) continue;
        post.robots.delete(seat);
        if (this.table.seats.get(seat.chair) === seat) this.share(post, seat, true);
      }
    }
  }

  /** Tells a player which posts they can open. Players who have reconnected must also learn that there are none any more. */
  show(seat: Seat): void {
    const XingTieFishID = this.posts.filter((post) => this.mayOpen(post, seat)).map(({ kind }) => kind);
    seat.send('XuanWuXingTieInfoResp', { XingTieFishID });
  }

  open(seat: Seat, FishID = 0): void {
    const post = this.posts.find(({ kind }) => kind === FishID);
    const refused = !post ? 'elsewhere' : post.opened.has(seat) ? 'again' : this.mayOpen(post, seat) ? null : 'tooWeak';
    const AwardScore = post && refused === null ? this.share(post, seat, false) : 0;
    const found = post && { AwardScore, LeftCnt: SHARES - post.log.length, LogInfo: logOf(post, seat) };
    seat.send('XuanWuOpenXingTieReq', { FishID, ResCode: refused ?? (AwardScore > 0 ? 'done' : 'late'), ...(AwardScore > 0 && found) });
    this.show(seat);
  }

  tellLog(seat: Seat, FishID = 0): void {
    const post = this.posts.find(({ kind }) => kind === FishID);
    seat.send('XuanWuXingTieGotLogResp', { LogInfo: post ? logOf(post, seat) : [] });
  }

  private mayOpen({ harm, opened }: Post, seat: Seat): boolean {
    return !opened.has(seat) && harm.has(seat);
  }

  /** Opens the post for a seat, and returns how much gold was found. */
  private share(post: Post, seat: Seat, isTold: boolean): number {
    post.opened.add(seat);
    if (post.log.length >= SHARES) return 0;
    const GotScore = Math.round((post.harm.get(seat) ?? 0) * this.dice.between(TIMES));
    post.log.push({ seat, NickName: seat.account.profile.NickName ?? '', GotScore });
    // For players, their own client tells the others.
    seat.purse.earn(GotScore, isTold);
    if (isTold) this.table.tell('RedundantResp', { Type: AutoDefine.AwardPool, SubType: GotScore, ChairID: seat.chair });
    // The sea takes the gold back little by little.
    if (seat.purse.item === ItemId.Gold) seat.luck.owed -= GotScore;
    return GotScore;
  }
}

const logOf = ({ log }: Post, own: Seat) => log.map(({ seat, NickName, GotScore }) => ({ NickName, GotScore, IsSelf: seat === own }));
