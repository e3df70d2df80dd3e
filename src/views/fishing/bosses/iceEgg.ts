import { delay, moveBy, parallel, quadraticIn, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { middle } from '../effects/placeOfCatch';

/** Seconds until the end of the fire phoenix has been shown, and seconds from then until the egg breaks. */
const phoenixEnds = 14.5;
const lies = 3.6;
/** Seconds from the breaking of the egg until the new phoenix has left the screen. */
const ends = 4;
const below = 60;
/** The way of the new phoenix. It grows behind the egg and then flies away. */
const phoenix = { from: 0.15, to: 0.8, tilt: 52, grows: 0.7, soars: 1.1, way: [620, 760] } as const;

/** Shows the egg of another phoenix, which shakes and breaks. The new phoenix rises behind it. */
export function layIceEgg(layer: Component): void {
  assets.preload('skeleton', 'SpineFish/bingfenghuang');
  assets.load('skeleton', 'res/ani/fenghuang/bingdan', (_error, data) => {
    if (data && layer.isValid) lay(layer, data);
  });
}

function lay({ node: layer }: Component, data: Skeleton['data']): void {
  const { phoneix_die, dansui } = AudioManager.GAME_SFX;
  const nest = new Node('nest');
  const egg = new Node('egg').addComponent(Skeleton);
  const { x, y } = layer.convertToNodeSpace(middle());
  nest.setPosition(x, y - below);
  egg.node.setScale(0.9);
  egg.data = data;
  nest.addChild(egg.node);
  layer.addChild(nest);
  AudioManager.sound(phoneix_die);
  egg.setAnimation(0, 'chuxian');
  egg.addAnimation(0, 'huangdong', true);
  egg.scheduleOnce(() => {
    AudioManager.sound(dansui);
    egg.onEvent = () => hatch(nest);
    egg.onEnd = () => egg.node.destroy();
    egg.setAnimation(0, 'liekai');
    nest.runAction(sequence(delay(ends), removeSelf()));
  }, phoenixEnds + lies);
}

function hatch(nest: Node): void {
  assets.load('skeleton', 'SpineFish/bingfenghuang', (_error, data) => {
    if (!data || !nest.isValid) return;
    const { from, to, tilt, grows, soars, way } = phoenix;
    const bird = new Node('phoenix').addComponent(Skeleton);
    bird.data = data;
    bird.setAnimation(0, 'run', true);
    bird.node.setScale(from);
    bird.node.angle = tilt;
    nest.addChild(bird.node, -1);
    AudioManager.sound(AudioManager.GAME_SFX.feitian);
    bird.node.runAction(
      sequence(parallel(scaleTo(grows, to), moveBy(grows, 0, 130)), moveBy(soars, way[0], way[1]).easing(quadraticIn), removeSelf()),
    );
  });
}
