import { setLabelFont } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import { delay, elasticOut, fadeOut, moveBy, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { soundAt } from '../seats/earshot';

/** The greatest distance from the boss's middle at which a number appears. */
const reach = { x: 130, y: 90 };
/** The sizes of a number at first, at its largest, and at the end. */
const sizes = { boss: [0.7, 1, 0.8], guard: [0.5, 0.7, 0.6] } as const;
/** Seconds in which a number grows to its largest size, and in which it shrinks again. */
const [grows, rests] = [0.6, 0.4];
/** The places of numbers above a guard, used in turn. A guard is small, so random places would overlap. */
const guardPlaces = [
  { x: -44, y: 52 },
  { x: 44, y: 14 },
  { x: -30, y: -24 },
] as const;

/** Shows how much strength each hit takes from a world boss. The player's own numbers have another font. The labels are used in turn. */
export class HarmNumbers extends Component {
  labels!: Label[];
  private next = 0;

  /** `at` is a point of the screen. */
  show(amount: number, at: Point, chair: number | null, isGuard = false): void {
    const label = this.labels[this.next++ % this.labels.length];
    if (!label) return;
    const { node } = label;
    soundAt(chair, AudioManager.GAME_SFX.act_tulong_gongji_1);
    setLabelFont(label, GameSceneData.isOwnChair(chair) ? 'res/font/bh2' : 'res/font/bh');
    const { x, y } = this.node.convertToNodeSpace(at);
    const spread = { x: MathUtil.random(-reach.x, reach.x), y: MathUtil.random(-reach.y, reach.y) };
    const beside = (isGuard && guardPlaces[this.next % guardPlaces.length]) || spread;
    label.string = `-${amount}`;
    node.stopAllActions();
    node.active = true;
    node.opacity = 255;
    const [first, most, last] = sizes[isGuard ? 'guard' : 'boss'];
    node.setScale(first);
    node.setPosition(x + beside.x, y + beside.y);
    const pops = sequence(scaleTo(grows, most), scaleTo(rests, last)).easing(elasticOut(0.3));
    node.runAction(sequence(pops, delay(0.25), moveBy(0.15, 0, MathUtil.random(120, 150)), fadeOut(0.5)));
  }
}
