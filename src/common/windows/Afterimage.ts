import { fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { Node } from '#engine/Node';
import { designHeight } from '#engine/Stage';

/** The seconds in which the picture fades out. */
const fades = 0.12;

/** The picture of a window that has just closed. It fades out, while everything below can already be touched again. */
export class Afterimage extends Component {
  private texture: Texture | null = null;

  /** Call this before the window is destroyed. */
  static leave(window: Node): void {
    const texture = window.awake && window.opacity > 0 ? Texture.portray(window) : null;
    if (!texture) return;
    const node = new Node('afterimage');
    node.addComponent(Afterimage).texture = texture;
    node.addComponent(Sprite).frame = SpriteFrame.whole(texture, texture.height / designHeight);
    window.parent?.addChild(node, window.zIndex);
    node.runAction(sequence(fadeOut(fades), removeSelf()));
  }

  override onDestroy(): void {
    this.texture?.dispose();
  }
}
