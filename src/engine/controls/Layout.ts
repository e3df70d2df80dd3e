import { Component } from '../Component';
import type { Node } from '../Node';

/**
 * Puts its node's active children in a row, a column or a grid, in their drawing order. When they change, they are arranged again before
 * the next frame is drawn. Their scale doesn't count, so a child that pops up keeps its place.
 */
export class Layout extends Component {
  /** A row changes only the children's x, a column only their y. */
  direction: 'horizontal' | 'vertical' | 'grid' = 'vertical';
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** Whether the node takes the size of its children: its width in a row, otherwise its height. */
  resize = false;
  /** For a grid: whether each line is centred, also if it isn't full. */
  centered = false;

  private changed = true;
  private busy = false;
  private watched: readonly Node[] = [];

  /** Arranges the children at once. */
  updateLayout(): void {
    if (this.busy || !this.node) return;
    this.busy = true;
    if (this.awake) this.watch(this.node.children);
    const children = this.node.children.filter((child) => child.active);
    for (const child of children) child.getComponent(Layout)?.updateLayout();
    if (this.direction === 'horizontal') this.layRow(children);
    else if (this.direction === 'vertical') this.layColumn(children);
    else this.layGrid(children);
    this.busy = false;
    this.changed = false;
  }

  override onEnable(): void {
    for (const event of ['children', 'area']) this.node.events.on(event, this.onChange, this);
    this.onChange();
  }

  override onDisable(): void {
    for (const event of ['children', 'area']) this.node.events.off(event, this.onChange, this);
    this.watch([]);
  }

  override lateUpdate(): void {
    if (this.changed) this.updateLayout();
  }

  private onChange(): void {
    if (this.busy) return;
    this.changed = true;
    // The layout of the parent runs earlier in a step, and must know that the size of this one may change.
    this.node.parent?.getComponent(Layout)?.onChange();
  }

  private watch(children: readonly Node[]): void {
    for (const child of this.watched) child.events.off('area', this.onChange, this);
    for (const child of children) child.events.on('area', this.onChange, this);
    this.watched = [...children];
  }

  private layRow(children: Node[]): void {
    const { node, spacingX, paddingLeft, paddingRight } = this;
    if (this.resize) node.width = paddingLeft + total(children, 'width', spacingX) + paddingRight;
    let left = this.left;
    for (const child of children) {
      child.x = left + child.anchorX * child.width;
      left += child.width + spacingX;
    }
  }

  private layColumn(children: Node[]): void {
    const { node, spacingY, paddingTop, paddingBottom } = this;
    if (this.resize) node.height = paddingTop + total(children, 'height', spacingY) + paddingBottom;
    let top = this.top;
    for (const child of children) {
      child.y = top - (1 - child.anchorY) * child.height;
      top -= child.height + spacingY;
    }
  }

  /** Fills lines from the top, each with as many children as the node's width allows. */
  private layGrid(children: Node[]): void {
    const { node, spacingX, spacingY, paddingLeft, paddingRight, paddingTop, paddingBottom } = this;
    const room = node.width - paddingLeft - paddingRight;
    const lines: Node[][] = [];
    for (const child of children) {
      const line = lines.at(-1);
      if (line && total([...line, child], 'width', spacingX) <= room) line.push(child);
      else lines.push([child]);
    }
    const heights = lines.map((line) => Math.max(...line.map(({ height }) => height)));
    const high = heights.reduce((sum, height) => sum + height, 0) + spacingY * Math.max(0, lines.length - 1);
    if (this.resize) node.height = paddingTop + high + paddingBottom;
    let { top } = this;
    lines.forEach((line, i) => {
      let left = this.left + (this.centered ? (room - total(line, 'width', spacingX)) / 2 : 0);
      for (const child of line) {
        child.setPosition(left + child.anchorX * child.width, top - (1 - child.anchorY) * child.height);
        left += child.width + spacingX;
      }
      top -= (heights[i] ?? 0) + spacingY;
    });
  }

  private get left(): number {
    return this.paddingLeft - this.node.anchorX * this.node.width;
  }

  private get top(): number {
    return (1 - this.node.anchorY) * this.node.height - this.paddingTop;
  }
}

function total(children: Node[], side: 'width' | 'height', spacing: number): number {
  return children.reduce((sum, child) => sum + child[side], 0) + spacing * Math.max(0, children.length - 1);
}
