import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair, SeatPlayerInfo } from '#data/room/state';
import { scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { playOnce } from '../effects/playOnce';
import { FuncFishing } from '../room/FuncFishing';
import { aboveItems } from '../room/freePlaces';
import type { SeatPlace } from '../room/seatPlaces';
import type { BuffRow } from './BuffRow';
import { buffsOf } from './buffs';
import type { ChatBubble } from './ChatBubble';
import { cannonLook } from './cannonLook';
import type { SeatCannon } from './SeatCannon';
import type { SeatPlate } from './SeatPlate';
import type { SeatPower } from './SeatPower';
import type { ShotsLeft } from './ShotsLeft';
import { lookOf } from './seatLooks';
import { numbersOf } from './seatNumbers';

/**
 * Distances from the seat's middle: to the plate with the numbers, and towards the screen's edge to the multiple and to the sign of a free
 * seat.
 */
const plateAside = 205;
const plateInward = 21;
const betOutward = 15;
const signOutward = 13;
/**
 * The distance of the VIP badge from the plate. On the player's own seat it leaves room for the button of automatic fire, on upper seats
 * for the room's menu.
 */
const badge = { inward: 76, upperInward: 68, aside: 52 };
const bankInward = 49;
const chatInward = 190;
/**
 * The distance of the match points from the seat, towards the screen's middle. On upper seats they leave room for the panels at the upper
 * edge.
 */
const match = { aside: 150, inward: 10, upperInward: 146 };
const matchReach = { half: 43, below: 23 };
/** The distance of the shots that are left above the match points. */
const shotsAbove = 40;
const lightInward = 30;
const cannonSize = 0.88;
const bankSize = 0.84;
/**
 * The place and size of the icons of what was bought for this room. The player's own are above the items, the others' are smaller and above
 * their plates.
 */
const ownBuffs = { half: 0, below: 27, size: 0.45 };
const otherBuffs = { y: 92, withBadge: 138, size: 0.32 };

/** One of the four seats on the screen. It stays in its place and shows any player who sits down there. */
export class ModulePlayerView extends Component {
  /** Whether the seat is free. */
  freeTag = true;
  isSelf = false;
  chairId: Chair = null;
  at!: SeatPlace;

  /** Holds the cannon. It is turned by 180 degrees on upper seats. */
  mount!: Node;
  paoNode!: Node;
  light!: Sprite;
  cannonBg!: Sprite;
  cannon!: SeatCannon;
  double!: SeatPower;
  frenzy!: SeatPower;
  betNode!: Node;
  betPlate!: Sprite;
  paoTimesTxt!: Label;
  plate!: SeatPlate;
  waitNode!: Node;
  waitSign!: Node;
  /** The sign that the seat can't pay for a shot any more. */
  bank!: Node;
  buffs!: BuffRow;
  /** The chat bubble. It may be moved to another parent, so that nothing covers it. */
  chat!: ChatBubble;
  match!: Node;
  matchPoints!: Label;
  /** The shots that another player's laser has left. The player's own are shown larger elsewhere. */
  shots!: ShotsLeft;
  /** Called when a player has tapped on the cannon. */
  onTapped: ((seat: this) => void) | null = null;

  place(at: SeatPlace, { x, y }: Point): void {
    this.at = at;
    this.node.setPosition(x, y);
    const inward = at.isTop ? -1 : 1;
    this.mount.angle = at.isTop ? 180 : 0;
    this.betNode.y = -betOutward * inward;
    this.waitSign.y = -signOutward * inward;
    this.plate.node.setPosition(at.isLeft ? -plateAside : plateAside, plateInward * inward);
    this.bank.y = bankInward * inward;
    this.double.node.y = bankInward * inward;
    const points = { x: at.isLeft ? match.aside : -match.aside, y: at.isTop ? -match.upperInward : match.inward };
    this.match.position = aboveItems(points, matchReach, { x, y: y + stage.height });
    this.shots.node.setPosition(this.match.x, this.match.y + shotsAbove);
  }

  /** Shows a player on this seat. Can be called again when the player's looks have changed. */
  crtPlayerCannonView({ ChairID, NickName, VipLevel }: SeatPlayerInfo): void {
    this.chairId = ChairID;
    this.isSelf = GameSceneData.isOwnChair(ChairID);
    this.setFree(false);
    const look = lookOf(this.isSelf, VipLevel);
    this.plate.dress(NickName, VipLevel, look);
    this.placeBadge();
    this.light.node.active = look.light !== null;
    if (look.light) show(this.light, look.light);
    show(this.betPlate, look.bet);
    this.paoTimesTxt.node.color = look.multiple;
    const { items } = numbersOf(this.isSelf);
    setSpriteFrame(this.plate.upIcon, Res.imgItemPath(items[0]));
    setSpriteFrame(this.plate.dwIcon, Res.imgItemPath(items[1]));
    this.crtCannon();
    this.onUserDataRefresh();
  }

  crtWaitEnter(): void {
    this.chairId = null;
    this.isSelf = false;
    this.setFree(true);
  }

  /** Shows the cannon, the wings and the pedestal that the player has now. */
  crtCannon(): void {
    const { chairId } = this;
    const cannon = GameSceneData.getSpecialPaoId(chairId) ?? 0;
    setSpriteFrame(this.cannonBg, Res.imgFishing(FuncFishing.getCannonDiZuo(cannon)));
    this.cannon.wear(cannonLook(cannon, GameSceneData.getWingId(chairId), GameSceneData.getPaoTimes(chairId)));
    this.updatePaoTime();
  }

  /** Shows the seat's current multiple. */
  updatePaoTime(): void {
    this.paoTimesTxt.string = String(GameSceneData.getPaoTimes(this.chairId));
  }

  /** Shows light around the cannon and an arrow up or down, because the multiple has changed. */
  crtPaoTimes(rises: boolean): void {
    const light = new Node('light');
    light.y = lightInward;
    light.scaleY = rises ? 1 : -1;
    this.mount.addChild(light);
    playOnce(light, 'res/ani/newfishani/by_cwqh', '1', null, () => light.destroy());
  }

  /** Shows the seat's current numbers. */
  onUserDataRefresh(): void {
    if (this.freeTag) return;
    this.plate.write(...numbersOf(this.isSelf).values(this.chairId));
    const charges = this.isSelf ? 0 : GameSceneData.getPlayerAttributeByField(this.chairId, 'GameCounts');
    this.shots.show(charges || null);
  }

  showBankrupt(isShort: boolean): void {
    const { bank } = this;
    if (bank.active === isShort) return;
    bank.active = isShort;
    if (!isShort) return;
    bank.scale = 5;
    bank.runAction(scaleTo(0.1, bankSize));
  }

  /** Shows what the seat has bought for this room. */
  showBuffs(): void {
    const { at, isSelf, plate, node } = this;
    const items = this.freeTag ? [] : buffsOf(this.chairId);
    const inward = at.isTop ? -1 : 1;
    const seat = { x: node.x, y: node.y + stage.height };
    if (isSelf) this.buffs.node.position = aboveItems({ x: stage.width / 2 - node.x, y: 0 }, ownBuffs, seat);
    else this.buffs.node.setPosition(plate.node.x, inward * (plate.vip.node.active ? otherBuffs.withBadge : otherBuffs.y));
    this.buffs.show(items, isSelf ? ownBuffs.size : otherBuffs.size, isSelf);
  }

  /** Shows the seat's points in the current match, or nothing for null. */
  tellPoints(points: number | null): void {
    this.match.active = points !== null && !this.freeTag;
    this.matchPoints.string = fullNumber(points ?? 0);
  }

  say(text: string): void {
    const { node } = this.chat;
    const place = this.node.convertToWorldSpace({ x: 0, y: this.at.isTop ? -chatInward : chatInward });
    if (node.parent) node.position = node.parent.convertToNodeSpace(place);
    this.chat.say(text, this.at.isTop);
  }

  /** Turns the cannon. `degrees` is the direction on the screen, clockwise from straight up. */
  setCannoeRotation(degrees: number): void {
    const ahead = this.at.isTop ? 180 : 0;
    this.cannon.turn(((((degrees - ahead + 180) % 360) + 360) % 360) - 180);
  }

  /** Fires the cannon. `release` is called when the shot leaves the barrel. */
  fire(release: () => void): void {
    this.cannon.fire(release);
  }

  /** The point on the screen around which the cannon turns. */
  get cannonPoint(): Point {
    return this.cannon.node.worldPosition;
  }

  doOtherCannonClick(): void {
    const { node } = this.cannon;
    node.stopAllActions();
    node.runAction(sequence(scaleTo(0.05, cannonSize * 0.7), scaleTo(0.05, cannonSize)));
    this.onTapped?.(this);
  }

  private placeBadge(): void {
    const { at, isSelf, plate } = this;
    const towardsMiddle = at.isLeft ? badge.aside : -badge.aside;
    if (at.isTop) plate.vip.node.setPosition(towardsMiddle, -badge.upperInward);
    else plate.vip.node.setPosition(isSelf ? -towardsMiddle : 0, badge.inward);
  }

  private setFree(free: boolean): void {
    this.freeTag = free;
    for (const part of [this.waitNode, this.waitSign]) part.active = free;
    for (const part of [this.paoNode, this.betNode, this.plate.node]) part.active = !free;
    if (!free) return;
    this.showBankrupt(false);
    this.tellPoints(null);
    this.shots.show(null);
    // The next player on this seat must not seem to say what the last one said.
    this.chat.node.active = false;
  }
}

const show = (sprite: Sprite, picture: string) => setSpriteFrame(sprite, `res/ui/room/${picture}`);
