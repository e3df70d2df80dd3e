import { Mgr } from '#common/Mgr';
import { isCovered } from '#common/navigation/handOver';
import { type Guide, NewHandData } from '#data/NewHandData';
import { GameSceneData } from '#data/room/GameSceneData';
import { delay, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { RichText } from '#engine/text/RichText';
import { isOver } from '#engine/touch/area';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { G } from '#GameUtils/G';
import { i18nMgr } from '#i18n/i18nMgr';
import { isArmOutside, isLow, promptPlace } from './promptPlace';

/** Seconds after which the overlay closes, because the player doesn't seem to need it. */
const patience = 15;
/** The step that shows how to drop the bomb. After it, the bomb isn't dropped automatically any more. */
const bombStep = 20;
const welcomeArea = { width: 600, height: 400 };
/** Distance between the edge of the prompt and the middle of its pointer. */
const pointerOut = 15;

const clamp = (x: number, most: number) => Math.max(-most, Math.min(most, x));

/** A step of the guide for new players. A hand points at a control and a prompt explains it, until the player taps there. */
export class Win4NewHand extends Component {
  /** Receives the tap. The control below it receives the same tap. */
  readonly touchSP!: Node;
  readonly handNode!: Node;
  /** The two hands: one points from below, the other from above at targets near the lower edge. */
  readonly hand!: Node;
  readonly hand_new!: Node;
  readonly descTTf!: RichText;
  /** The prompt with its pointer, its background and the captain. */
  readonly tipNode!: Node;
  readonly newhand_img_1!: Node;
  readonly newhand_img_2!: Node;
  readonly captain!: Node;

  private target: () => Point = () => ({ x: 0, y: 0 });
  /** The target's position in the overlay's coordinates. */
  private point: Point = { x: 0, y: 0 };
  private newHandCfg: Guide = 'guide_welcome';
  /** The window that contains the target. The step ends when that window closes. */
  private within: Node | null = null;

  /** Must be called before the overlay is shown. `target` is a point of the scene, or a function if the point may move. */
  init(target: Point | (() => Point), guide: Guide, within: Node | null = null): void {
    this.within = within;
    this.target = typeof target === 'function' ? target : () => target;
    this.newHandCfg = guide;
    NewHandData.setNewHandConfig(guide);
  }

  override onLoad(): void {
    // The mask that is shown while the player has to wait must cover this overlay.
    this.node.zIndex = G.DEPTH.WIN3;
    const { touchSP } = this;
    if (this.newHandCfg === 'guide_welcome') touchSP.setSize(welcomeArea.width, welcomeArea.height);
    touchSP.events.on('touchend', this.touched, this);
    this.place(this.here());
    this.scheduleOnce(() => Mgr.closeWin4(), patience);
  }

  override update(): void {
    if (this.within?.isValid === false) {
      Mgr.closeWin4();
      return;
    }
    const { x, y } = this.here();
    if (x !== this.point.x || y !== this.point.y) this.place({ x, y });
    // While a window covers the target, the overlay is hidden.
    this.node.opacity = !this.within && isCovered() ? 0 : 255;
  }

  /** The step counts as seen, no matter why the overlay closes. */
  override onDisable(): void {
    const guide = this.newHandCfg;
    NewHandData.setNewHandState(false);
    if (guide === 'guide_welcome') NewHandData.saveToLocal(guide, 0);
    else NewHandData.saveToLocal(guide.voiceid, guide.id);
  }

  private here(): Point {
    const target = this.target();
    return this.node.parent?.convertToNodeSpace(target) ?? target;
  }

  private place(point: Point): void {
    this.point = point;
    this.touchSP.position = point;
    this.showHand(point);
    this.showPrompt(point);
  }

  private showHand(point: Point): void {
    const { handNode, hand, hand_new } = this;
    const shown = isLow(point) ? hand_new : hand;
    handNode.position = point;
    handNode.scaleX = isArmOutside(point) ? -1 : 1;
    if (shown.active) return;
    for (const one of [hand, hand_new]) one.active = one === shown;
    shown.stopAllActions();
    shown.scale = 0.5;
    shown.runAction(repeatForever(sequence(delay(0.1), scaleTo(0.25, 1), scaleTo(0.25, 0.85), scaleTo(0.8, 1), scaleTo(0.25, 0.85))));
  }

  private showPrompt(point: Point): void {
    const { descTTf, tipNode, newhand_img_1, newhand_img_2, captain } = this;
    const guide = this.newHandCfg;
    descTTf.string = i18nMgr._getLabel(guide === 'guide_welcome' ? 'tip_943' : guide.operation);
    const { width, height } = descTTf.node;
    tipNode.position = promptPlace(point, width, height);
    newhand_img_2.setSize(width + 60, height + 30);
    // The captain stands at the end of the prompt that is farther from the target.
    const [halfWidth, halfHeight] = [(width + 60) / 2, (height + 30) / 2];
    const [x, y] = [point.x - tipNode.x, point.y - tipNode.y];
    const side = x > 0 ? -1 : 1;
    const isBeside = Math.abs(x) - halfWidth > Math.max(20, Math.abs(y) - halfHeight);
    newhand_img_1.angle = isBeside ? 0 : 90 * -Math.sign(y);
    newhand_img_1.scaleX = isBeside ? side : 1;
    if (isBeside) newhand_img_1.position = { x: -side * (halfWidth + pointerOut), y: 0 };
    else newhand_img_1.position = { x: clamp(x, halfWidth - 50), y: Math.sign(y) * (halfHeight + pointerOut) };
    captain.setPosition(side * (width / 2 - 40), height / 2 - 8);
    captain.scaleX = side * Math.abs(captain.scaleX);
  }

  private touched({ x, y }: TouchEvent): void {
    const guide = this.newHandCfg;
    if (!isOver(this.touchSP, x, y)) return;
    if (guide !== 'guide_welcome' && guide.unlockmultiple === bombStep) GameSceneData.setAutoUseBoom(0);
    Mgr.closeWin4();
  }
}
