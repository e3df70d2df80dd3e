import { ErrorCodeType } from '#proto/ErrorCodeType';
import { kingsRooms, kingsRound, readKingsPrices } from '#rules/dragonKing';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { AutoDefine } from '#rules/room/AutoDefine';
import { isAmong } from '#rules/rooms';
import { keptToday } from '../../accounts/keptToday';
import { pay } from '../../accounts/purse';
import { addKingsCoins, kingsCoins } from '../../keptForRooms/kingsCoins';
import { Refusal } from '../../Refusal';
import { table as rowsOf } from '../../tables';
import { kinds } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../fish/Fish';
import { openEgg } from '../rewards/eggs';
import { offersIn } from '../seats/rights';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

const king = kinds.get(GreatFish.DragonKing);
/** The number of his kind in the message about him. */
const TOLD_AS = 23;
/** Seconds until his first visit to a table that has just opened. It is shorter than usual. */
const FIRST = 120;
/** Milliseconds between two steps. */
const STEP = 1000;

/** How many of his coins players get for each gold coin that they shoot at him, and for each that his catcher wins. */
const COINS_A_GOLD = 0.05;
/** What the eggs bring for one of his coins, in gold. The sea takes it back, so that he pays no more than other fish in the long run. */
const GOLD_A_COIN = 0.2;
/** Each warrior gets this part of the catcher's coins in addition. */
const DIVIDEND = 0.5;

const dividends = keptToday('kingsDividend', () => ({ coins: 0 }));

/** Robots hatch eggs, too: one every so many milliseconds. */
const HATCHES = [240_000, 600_000] as const;

/** How many of his coins come with so much gold. */
export const coinsFor = (gold: number): number => Math.round(gold * COINS_A_GOLD);

/**
 * The dragon king. He visits the fourth rooms every six minutes, or when a player calls him. Players who shoot at him get coins of his own.
 */
export class DragonKing {
  private next = 0;
  private hatchesAt: number;
  /** The seats that have shot at him since he came, and those whose new coins haven't been told yet. */
  private readonly fighters = new Set<Seat>();
  private readonly untold = new Set<Seat>();

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {
    if (this.isHis) table.seaPlan.dragonKing.comesAt = table.clock.now() + FIRST * 1000;
    this.hatchesAt = table.clock.now() + dice.between(HATCHES);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    const { table } = this;
    const { dragonKing } = table.seaPlan;
    if (now < this.next || !this.isHis || table.sea.isStill) return;
    // Frost delays him, too.
    if (table.sea.frozen(now) > 0) dragonKing.comesAt += STEP;
    this.next = now + STEP;
    if (now >= this.hatchesAt) this.hatch(now);
    for (const seat of this.untold) this.tell(seat);
    this.untold.clear();
    const wasThere = dragonKing.isOn;
    dragonKing.isOn = table.sea.all().some(isKing);
    if (dragonKing.isOn) return;
    if (wasThere) {
      this.fighters.clear();
      this.plan(now + kingsRound * 1000);
      return;
    }
    const comesAt = table.seaPlan.timeFor('dragonKing', king?.seconds ?? 0, now);
    if (comesAt > dragonKing.comesAt) this.plan(comesAt);
    else if (now >= comesAt) this.come(now);
  }

  /** Tells a player who sits down when he comes. */
  show(seat: Seat): void {
    if (this.isHis) seat.send('onHyperionLeftTimeResp', this.countdown);
  }

  /** Tells how many of his coins the player has, and how many of them came today from the catches of others. */
  tell(seat: Seat): void {
    seat.send('onHyperionScoreResp', this.scoreOf(seat));
  }

  /** To be called for each bullet of that price that has hit a fish. */
  hit(seat: Seat, fish: Fish, price: number): void {
    if (!isKing(fish) || seat.isRobot) return;
    this.fighters.add(seat);
    this.untold.add(seat);
    this.give(seat, coinsFor(price));
  }

  /**
   * To be called when he was caught and has left so much gold. The catcher gets coins for it, and so do all warriors: players with an offer
   * for the room who have shot at him.
   */
  beaten(catcher: Seat, gold: number): void {
    const coins = coinsFor(gold);
    if (!catcher.isRobot) this.give(catcher, coins);
    const { room, clock } = this.table;
    const DayExtraScore = Math.round(coins * DIVIDEND);
    const warriors = [...this.fighters].filter(({ account }) => this.isHis && offersIn({ account, clock }, room).length > 0);
    for (const { account } of warriors) {
      addKingsCoins({ account, clock }, DayExtraScore);
      dividends({ account, clock }).coins += DayExtraScore;
    }
    this.fighters.clear();
    if (DayExtraScore > 0 && warriors.length > 0)
      this.table.tell('onHyperionHarmResq', { Info: warriors.map(({ chair }) => ({ ChairID: chair, DayExtraScore })) });
  }

  /**
   * A player pays to let him come now, and gets some of his coins. He comes even if other bosses are there, but not shortly before a world
   * boss.
   */
  call(seat: Seat): void {
    const { clock, sea, seaPlan } = this.table;
    const prices = readKingsPrices(rowsOf('CfgConfig'));
    if (!this.isHis || sea.all().some(isKing) || !seaPlan.allows('calledKing')) throw new Refusal(ErrorCodeType.Retry);
    if (!pay(seat.account, 'Diamond', prices.call)) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
    addKingsCoins({ account: seat.account, clock }, prices.gift);
    this.table.tell('onHyperionCallScoreResp', this.scoreOf(seat));
    seaPlan.dragonKing.isOn = true;
    this.table.announce(sea.call('boss', seat.chair, clock.now(), king));
  }

  /** Players who leave get nothing for the catch. */
  end(seat: Seat): void {
    this.fighters.delete(seat);
    this.untold.delete(seat);
  }

  /** Lets one of the robots open an egg. */
  private hatch(now: number): void {
    const { table, dice } = this;
    this.hatchesAt = now + dice.between(HATCHES);
    const robot = dice.pick([...table.seats.values()].filter(({ isRobot }) => isRobot));
    if (!robot) return;
    const { gifts, points } = openEgg(dice);
    const Info = gifts.map(([ID, Counts]) => ({ ID, Counts }));
    const gold = Info.find(({ ID }) => ID === ItemId.Gold)?.Counts ?? 0;
    robot.purse.earn(gold);
    table.tell('getHyperionAwardReq', { ResCode: 'done', ChairID: robot.chair, Integral: points, Info: { Info } });
    table.tell('RedundantResp', { Type: AutoDefine.AwardPool, SubType: gold, ChairID: robot.chair });
  }

  private get isHis(): boolean {
    return isAmong(kingsRooms, this.table.room);
  }

  private get countdown() {
    const { comesAt, isOn } = this.table.seaPlan.dragonKing;
    const left = Math.ceil((comesAt - this.table.clock.now()) / 1000);
    return { FishType: TOLD_AS, LeftTime: isOn ? 0 : Math.max(0, left) };
  }

  private come(now: number): void {
    if (!king) return;
    this.table.seaPlan.dragonKing.isOn = true;
    this.table.announce(this.table.sea.sendBoss(king, now));
  }

  private plan(comesAt: number): void {
    this.table.seaPlan.dragonKing.comesAt = comesAt;
    this.table.tell('onHyperionLeftTimeResp', this.countdown);
  }

  private give(seat: Seat, coins: number): void {
    addKingsCoins({ account: seat.account, clock: this.table.clock }, coins);
    seat.luck.owed -= coins * GOLD_A_COIN;
    this.table.tellDeed(seat, { what: 'find', room: this.table.room, items: [{ ID: ItemId.DragonKingCoin, Counts: coins }] });
  }

  private scoreOf({ account, chair }: Seat) {
    const owner = { account, clock: this.table.clock };
    return {
      ChairID: chair,
      HyperionScore: kingsCoins(owner),
      DayExtraScore: dividends(owner).coins,
      Diamond: account.profile.Diamond,
    };
  }
}

const isKing = ({ swimmer }: Fish) => swimmer.kind.kind === GreatFish.DragonKing;
