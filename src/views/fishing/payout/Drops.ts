import type { PropItemInfo } from '#cache/proto/schema';
import { Res } from '#common/res/Res';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeOut, moveBy, moveTo, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { cloneNode } from '#engine/clone';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { ItemId } from '#rules/ItemId';
import { FishRole } from '#rules/room/FishRole';
import { middle } from '../effects/placeOfCatch';
import { showPrefab } from '../effects/showPrefab';
import type { Seats } from '../room/parts';
import { besideCannon, overCannon } from '../room/seatPlaces';
import { PrizeBanner } from '../wins/PrizeBanner';
import { flies, flights } from './itemFlights';
import { everywhere, heap } from './itemPlaces';
import { ModuleGetYuQuan } from './ModuleGetYuQuan';

const bombHeads: readonly number[] = [ItemId.BronzeBullet, ItemId.SilverBullet, ItemId.GoldBullet];
/** The item for experience of the god of wealth. The next four items are greater amounts of it. */
const experience = ItemId.WealthExperience;
/** The power of ten of the greatest coin of experience. */
const greatestCoin = 5;
const wealthButton = 'btn_GodOfWealth';
/** The items whose number is shown beside the seat while they fly there. In the temple, the seat's plate shows the jade instead. */
const told = () => (GameSceneData.isRoom('temple') ? [ItemId.Tickets] : [ItemId.Tickets, ItemId.Jade]);

const iconSize = 0.7;
const pointsAbove = 140;
/** From this number on, bomb heads cover the whole screen, if they come from the temple or from a happy bomb. */
const manyBombHeads = 20;
/** The ways of death after which the temple celebrates even a few bomb heads. */
const generous: readonly number[] = [
  FishRole.Marshal,
  FishRole.ShakenTree,
  FishRole.BullKing,
  FishRole.GoldMarshal,
  FishRole.GoldTree,
  FishRole.GoldBullKing,
];

/** The items that a catch has dropped. */
export interface Dropping extends Source {
  items: readonly PropItemInfo[];
  /** The multiple of the shot. Only for fish that are caught for their coupons. */
  multiple?: number;
}

interface Source {
  chair: number;
  /** A point of the screen. */
  from: Point;
  /** Whether another effect already shows these items, so that no sound is played. */
  isQuiet?: boolean;
  /** The way in which the fish died. Undefined if the items don't come from a fish. */
  death?: number;
}

/** Shows items that burst out of a fish and fly to the player who has caught it. */
export class Drops {
  constructor(
    private readonly layer: Node,
    /** The label that is copied to show a number where the items land. */
    private readonly gain: Node,
    private readonly seats: Pick<Seats, 'getIconWorldPos'>,
  ) {}

  show({ items, multiple, ...source }: Dropping): void {
    const { chair, from, isQuiet } = source;
    // A player who has just left doesn't get anything.
    if (!GameSceneData.getPlayerData(chair)) return;
    const isOwn = GameSceneData.isOwnChair(chair);
    // Only the experience of the player's own god of wealth is shown.
    const fallen = items.filter(({ ID = 0, Counts = 0 }) => Counts > 0 && ID > 0 && (ID !== experience || isOwn));
    if (fallen.length > 1 && isOwn && !isQuiet) AudioManager.sound(AudioManager.GAME_SFX.diamond_drop);
    for (const { ID = 0, Counts = 0 } of fallen) {
      if (ID === experience) LNotificationCenter.postNotification(NotifyKey.caishenExp, Counts);
      if (ID === ItemId.MoonPoints) this.tellPoints(Counts, chair);
      else if (flights[ID]) this.flyAlone(ID, from, chair);
      else this.scatter(ID, Counts, source);
    }
    const counts = told().map((id) => ({ id, count: fallen.reduce((sum, { ID, Counts = 0 }) => (ID === id ? sum + Counts : sum), 0) }));
    for (const [i, { id, count }] of counts.filter(({ count }) => count > 0).entries()) this.tell(id, count, chair, multiple, i);
  }

  /** Lets items fall in the middle of the screen, for those that don't come from a fish but for example from a pool. */
  shower(id: number, count: number, chair: number): void {
    if (!GameSceneData.getPlayerData(chair)) return;
    this.scatter(id, count, { chair, from: middle(), isQuiet: true });
    this.tell(id, count, chair);
  }

  /** Shows the number of an item beside the seat. Several items are above each other, by `line`. */
  private tell(id: number, count: number, chair: number, multiple?: number, line = 0): void {
    showPrefab(this.layer, 'gameEffect/ModuleGetYuQuan', besideCannon(chair, 165, 70 + 56 * line), (node) =>
      node?.getComponent(ModuleGetYuQuan)?.setQuanInfo(id, count, multiple),
    );
  }

  /** Shows the sum of a festival's points above the middle, and lets it fly to the seat. There are too many points for single icons. */
  private tellPoints(count: number, chair: number): void {
    const { x, y } = this.layer.convertToNodeSpace(this.seats.getIconWorldPos(chair, 0));
    const from = middle();
    showPrefab(this.layer, 'gameEffect/ModuleGetYuQuan', { x: from.x, y: from.y + pointsAbove }, (node) => {
      node?.getComponent(ModuleGetYuQuan)?.setQuanInfo(ItemId.MoonPoints, count);
      node?.runAction(sequence(delay(2), moveTo(0.7, x, y), removeSelf()));
    });
  }

  private flyAlone(id: number, from: Point, chair: number): void {
    const icon = this.iconAt(id, from);
    const to = this.layer.convertToNodeSpace(this.seats.getIconWorldPos(chair, 0));
    const flight = flights[id]?.(icon.position, to);
    icon.setScale(0.25);
    if (flight) icon.runAction(sequence(flight, removeSelf()));
  }

  private scatter(id: number, count: number, { chair, from, isQuiet, death }: Source): void {
    const isOwn = GameSceneData.isOwnChair(chair);
    const inTemple = GameSceneData.isRoom('temple');
    const isBombHead = bombHeads.includes(id);
    const fillsScreen = isBombHead && count >= manyBombHeads && (inTemple || death === FishRole.HappyBomb);
    const isGreat = fillsScreen || id === ItemId.GoldBullet || (isBombHead && inTemple && generous.includes(death ?? FishRole.Usual));
    const { icons, picture } = id === experience ? shownExperience(count) : { icons: count, picture: id };
    const places = fillsScreen ? everywhere() : heap(from, icons);
    const to = this.layer.convertToNodeSpace(this.targetOf(id, chair));
    for (const [i, { x, y, delay: before, wait }] of places.entries()) {
      const icon = this.iconAt(picture, { x, y });
      // The first icon plays the sound and shows the number for all.
      const leaves = () => {
        if (i === 0 && isOwn && !isQuiet) AudioManager.sound(AudioManager.GAME_SFX.diamond_get);
        if (i === 0 && isGreat) this.celebrate(id, count, chair);
      };
      const lands = () => i === 0 && !isGreat && this.float(`+${count}`, to);
      const waits = sequence(delay(before), scaleTo(0.4, iconSize), delay(1 + wait), call(leaves));
      icon.setScale(0);
      icon.runAction(sequence(waits, flies(icon.position, to), call(lands), removeSelf()));
    }
  }

  /** Where an item flies: diamonds to their number, experience to the button of the god of wealth, everything else to the cannon. */
  private targetOf(id: number, chair: number): Point {
    const button = id === experience ? stage.scene && findBelow(stage.scene, wealthButton) : null;
    return button?.worldPosition ?? this.seats.getIconWorldPos(chair, id === ItemId.Diamonds ? 2 : 0);
  }

  /** Shows a rare prize above the seat that has won it. */
  private celebrate(id: number, count: number, chair: number): void {
    showPrefab(this.layer, 'gameEffect/prizeBanner', overCannon(chair, 140, 140), (node) =>
      node?.getComponent(PrizeBanner)?.init(Res.imgItem(id), `x${count}`, GameSceneData.isOwnChair(chair)),
    );
  }

  private iconAt(id: number, place: Point): Node {
    const icon = Res.imgItem(id);
    icon.position = this.layer.convertToNodeSpace(place);
    this.layer.addChild(icon);
    return icon;
  }

  private float(text: string, { x, y }: Point): void {
    const node = cloneNode(this.gain);
    const label = node.getComponent(Label);
    if (label) label.string = text;
    node.setPosition(x, y + 30);
    node.active = true;
    this.layer.addChild(node);
    node.runAction(sequence(delay(1), moveBy(0.4, 0, 30), fadeOut(0.4), removeSelf()));
  }
}

/**
 * Experience is shown as coins of one point, ten points and so on, each with its own picture. Returns the number of coins and the item with
 * their picture.
 */
function shownExperience(count: number): { icons: number; picture: number } {
  const rank = Math.min(greatestCoin, Math.floor(Math.log10(Math.max(1, count - 1))));
  return { icons: Math.floor(count / 10 ** rank), picture: experience + rank };
}

function findBelow(node: Node, name: string): Node | null {
  for (const child of node.children) {
    const found = child.name === name ? child : findBelow(child, name);
    if (found) return found;
  }
  return null;
}
