import { Component } from '../Component';
import type { Node } from '../Node';
import { stage } from '../Stage';

interface Area {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

/**
 * Keeps its node at the edges of its parent's area or of the screen. Each distance is measured inwards from its edge; null leaves that edge
 * free. Two opposite distances stretch the node.
 */
export class Widget extends Component {
  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  /** The distance from the middle, to the right and up. */
  centerX: number | null = null;
  centerY: number | null = null;
  /** If true, the node is aligned to the screen instead of its parent. */
  toScene = false;

  private watched: readonly Node[] = [];
  /** The parent's `worldVersion` and the screen's width when the node was last aligned to the screen. */
  private seen = { place: -1, width: 0 };
  private busy = false;

  /** Aligns the node at once. Call it after changing the distances. */
  updateAlignment(): void {
    const { node, busy } = this;
    const area = this.area();
    if (!area || busy) return;
    this.busy = true;
    const { left, right, top, bottom, centerX, centerY } = this;
    // A node that is about to pop up has a scale of 0: it is placed by its full size.
    const scaleX = Math.abs(node.scaleX) || 1;
    const scaleY = Math.abs(node.scaleY) || 1;
    if (left !== null && right !== null) node.width = Math.max(0, area.right - right - area.left - left) / scaleX;
    if (top !== null && bottom !== null) node.height = Math.max(0, area.top - top - area.bottom - bottom) / scaleY;
    const width = node.width * scaleX;
    const height = node.height * scaleY;
    const anchorX = node.scaleX < 0 ? 1 - node.anchorX : node.anchorX;
    const anchorY = node.scaleY < 0 ? 1 - node.anchorY : node.anchorY;
    if (left !== null) node.x = area.left + left + anchorX * width;
    else if (right !== null) node.x = area.right - right - (1 - anchorX) * width;
    else if (centerX !== null) node.x = (area.left + area.right) / 2 + centerX + (anchorX - 0.5) * width;
    if (bottom !== null) node.y = area.bottom + bottom + anchorY * height;
    else if (top !== null) node.y = area.top - top - (1 - anchorY) * height;
    else if (centerY !== null) node.y = (area.bottom + area.top) / 2 + centerY + (anchorY - 0.5) * height;
    this.busy = false;
  }

  override onEnable(): void {
    const parent = this.node.parent;
    this.watched = parent ? [this.node, parent] : [this.node];
    for (const { events } of this.watched) events.on('area', this.updateAlignment, this);
    this.updateAlignment();
  }

  override onDisable(): void {
    for (const { events } of this.watched) events.off('area', this.updateAlignment, this);
  }

  /** A node that is aligned to the screen stays there while its parents move or grow. */
  override lateUpdate(): void {
    const { seen, node } = this;
    if (this.toScene && (seen.width !== stage.width || seen.place !== node.parent?.worldVersion)) this.updateAlignment();
  }

  /** The area that the node is aligned to, in its parent's space. */
  private area(): Area | null {
    const parent = this.node?.parent;
    if (!parent) return null;
    if (!this.toScene) {
      const left = -parent.anchorX * parent.width;
      const bottom = -parent.anchorY * parent.height;
      return { left, right: left + parent.width, bottom, top: bottom + parent.height };
    }
    this.seen.place = parent.worldVersion;
    this.seen.width = stage.width;
    const { a, b, c, d } = parent.world;
    if (a * d === b * c) return null;
    const from = parent.convertToNodeSpace({ x: 0, y: 0 });
    const to = parent.convertToNodeSpace({ x: stage.width, y: stage.height });
    return { left: Math.min(from.x, to.x), right: Math.max(from.x, to.x), bottom: Math.min(from.y, to.y), top: Math.max(from.y, to.y) };
  }
}
