import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { setLabelFont } from '../../../common/utils/loading';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { MathUtil } from '../../../GameUtils/MathUtil';
import { middle } from '../effects/placeOfCatch';
import { placeOf } from '../room/seatPlaces';

/** How a weapon of the temple strikes: after how many seconds it hits, and what number is seen then. */
interface Weapon {
  plays: string;
  hits: number;
  damage: readonly [least: number, most: number];
}
const cudgel: Weapon = { plays: 'hurt', hits: 1.5, damage: [70, 120] };
const rake: Weapon = { plays: 'hurt2', hits: 1.9, damage: [50, 100] };
const weapons: Readonly<Record<number, Weapon>> = { 10061: cudgel, 10062: rake, 10063: cudgel, 10064: rake };

export const isTempleWeapon = (item: number): boolean => item in weapons;

/** It comes from its player's corner to the middle of the screen. `hit` is called when it strikes, or when it can't be shown. */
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
      tell(holder, MathUtil.random(...weapon.damage), isLeft ? -1 : 1, isTop ? 1 : -1);
      hit();
    }, weapon.hits);
  });
}

function tell(holder: Node, damage: number, side: number, height: number): void {
  const label = new Node('damage').addComponent(Label);
  label.fontSize = 60;
  setLabelFont(label, 'res/font/bh2');
  label.node.setPosition(side * 130, height * 100);
  holder.addChild(label.node);
  startUpdateText(label.node, label, 0, damage, 0.08);
}
