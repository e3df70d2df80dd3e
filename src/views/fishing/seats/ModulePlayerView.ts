import { wholePanelFits } from '#common/forms/TopPanel';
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

/** Distances from the seat: of the plate with the numbers, and towards the screen's edge of the multiple and of the waiting sign. */
const plateAside = 205;
const plateInward = 21;
const betOutward = 15;
const signOutward = 13;
/** Of the VIP badge, from the plate. Above the own one it makes room for automatic fire, under an upper one for the room's menu. */
const badge = { inward: 76, upperInward: 68, aside: 52 };
const bankInward = 49;
const chatInward = 190;
/**
 * Of the points in a match, towards the middle. Those of upper seats make room for what hangs from the upper edge, on narrow
 * screens those of lower ones for the items.
 */
const match = { aside: 150, inward: 10, narrowInward: 200, upperInward: 146 };
/** Of the shots that are left, from there. */
const shotsAbove = 40;
const lightInward = 30;
const cannonSize = 0.88;
const bankSize = 0.84;
/** Of what was bought for this room: beside the item bar, and smaller over the plates of others. */
const ownBuffs = { y: 120, size: 0.45 };
const otherBuffs = { y: 92, withBadge: 138, size: 0.32 };

/** One seat of the table. It stays in its corner and shows whoever takes it. */
export class ModulePlayerView extends Component {
  /** Nobody sits here. */
  freeTag = true;
  isSelf = false;
  chairId: Chair = null;
  at!: SeatPlace;

  /** At the upper edge it is turned over. */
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
  /** The seat can't pay a shot any more. */
  bank!: Node;
  buffs!: BuffRow;
  /** It may hang elsewhere, over what would hide it here. */
  chat!: ChatBubble;
  match!: Node;
  matchPoints!: Label;
  /** Of others' lasers. The own one tells it larger. */
  shots!: ShotsLeft;
  /** Somebody has tapped on the cannon. */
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
    const matchInward = stage.width < wholePanelFits ? match.narrowInward : match.inward;
    this.match.setPosition(at.isLeft ? match.aside : -match.aside, at.isTop ? -match.upperInward : matchInward);
    this.shots.node.setPosition(this.match.x, this.match.y + shotsAbove);
  }

  /** Somebody sits here. Whoever sat here already is only dressed anew. */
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

  /** The cannon, its wings and its pedestal, as the chair has them now. */
  crtCannon(): void {
    const { chairId } = this;
    const cannon = GameSceneData.getSpecialPaoId(chairId) ?? 0;
    setSpriteFrame(this.cannonBg, Res.imgFishing(FuncFishing.getCannonDiZuo(cannon)));
    this.cannon.wear(cannonLook(cannon, GameSceneData.getWingId(chairId), GameSceneData.getPaoTimes(chairId)));
    this.updatePaoTime();
  }

  /** The seat's multiple has changed. */
  updatePaoTime(): void {
    this.paoTimesTxt.string = String(GameSceneData.getPaoTimes(this.chairId));
  }

  /** Light plays about the cannon, and an arrow goes up or down: its multiple has changed. */
  crtPaoTimes(rises: boolean): void {
    const light = new Node('light');
    light.y = lightInward;
    light.scaleY = rises ? 1 : -1;
    this.mount.addChild(light);
    playOnce(light, 'res/ani/newfishani/by_cwqh', '1', null, () => light.destroy());
  }

  /** The seat's numbers have changed. */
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

  /** What the seat has bought for this room. */
  showBuffs(): void {
    const { at, isSelf, plate, node } = this;
    const items = this.freeTag ? [] : buffsOf(this.chairId);
    const inward = at.isTop ? -1 : 1;
    if (isSelf) this.buffs.node.setPosition(stage.width / 2 - node.x, ownBuffs.y);
    else this.buffs.node.setPosition(plate.node.x, inward * (plate.vip.node.active ? otherBuffs.withBadge : otherBuffs.y));
    this.buffs.show(items, isSelf ? ownBuffs.size : otherBuffs.size, isSelf);
  }

  /** What the seat has in the match that runs; null for nothing. */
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

  /** Degrees on the screen, clockwise from straight up. */
  setCannoeRotation(degrees: number): void {
    const ahead = this.at.isTop ? 180 : 0;
    this.cannon.turn(((((degrees - ahead + 180) % 360) + 360) % 360) - 180);
  }

  /** Calls back when the shot leaves the barrel. */
  fire(release: () => void): void {
    this.cannon.fire(release);
  }

  /** What the cannon turns about, on the screen. */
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
    // Whoever comes next has not said it.
    this.chat.node.active = false;
  }
}

const show = (sprite: Sprite, picture: string) => setSpriteFrame(sprite, `res/ui/room/${picture}`);
