import { ResManager } from '#common/res/ResManager';
import { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import type { Point } from '#engine/Matrix';
import { EntryButton } from './EntryButton';
import type { Events } from './Events';
import type { SideButton } from './sideButtons';

/** Side buttons in lines. Each is only shown while its rule says so. */
export class EntryGrid extends Component {
  static override readonly requires = [Layout];

  /** The button that is copied for each row of the table. */
  template!: EntryButton;
  /** The same for buttons that are as wide as two. */
  wide: EntryButton | null = null;
  /** The number of places in a line. */
  inLine = 6;
  /** If this is set, the buttons are spread evenly over so many lines, and `inLine` is ignored. */
  lines = 0;
  /** The number of places that are taken. */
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

  /** Whether something is waiting behind one of the buttons. */
  get isLit(): boolean {
    return this.buttons.some(({ isLit }) => isLit);
  }

  find(entry: string): EntryButton | undefined {
    return this.buttons.find(({ node }) => node.active && node.name === entry);
  }

  /** The point of the screen where one more button would be, after the last one. Only for a grid that begins at its right end. */
  get nextPlace(): Point {
    const { spacingX } = this.getComponent(Layout) as Layout;
    const { width } = this.template.node;
    return this.node.convertToWorldSpace({ x: -(width + spacingX) * this.count - width / 2, y: 14 });
  }

  /** Updates the buttons and the grid's width. Must be called regularly. */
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
