import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import type { FishRow } from '#rules/Tables';
import { onScreen } from '../room/freePlaces';
import type { Seats } from '../room/parts';
import { Coins, type Toss } from './Coins';
import { coinPlaces } from './coinPlaces';
import { Numbers } from './Numbers';

/** The `index` of the first coin. When it lands, the purse shows the whole gain. */
const firstCoin = 2;
/** The number of coins for a catch without a row in the table, because it consists of several small fish. */
const coinsOfGroup = 10;
/** The kinds of soldiers, kings and guardians of the dragon palace. Their coins have trails of light. */
const [firstOfPalace, lastOfPalace] = [651, 664];
/** The number's height above the fish: `least`, and `more` times the number's size. */
const numberAbove = { least: 30, more: 70 };
const coinSize = 0.8;
/** The size of other players' coins and numbers, so that the player's own stand out. */
const othersSize = 0.75;
/** The smallest distances of a number from the upper edge of the screen, and from the lower one, where the items are. */
const margin = { top: 60, items: 160 };

/**
 * Where the amount is shown: above the fish and at the purse, only at the purse because a show has already shown it, or not at all because
 * another catch shows it.
 */
type Told = 'here' | 'atPurse' | 'elsewhere';

/** The nodes that are copied for every catch, and the nodes to which the copies are added. */
interface Looks {
  readonly gold: Node;
  readonly silver: Node;
  readonly coin: Node;
  readonly numbers: Node;
  readonly coins: Node;
}

/** Lets coins fly from a fish to its catcher's purse, and shows the amount above the fish. */
export class Payout {
  private readonly layer: Node;
  private readonly coins: Coins;
  private readonly gold: Numbers;
  private readonly silver: Numbers;

  constructor(
    { gold, silver, coin, numbers, coins }: Looks,
    private readonly seats: Pick<Seats, 'getIconWorldPos' | 'doCoinAni' | 'doCoinAddAni'>,
  ) {
    this.layer = coins;
    this.silver = new Numbers(numbers, silver, 12);
    this.gold = new Numbers(numbers, gold, 8);
    this.coins = new Coins(coins, coin, (toss) => this.land(toss));
  }

  update(dt: number): void {
    this.silver.update(dt);
    this.gold.update(dt);
    this.coins.update(dt);
  }

  /**
   * `fish` is a point of the screen. If `heap` is given, the coins fly to that point of the screen instead of the purse, and are counted
   * there first.
   */
  show(fish: Point, chair: number, score: number, row: FishRow | undefined, told: Told = 'here', heap?: Point): void {
    const count = row?.effect1 ?? coinsOfGroup;
    if (score <= 0 || count <= 0) return;
    const size = row?.coinsfont ?? 1;
    const above = { x: fish.x, y: fish.y + numberAbove.least + numberAbove.more * size };
    const isTaken = GameSceneData.getPlayerData(chair) !== null;
    const purse = isTaken ? this.seats.getIconWorldPos(chair, 1) : fish;
    const coin = {
      from: this.layer.convertToNodeSpace(fish),
      to: this.layer.convertToNodeSpace(heap ?? purse),
      chair: isTaken && !heap ? chair : null,
      size: GameSceneData.isOwnChair(chair) ? coinSize : coinSize * othersSize,
      shines: isOfPalace(row?.kindId),
    };
    for (const { x, y, delay, index } of coinPlaces(count, GameSceneData.isRoom('temple'))) {
      const hop = this.layer.convertToNodeSpace(onScreen(above.x + x, above.y + y, 30, 40));
      const gain = index === firstCoin && told !== 'elsewhere' ? score : 0;
      this.coins.toss({ ...coin, hop, delay, wait: 0.15 * index, gain });
    }
    if (told === 'here') this.popNumber(above, chair, score, size);
  }

  private popNumber(above: Point, chair: number, score: number, size: number): void {
    const height = Math.max(margin.items, Math.min(above.y, stage.height - margin.top));
    const { x, y } = this.layer.convertToNodeSpace({ x: above.x, y: height });
    if (GameSceneData.isOwnChair(chair)) this.gold.pop(score, x, y, size);
    else this.silver.pop(score, x, y, size * othersSize);
  }

  private land({ chair, gain }: Toss): void {
    if (chair === null) return;
    this.seats.doCoinAni(chair);
    if (gain > 0) this.seats.doCoinAddAni(gain, chair);
    if (GameSceneData.isOwnChair(chair)) AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
  }
}

const isOfPalace = (kind = 0) => kind >= firstOfPalace && kind <= lastOfPalace && !GameSceneData.isTimeTemple();
