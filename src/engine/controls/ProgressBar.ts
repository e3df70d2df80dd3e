import { Component } from '../Component';
import { Sprite } from '../draw/Sprite';
import type { Node } from '../Node';

/** Shows a part of a whole by the length of a bar. */
export class ProgressBar extends Component {
  /** The bar's length when full; taken from the bar if not given. */
  fullWidth = 0;

  private part = 1;
  private barNode: Node | null = null;

  /** A node that gets wider from its anchor; one with a filled sprite keeps its width and shows a part of the picture. */
  get bar(): Node | null {
    return this.barNode;
  }
  set bar(node: Node | null) {
    this.barNode = node;
    this.show();
  }

  /** 0 to 1. */
  get progress(): number {
    return this.part;
  }
  set progress(value: number) {
    this.part = clampPart(value);
    this.show();
  }

  private show(): void {
    const bar = this.barNode;
    if (!bar) return;
    const sprite = bar.getComponent(Sprite);
    if (sprite?.type === 'filled') {
      sprite.fillRange = this.part;
      return;
    }
    this.fullWidth ||= bar.width;
    bar.width = this.fullWidth * this.part;
  }
}

/** A share of nothing (0 / 0) counts as 0. */
export function clampPart(value: number): number {
  return value > 0 ? Math.min(1, value) : 0;
}
