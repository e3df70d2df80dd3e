import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';

/** Where an item comes out, on the screen. */
export interface ItemPlace extends Point {
  /** Seconds before it comes out, and for which it waits for the last one. */
  delay: number;
  wait: number;
}

const perRow = 5;
const most = 20;
const [across, down] = [100, 52];

/** What lies at the screen's sides, and how far a whole icon stands from its other edges. */
const buttons = 130;
const edge = 50;

/** Around a fish: a loose heap in rows of five, beside the buttons at the screen's edge. */
export function heap({ x, y }: Point, count: number): ItemPlace[] {
  const shown = Math.min(count, most);
  const columns = Math.min(shown, perRow);
  const rows = Math.ceil(shown / perRow);
  const scatter = (distance: number) => 2 * distance * (Math.random() - 0.5);
  return Array.from({ length: shown }, (_, i) => ({
    x: within(buttons, stage.width, x + across * ((i % perRow) - columns / 2) + scatter(across)),
    y: within(edge, stage.height, y + down * (rows / 2 - Math.floor(i / perRow)) + scatter(down)),
    delay: 0.06 * (i + 1),
    wait: 0.06 * (shown - 1 - i),
  }));
}

const within = (margin: number, size: number, at: number) => Math.max(margin, Math.min(size - margin, at));

/** All over the screen, column by column. */
export function everywhere(): ItemPlace[] {
  const columns = Math.floor(stage.width / across);
  const rows = Math.floor(stage.height / across);
  return Array.from({ length: columns * rows }, (_, i) => {
    const column = Math.floor(i / rows);
    const place = { x: 60 + across * column, y: stage.height - 60 - across * (i % rows) };
    return { ...place, delay: 0.08 * column, wait: 0.08 * (columns - 1 - column) };
  });
}
