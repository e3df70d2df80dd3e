import { setLabelFont } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import { delay, elasticOut, fadeOut, moveBy, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { earshot } from '../seats/earshot';

/** How far from the boss's middle a number appears. */
const reach = { x: 130, y: 90 };
/** A guard is small: there they take these places in turn. */
const guardPlaces = [
  { x: -44, y: 52 },
  { x: 44, y: 14 },
  { x: -30, y: -24 },
] as const;

/** What everybody's hits take from a world boss, the player's own in other digits. Some labels take turns. */
export class HarmNumbers extends Component {
  labels!: Label[];
  private next = 0;

  /** `at` is the screen's point. */
  show(amount: number, at: Point, chair: number | null, isGuard = false): void {
    const label = this.labels[this.next++ % this.labels.length];
    if (!label) return;
    const { node } = label;
    AudioManager.sound(AudioManager.GAME_SFX.act_tulong_gongji_1, false, earshot(chair));
    setLabelFont(label, GameSceneData.isOwnChair(chair) ? 'res/font/bh2' : 'res/font/bh');
    const { x, y } = this.node.convertToNodeSpace(at);
    const spread = { x: MathUtil.random(-reach.x, reach.x), y: MathUtil.random(-reach.y, reach.y) };
    const beside = (isGuard && guardPlaces[this.next % guardPlaces.length]) || spread;
    label.string = `-${amount}`;
    node.stopAllActions();
    node.active = true;
    node.opacity = 255;
    node.setScale(0.5);
    node.setPosition(x + beside.x, y + beside.y);
    node.runAction(sequence(scaleTo(0.35, 0.75).easing(elasticOut(0.3)), delay(0.2), moveBy(0.15, 0, 60), fadeOut(0.35)));
  }
}
