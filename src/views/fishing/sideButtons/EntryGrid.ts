import { ResManager } from '#common/res/ResManager';
import { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import type { Point } from '#engine/Matrix';
import { EntryButton } from './EntryButton';
import type { Events } from './Events';
import type { SideButton } from './sideButtons';

/** Buttons in lines. They come and go by their rules. */
export class EntryGrid extends Component {
  static override readonly requires = [Layout];

  /** What one of them looks like. */
  template!: EntryButton;
  /** And one that is as wide as two. */
  wide: EntryButton | null = null;
  /** So many stand in a line. */
  inLine = 6;
  /** In place of that they fill so many lines evenly. */
  lines = 0;
  /** Places that are taken. */
  count = 0;

  private buttons: EntryButton[] = [];

  fill(rows: readonly SideButton[], events: Events): void {
    for (const { node } of this.buttons) node.destroy();
    this.buttons = rows.map((row) => {
      const { node } = (row.isWide && this.wide) || this.template;
      const button = ResManager.instance().instantiateNode(node).getComponent(EntryButton) as EntryButton;
      this.node.addChild(button.node);
      button.join(row, events);
      return button;
    });
    this.look();
  }

  /** Something waits behind one of them. */
  get isLit(): boolean {
    return this.buttons.some(({ isLit }) => isLit);
  }

  find(entry: string): EntryButton | undefined {
    return this.buttons.find(({ node }) => node.active && node.name === entry);
  }

  /** Where one more would stand, away from the screen's edge: a point of the screen. */
  get nextPlace(): Point {
    const { spacingX } = this.getComponent(Layout) as Layout;
    const { node, template } = this;
    const step = template.node.width + spacingX;
    const way = step * this.count + template.node.width / 2;
    return node.convertToWorldSpace({ x: node.anchorX === 0 ? way : (1 - node.anchorX) * node.width - way, y: 14 });
  }

  /** To be called now and then. */
  look(): void {
    this.count = 0;
    for (const button of this.buttons) {
      button.look();
      if (button.node.active) this.count += button.places;
    }
    const { spacingX, paddingLeft, paddingRight } = this.getComponent(Layout) as Layout;
    const columns = this.lines ? Math.ceil(this.count / this.lines) : Math.min(this.count, this.inLine);
    this.node.width = paddingLeft + columns * (this.template.node.width + spacingX) - spacingX + paddingRight;
  }
}
