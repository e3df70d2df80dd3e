import { playStrip } from '#common/animations/strips';
import { setSpriteFrame } from '#common/res/loading';
import {
  call,
  delay,
  fadeOut,
  jumpTo,
  moveBy,
  moveTo,
  parallel,
  removeSelf,
  repeatForever,
  scaleTo,
  sequence,
  tintTo,
} from '#engine/actions/index';
import { cloneNode } from '#engine/clone';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import { getRandomResut, morsels } from './feast';
import { PrizeShow } from './PrizeShow';

/** Seconds after which the rest is served automatically, and after which the show ends even if the player is away. */
const patience = 10;
const longest = 16;
/** The `SubType` of the message that tells the other seats that everything was served. */
const served = -1;
const flight = 0.2;

/**
 * The marshal was caught and is hungry. Each tap of his catcher serves him something that increases the multiple. The other players watch.
 */
export class TianPeng extends PrizeShow {
  pig!: Sprite;
  /** Shows the player what to do. Taps on it serve the food. */
  hand!: Node;
  food!: Node;

  private left: number[] = [];
  private readonly shown: Node[] = [];
  private isOver = false;
  private goOn: (() => void) | null = null;

  override onLoad(): void {
    const { node, pig, win } = this;
    const { x, y } = this.place();
    node.runAction(parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size)));
    playStrip(pig, 'Game/templefishuv/marshalpig', 'marshalpig_', 11, { loops: true, seconds: 0.15 });
    pig.node.runAction(repeatForever(sequence(tintTo(0.5, 0xff9a8a), tintTo(0.5, 0xffffff))));
    this.sound(AudioManager.GAME_SFX.ysc16_die);
    this.hand.active = this.isOwn;
    this.scheduleOnce(() => this.leave(), longest);
    if (this.isOwn) {
      this.left = getRandomResut(win.times);
      this.goOn = this.room.cannon.pause('the marshal is fed');
      this.scheduleOnce(() => this.schedule(() => this.onTap(), 0.12), patience);
      return;
    }
    observe(this, 'RedundantResp', ({ Type, SubType = 0, ChairID = 0 }) => {
      if (Type !== AutoDefine.TianPeng || ChairID !== win.chair) return;
      if (SubType === served) this.leave();
      else this.onEffectClickTianPeng(SubType);
    });
  }

  override onDestroy(): void {
    this.goOn?.();
  }

  onTap(): void {
    const next = this.left.shift();
    if (next === undefined || this.isOver) return;
    this.report(next);
    this.onEffectClickTianPeng(next);
    if (this.left.length > 0) return;
    this.report(served);
    this.scheduleOnce(() => this.leave(), 0.8);
  }

  /** Shows a dish beside the marshal. `index` is its number, starting at 1. */
  onEffectClickTianPeng(index: number): void {
    const value = morsels[index - 1];
    if (value === undefined || this.isOver) return;
    const food = cloneNode(this.food);
    setSpriteFrame(food.getComponentInChildren(Sprite) as Sprite, `res/temple/img/shiwu/tpsw_${index}`);
    (food.getComponentInChildren(Label) as Label).string = `+${value}`;
    food.active = true;
    this.node.addChild(food);
    this.shown.push(food);
    const [x, y] = [MathUtil.random(-300, 300), MathUtil.random(-170, 150)];
    const bobs = repeatForever(sequence(moveBy(1, 0, 5), moveBy(1, 0, -5)));
    food.runAction(
      sequence(
        jumpTo(0.2, x, y, 60, 1),
        call(() => food.runAction(bobs)),
      ),
    );
    this.sound(AudioManager.GAME_SFX.jinbiget);
  }

  /** Lets the dishes fly to the seat, and the marshal disappears. */
  private leave(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.hand.active = false;
    const { node, shown, pig } = this;
    const { x, y } = this.seat();
    const to = node.convertToNodeSpace(node.parent?.convertToWorldSpace({ x, y }) ?? { x, y });
    for (const [place, food] of shown.entries()) {
      food.stopAllActions();
      food.runAction(sequence(delay(0.08 * place), moveTo(flight, to.x, to.y), removeSelf()));
    }
    pig.node.stopAllActions();
    pig.node.runAction(fadeOut(0.5));
    node.runAction(sequence(delay(Math.max(0.5, 0.08 * shown.length + flight)), removeSelf()));
  }

  private report(SubType: number): void {
    SocketMananger.send('RedundantResp', { Type: AutoDefine.TianPeng, SubType });
  }
}
