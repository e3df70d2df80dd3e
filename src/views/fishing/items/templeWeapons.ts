import { startUpdateText } from '#common/counters/rolls';
import { setLabelFont } from '#common/res/loading';
import { delay, fadeOut, moveBy, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { ItemId } from '#rules/ItemId';
import { middle } from '../effects/placeOfCatch';
import { playOnce } from '../effects/playOnce';
import { placeOf } from '../room/seatPlaces';

/** One of the temple's weapons: its animation, the seconds until it hits, and the range of the number that is shown then. */
interface Weapon {
  plays: string;
  hits: number;
  damage: readonly [least: number, most: number];
}
const cudgel: Weapon = { plays: 'hurt', hits: 1.5, damage: [70, 120] };
const rake: Weapon = { plays: 'hurt2', hits: 1.9, damage: [50, 100] };
const weapons: Readonly<Record<number, Weapon>> = {
  [ItemId.JadeCudgel]: cudgel,
  [ItemId.JadeRake]: rake,
  [ItemId.GoldCudgel]: cudgel,
  [ItemId.GoldRake]: rake,
};

/** Seconds for which the animation stops when the weapon hits. */
const stops = 0.1;
/** How far below the middle the weapon hits, and how far above it the damage is shown. */
const strikesBelow = 70;
const harmAbove = 280;

export const isTempleWeapon = (item: number): boolean => item in weapons;

/**
 * Shows a weapon that comes from its player's corner to the middle of the screen. `hit` is called when it strikes, or at once if it can't
 * be shown.
 */
export function playXiYouPlotSkill(layer: Node, chair: number, item: number, hit: () => void): void {
  const weapon = weapons[item] ?? cudgel;
  assets.load('skeleton', 'res/temple/fishani/zhubansunwu', (_error, data) => {
    if (!data || !layer.isValid) {
      hit();
      return;
    }
    const { isLeft, isTop } = placeOf(chair);
    const [holder, striker] = [new Node('weapon'), new Node(weapon.plays)];
    holder.position = layer.convertToNodeSpace(middle());
    holder.setScale(isTop ? 0.6 : 0.8);
    striker.setScale(isLeft ? -1 : 1, 1);
    striker.rotation = isTop ? (isLeft ? 45 : -45) : 0;
    holder.addChild(striker);
    layer.addChild(holder);
    const skeleton = striker.addComponent(Skeleton);
    skeleton.cacheMode = 'shared';
    skeleton.data = data;
    skeleton.onEnd = () => holder.destroy();
    skeleton.setAnimation(0, weapon.plays);
    skeleton.scheduleOnce(() => {
      AudioManager.sound(AudioManager.GAME_SFX.daji);
      // The animation stops for a moment, to give the blow more weight.
      skeleton.paused = true;
      skeleton.scheduleOnce(() => {
        skeleton.paused = false;
      }, stops);
      const sea = new Node('sea');
      sea.y = -strikesBelow;
      holder.addChild(sea);
      playOnce(sea, 'res/temple/ani/blow', 'last', null);
      tell(holder, MathUtil.random(...weapon.damage));
      hit();
    }, weapon.hits);
  });
}

/** Shows the damage as a large number. */
function tell(holder: Node, damage: number): void {
  const label = new Node('damage').addComponent(Label);
  const { node } = label;
  label.fontSize = 150;
  setLabelFont(label, 'res/font/bh2');
  node.setPosition(0, harmAbove);
  node.setScale(0.4);
  holder.addChild(node);
  startUpdateText(node, label, 0, damage, 0.03);
  node.runAction(
    sequence(scaleTo(0.1, 1.5), scaleTo(0.08, 0.95), scaleTo(0.06, 1), delay(0.36), parallel(moveBy(0.3, 0, 70), fadeOut(0.3))),
  );
}
