import { fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { Node } from '#engine/Node';
import { designHeight } from '#engine/Stage';

/** Seconds. */
const fades = 0.12;

/** How a window looked that has closed. It fades, while all below can be touched again. */
export class Afterimage extends Component {
  private texture: Texture | null = null;

  /** Null for a window that nobody has seen. */
  static of(window: Node): Node | null {
    const texture = window.awake && window.opacity > 0 ? Texture.portray(window) : null;
    if (!texture) return null;
    const node = new Node('afterimage');
    node.addComponent(Afterimage).texture = texture;
    node.addComponent(Sprite).frame = SpriteFrame.whole(texture, texture.height / designHeight);
    node.runAction(sequence(fadeOut(fades), removeSelf()));
    return node;
  }

  override onDestroy(): void {
    this.texture?.dispose();
  }
}
