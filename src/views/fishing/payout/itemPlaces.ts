import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import { buttonsReach, onScreen } from '../room/freePlaces';

/** The place on the screen where an item appears. */
export interface ItemPlace extends Point {
  /** Seconds before the item appears, and for which it then waits for the last one. */
  delay: number;
  wait: number;
}

const perRow = 5;
const most = 20;
const [across, down] = [100, 52];

/** Half the size of an icon. */
const half = 50;

/** Places for a loose heap around a fish, in rows of five. They keep clear of the buttons at the screen's sides. */
export function heap({ x, y }: Point, count: number): ItemPlace[] {
  const shown = Math.min(count, most);
  const columns = Math.min(shown, perRow);
  const rows = Math.ceil(shown / perRow);
  const scatter = (distance: number) => 2 * distance * (Math.random() - 0.5);
  return Array.from({ length: shown }, (_, i) => {
    const column = x + across * ((i % perRow) - columns / 2) + scatter(across);
    const row = y + down * (rows / 2 - Math.floor(i / perRow)) + scatter(down);
    return { ...onScreen(column, row, buttonsReach.column + half, half), delay: 0.06 * (i + 1), wait: 0.06 * (shown - 1 - i) };
  });
}

/** Places all over the screen, column by column. */
export function everywhere(): ItemPlace[] {
  const columns = Math.floor(stage.width / across);
  const rows = Math.floor(stage.height / across);
  return Array.from({ length: columns * rows }, (_, i) => {
    const column = Math.floor(i / rows);
    const place = { x: 60 + across * column, y: stage.height - 60 - across * (i % rows) };
    return { ...place, delay: 0.08 * column, wait: 0.08 * (columns - 1 - column) };
  });
}
