import type { Roll } from '#common/forms/Roll';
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

/** What the tokens are worth that fall from the tree. */
export const tokens = [10, 50, 100, 500];
/** Counted down to 0, a second each, until the tree is shaken by itself. */
const countdown = 3;
/** Seconds after its last shake. */
const rests = 2;
/** A heap of them says as much as all. */
const mostFalling = 9;

/** The catcher shakes the money tree until its whole multiple is down. */
export class Win1FishYaoQianShu extends PrizeWindow {
  readonly treeAni!: Skeleton;
  readonly btnLab!: Label;
  /** Shakes that are left, and those for a skill. */
  readonly lastTimesLab!: Label;
  readonly lastAttachLab!: Label;
  /** How many of each token have fallen, and where they lie. */
  readonly counts!: readonly Label[];
  readonly cells!: readonly Node[];
  readonly times!: Roll;
  /** Tokens fall from there. */
  readonly aniNode!: Node;

  protected override readonly endReport = AutoDefine.YaoQianShu;
  private readonly fallen = tokens.map(() => 0);
  /** Parts of the multiple that are still up there. */
  private left: number[] = [];
  /** So many of the last shakes are for the fire rain that has caught it. */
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

  /** Goes on when the player shakes it, or has waited long enough. */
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

  /** A token falls, lies for a moment, and flies to the others. */
  private drop(rank: number, after: number): Promise<void> {
    const { aniNode } = this;
    const cell = this.cells[rank];
    const to = cell ? aniNode.convertToNodeSpace(cell.worldPosition) : { x: 0, y: 0 };
    const node = new Node('token');
    const skeleton = node.addComponent(Skeleton);
    assets.load('skeleton', 'res/temple/ani/yqs/by_yqs_dz', (_error, data) => {
      if (!data || !skeleton.isValid) return;
      skeleton.data = data;
      skeleton.setAnimation(0, `${rank + 1}`);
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

/** The fewest tokens that make up a part of the multiple, by their rank. What is less than the least of them only counts. */
export function dropsOf(part: number): number[] {
  const drops: number[] = [];
  let rest = part;
  for (const [rank, token] of [...tokens.entries()].reverse()) {
    for (; rest >= token && drops.length < mostFalling; rest -= token) drops.push(rank);
  }
  return drops;
}
