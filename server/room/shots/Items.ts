import type { OutcomeOf } from '#proto/answers';
import type { RequestOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { hornsFor, type TempleBoss, templeBosses, templeWeapons, weaponsFor } from '#rules/room/templeBosses';
import { spend } from '../../accounts/award';
import { bag, holds } from '../../accounts/bag';
import { limits } from '../../limits';
import { table } from '../../tables';
import type { Odds } from '../balance/Odds';
import { type Item, items, kinds } from '../balance/tables';
import type { Scenes } from '../fish/Scenes';
import { takeAlong } from '../fish/takeAlong';
import { isFree } from '../seats/rights';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { Wrath } from './Wrath';

/** Lamps. They can be used only while few fish are there. */
const LAMPS = [ItemId.Lamp, 10178, 10179];
/** Milliseconds between two rests of the sea, in which few fish come, while a player has a lamp. */
const REST_EVERY = 120_000;
/** Milliseconds between two checks of whether a player has a lamp. */
const STEP = 5000;

/** The most items that can be used at a time. */
const MOST = 99;
/** The most fish that die of one blast. */
const VICTIMS = 15;

/** Items whose effect lasts for a time. Rage comes before lock, because clients begin a lock with each rage. */
const lasting = [ItemId.Rage, ItemId.Lock, ItemId.Speed, ItemId.Scatter];

const weapons: readonly number[] = Object.values(templeWeapons).flat();
/** How many horns each boss of the temple costs. */
const horns = () => table('CfgConfig').find(({ Variable }) => Variable === 'JinBiYuZhao')?.Value5;

/** How many items are used at once: only blasts can be more than one. */
const inHeap = (item: Item | undefined, count: number) => (item?.worth ? Math.max(1, Math.min(count, MOST)) : 1);

/** The items that players use at a table. */
export class Items {
  private nextRest = 0;
  private readonly wrath: Wrath;

  constructor(
    private readonly table: TableForParts & { readonly scenes: Scenes },
    private readonly odds: Odds,
  ) {
    this.wrath = new Wrath(table, odds);
  }

  advance(now: number): void {
    this.wrath.advance(now);
    if (now < this.nextRest) return;
    const hasLamp = [...this.table.seats.values()].some(
      ({ account, isRobot }) => !isRobot && LAMPS.some((lamp) => holds(account, lamp, now)),
    );
    this.nextRest = now + (hasLamp ? REST_EVERY : STEP);
    if (hasLamp) this.table.sea.rest(now);
  }

  use(seat: Seat, { PID = 0, Counts = 1, FishType }: RequestOf<'UseProp'>): void {
    if (PID === ItemId.SoulStone) {
      this.wrath.call(seat);
      return;
    }
    const item = items.find((row) => row.item === PID);
    const isWeapon = weapons.includes(PID);
    const boss = PID === ItemId.Horn ? this.bossOf(FishType) : undefined;
    const count = boss ? hornsFor(boss.type, horns()) : isWeapon ? weaponsFor(seat.multiple) : inHeap(item, Counts);
    // In the temple, horns can only call bosses whose price in horns is known.
    const isStranger = PID === ItemId.Horn && !boss && this.table.room.GameName === 'temple';
    const ResCode = item && !isStranger ? this.refusal(item, count, seat) : 'unknown';
    const answer = { ResCode, ChairID: seat.chair, UserID: seat.account.id, PID, Counts: bag(seat.account).items[PID] ?? 0 };
    if (!item || ResCode !== 'done') {
      seat.send('UseProp', answer);
      return;
    }
    const now = this.table.clock.now();
    this.table.tellDeed(seat, { what: 'useItem', item: PID });
    const { seconds = 0, brings, worth, kind } = item;
    seat.run(PID, now + seconds * 1000);
    if (PID === ItemId.Rage) seat.run(ItemId.Lock, now + Math.max(seconds * 1000, seat.leftOf(ItemId.Lock, now)));
    if (PID === ItemId.Freeze) this.table.sea.freeze(seconds, now);
    this.table.tell('UseProp', { ...answer, Duration: seconds, ...(worth && this.blast(seat, worth, isWeapon ? 1 : count)) });
    if (worth) this.table.tellJade(seat);
    if (brings) this.table.announce(this.table.sea.call(brings, seat.chair, now, kinds.get(boss?.kind ?? kind ?? 0)));
  }

  /** Tells a player who sits down or reconnects which items are still running at the seats. */
  show(guest: Seat): void {
    const now = this.table.clock.now();
    for (const seat of this.table.seats.values()) {
      const { chair: ChairID, account } = seat;
      for (const PID of lasting) {
        const Duration = Math.floor(seat.leftOf(PID, now) / 1000);
        if (Duration === 0) continue;
        guest.send('UseProp', { ResCode: 'done', ChairID, UserID: account.id, PID, Counts: bag(account).items[PID] ?? 0, Duration });
      }
    }
  }

  /** In the temple players choose which boss a horn calls. Undefined in all other rooms. */
  private bossOf(type?: number): TempleBoss | undefined {
    const { GameName, Level } = this.table.room;
    return templeBosses.find((boss) => GameName === 'temple' && boss.level === Level && boss.type === type);
  }

  /** Returns `done` if the items can be used, and only then takes them from the bag. Otherwise returns the reason. */
  private refusal(row: Item, count: number, seat: Seat): OutcomeOf<'UseProp'> {
    const { item, seconds, brings, worth } = row;
    const { sea } = this.table;
    if (!seconds && !brings && !worth) return 'notHere';
    if (item === ItemId.Freeze && sea.hasFormation) return 'formation';
    if (brings && sea.called >= limits.calledFish) return 'nothingCame';
    if (brings === 'boss' && !this.canCome(row)) return 'nothingCame';
    if (weapons.includes(item) && !sea.all().some(({ swimmer }) => swimmer.kind.kind === GreatFish.LadySkeleton)) return 'noTarget';
    const isPaid =
      isFree({ account: seat.account, clock: this.table.clock }, this.table.room, item) || spend(seat.account, { ID: item, Counts: count });
    return isPaid ? 'done' : 'tooFew';
  }

  /** A horn calls a boss only if no other is there. Items that always call the same kind work beside other bosses, too. */
  private canCome({ kind, avoids }: Item): boolean {
    const { seaPlan, scenes } = this.table;
    if (!kind) return seaPlan.allows('horn');
    return seaPlan.allows('calledBoss') && !scenes.isChanged && !(seaPlan.worldBoss.isOn && seaPlan.worldBoss.kind === avoids);
  }

  /**
   * Wins a sum that doesn't depend on the fish in the sea, and takes along those whose worth fits into it. So nobody gains by waiting for a
   * full sea.
   */
  private blast(seat: Seat, range: [least: number, most: number], count: number) {
    let worth = 0;
    for (let i = 0; i < count; i++) worth += this.odds.draw(range);
    const WinScore = worth * seat.multiple;
    seat.purse.earn(WinScore);
    const { sea, clock } = this.table;
    const { DeadInfo } = takeAlong(sea, sea.inView(clock.now()), seat.multiple, WinScore, VICTIMS);
    return { WinScore, Cannon: seat.multiple, DeadInfo };
  }
}
