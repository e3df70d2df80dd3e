import { Component } from '../Component';
import { Sprite } from '../draw/Sprite';
import type { Node } from '../Node';

/** A bar whose length shows a part of a whole. */
export class ProgressBar extends Component {
  /** The bar's length when it is full. If 0, it is taken from the bar. */
  fullWidth = 0;

  private part = 1;
  private barNode: Node | null = null;

  /** The node that grows from its anchor. If it has a filled sprite, it keeps its width and shows a part of the picture instead. */
  get bar(): Node | null {
    return this.barNode;
  }
  set bar(node: Node | null) {
    this.barNode = node;
    this.show();
  }

  /** From 0 (empty) to 1 (full). */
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

/** Limits a part to 0 to 1. A part of nothing (0 / 0 is NaN) counts as 0. */
export function clampPart(value: number): number {
  return value > 0 ? Math.min(1, value) : 0;
}
