import type { Roll } from '#common/forms/Roll';
import { ResManager } from '#common/res/ResManager';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { randomYaoNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { AutoDefine } from '#rules/room/AutoDefine';
import { SpecialGame } from '#rules/room/SpecialGame';
import { PrizeWindow } from './PrizeWindow';

/** The values of the tokens that fall from the tree. */
export const tokens = [10, 50, 100, 500];
/** If the player doesn't shake the tree, it is shaken automatically when the countdown from this number has passed 0. */
const countdown = 3;
/** Seconds for which the result is shown after the last shake. */
const rests = 2;
/** The greatest number of tokens that fall at once. More would look the same. */
const mostFalling = 9;

/** The player shakes the money tree until the whole multiple has fallen down. */
export class Win1FishYaoQianShu extends PrizeWindow {
  readonly treeAni!: Skeleton;
  readonly btnLab!: Label;
  /** The number of shakes that are left, and below it the additional ones. */
  readonly lastTimesLab!: Label;
  readonly lastAttachLab!: Label;
  /** The number of fallen tokens of each kind, and the cells in which they are collected. */
  readonly counts!: readonly Label[];
  readonly cells!: readonly Node[];
  /** The value that is written on the token in each cell. Falling tokens get a copy. */
  readonly values!: readonly Node[];
  readonly times!: Roll;
  /** The place below the tree on which tokens land. */
  readonly aniNode!: Node;

  protected override readonly endReport = AutoDefine.YaoQianShu;
  private readonly fallen = tokens.map(() => 0);
  /** The parts of the multiple that are still on the tree. */
  private left: number[] = [];
  /** The number of additional shakes. Players get them if the fire rain has caught the tree. */
  private skillTimes = 0;
  private press: () => void = () => {};

  override onLoad(): void {
    this.times.write = (value) => `${value}`.padStart(5, '0');
    this.times.value = 0;
    this.btnLab.string = i18nMgr._getLabel('tip_629');
    if (GameSceneData.getSpecialGameType(this.win.chair) === SpecialGame.FireRain) this.skillTimes = MathUtil.random(2, 4);
    const shakes = MathUtil.random(3, 5) + this.skillTimes;
    this.left = this.win.times > 0 ? randomYaoNumber({ Times: this.win.times }, shakes) : [];
    this.tellLeft();
  }

  override async onEnterComplete(): Promise<void> {
    while (this.left.length > 0) {
      await this.pressed();
      await this.shake();
    }
    await this.wait(rests);
    this.endsAt(this.treeAni.node);
    this.close();
  }

  begYaoBtnEvent(): void {
    this.press();
  }

  /** Resolves when the player shakes the tree or the countdown has ended. */
  private pressed(): Promise<void> {
    return new Promise((goOn) => {
      let seconds = countdown;
      const tick = () => {
        this.btnLab.string = `${i18nMgr._getLabel('tip_629')} (${seconds})`;
        if (seconds-- <= 0) this.press();
      };
      this.press = () => {
        this.unschedule(tick);
        this.press = () => {};
        this.btnLab.string = i18nMgr._getLabel('tip_629');
        goOn();
      };
      this.schedule(tick, 1);
    });
  }

  private async shake(): Promise<void> {
    const { left, treeAni, times } = this;
    const [part = 0] = left.splice(MathUtil.random(0, left.length - 1), 1);
    this.tellLeft();
    AudioManager.sound('yqs/yqs_yaobai');
    treeAni.setAnimation(0, 'die');
    treeAni.addAnimation(0, 'jin', true);
    await Promise.all(dropsOf(part).map((rank, i) => this.drop(rank, i * 0.08)));
    AudioManager.sound('yqs/yqs_uishuzhi');
    await times.roll(times.value + part);
  }

  /** A token falls, lies there for a moment, and flies to the others of its kind. */
  private drop(rank: number, after: number): Promise<void> {
    const { aniNode } = this;
    const [cell, value] = [this.cells[rank], this.values[rank]];
    const to = cell ? aniNode.convertToNodeSpace(cell.worldPosition) : { x: 0, y: 0 };
    const node = new Node('token');
    const skeleton = node.addComponent(Skeleton);
    assets.load('skeleton', 'res/temple/ani/yqs/by_yqs_dz', (_error, data) => {
      if (!data || !skeleton.isValid) return;
      skeleton.data = data;
      skeleton.setAnimation(0, `${rank + 1}`);
      if (value) skeleton.attach(ResManager.instance().instantiateNode(value), 'number');
    });
    node.setPosition(MathUtil.random(-150, 150), 0);
    aniNode.addChild(node);
    return new Promise((arrived) =>
      node.runAction(
        sequence(
          delay(after + 1),
          parallel(moveTo(0.5, to.x, to.y), scaleTo(0.5, 0.7)),
          call(() => {
            node.destroy();
            this.count(rank);
            arrived();
          }),
        ),
      ),
    );
  }

  private count(rank: number): void {
    this.fallen[rank] = (this.fallen[rank] ?? 0) + 1;
    const label = this.counts[rank];
    if (label) label.string = `x${this.fallen[rank]}`;
  }

  private tellLeft(): void {
    const { left, skillTimes } = this;
    this.lastTimesLab.string = `${Math.max(0, left.length - skillTimes)}`;
    this.lastAttachLab.string = `${Math.min(left.length, skillTimes)}`;
  }
}

/**
 * Returns the fewest tokens that make up a part of the multiple, by their index in `tokens`. A rest that is smaller than the smallest token
 * has no token, but is still added to the multiple.
 */
export function dropsOf(part: number): number[] {
  const drops: number[] = [];
  let rest = part;
  for (const [rank, token] of [...tokens.entries()].reverse()) {
    for (; rest >= token && drops.length < mostFalling; rest -= token) drops.push(rank);
  }
  return drops;
}
