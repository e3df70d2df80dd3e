import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { middle } from '../effects/placeOfCatch';

/** Seconds for which the fire phoenix's end is still to be seen, and for which the egg lies there. */
const comes = 12.5;
const lies = 4;

/** The egg of another phoenix appears, shakes, and breaks. */
export function layIceEgg(layer: Component): void {
  assets.load('skeleton', 'res/ani/fenghuang/bingdan', (_error, data) => {
    if (data) layer.scheduleOnce(() => lay(layer, data), comes);
  });
}

function lay({ node: layer }: Component, data: Skeleton['data']): void {
  const { phoneix_die, dansui } = AudioManager.GAME_SFX;
  const egg = new Node('egg').addComponent(Skeleton);
  const { x, y } = layer.convertToNodeSpace(middle());
  egg.node.setPosition(x, y - 60);
  egg.node.setScale(0.9);
  egg.data = data;
  layer.addChild(egg.node);
  AudioManager.sound(phoneix_die);
  egg.setAnimation(0, 'chuxian');
  egg.addAnimation(0, 'huangdong', true);
  egg.scheduleOnce(() => {
    AudioManager.sound(dansui);
    egg.onEnd = () => egg.node.destroy();
    egg.setAnimation(0, 'liekai');
  }, lies);
}
