import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import type { Awards } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';

/** A box that opens at a certain number of points. */
export interface PointsBox {
  /** The number of points that opens it. Boxes come in rising order. */
  readonly at: number;
  readonly awards: Awards;
  readonly taken: boolean;
  /** If true, the box stays shut however many points there are, because another one must be opened first or was opened in its place. */
  readonly passed?: boolean;
}

/** A box with the id by which the server opens it. */
export interface BoxWithId extends PointsBox {
  readonly id: number;
}

/** For how many seconds the contents of a box are shown. */
const previewed = 4;
/** Where the contents are shown: below the boxes, or above them when they stand near the bottom of the screen. */
const [below, above] = [-92, 112];

/**
 * Boxes above a progress bar. They stand at equal distances whatever their thresholds are, and the bar is scaled to match. A tap on a box
 * that can't be opened yet shows its contents.
 */
export class BoxTrack extends Component {
  readonly bar!: ProgressBar;
  readonly boxes!: Faces[];
  /** The bubble that shows the contents of a box. */
  readonly preview!: Node;
  readonly awards!: ItemStrip;
  /** Awards that are shown in place of boxes, and the marks on top of them. */
  readonly prizes: ItemStrip[] = [];
  readonly marks: Faces[] = [];
  /** Called with the box that the player opens. */
  open: ClickHandler[] = [];
  /** How much of the bar is filled at the last box. */
  reach = 1;
  /** Written after each threshold, for example "%". */
  unit = '';

  private rows: readonly PointsBox[] = [];
  private points = 0;
  private previewed = -1;

  fill(points: number, boxes: readonly PointsBox[]): void {
    // Servers may list them in any order.
    const rows = boxes.toSorted((a, b) => a.at - b.at);
    Object.assign(this, { points, rows });
    this.boxes.forEach((box, i) => {
      const row = rows[i];
      box.node.active = row !== undefined;
      if (!row) return;
      const state = row.taken ? 'taken' : this.isReady(row) ? 'ready' : 'shut';
      box.string = shortNumber(row.at) + this.unit;
      box.shown = state;
      this.prizes[i]?.fill(row.awards, row.taken);
      const mark = this.marks[i];
      if (mark) mark.shown = state;
    });
    const part = partOf(points, rows);
    this.bar.progress = part < 1 ? part * this.reach * (rows.length / this.boxes.length) : 1;
  }

  onBox(_event: unknown, place: string): void {
    const index = Number(place);
    const row = this.rows[index];
    if (!row) return;
    const opens = this.isReady(row);
    this.showPreview(opens || this.previewed === index ? -1 : index);
    if (opens) callAll(this.open, row);
  }

  private isReady({ at, taken, passed }: PointsBox): boolean {
    return this.points >= at && !taken && !passed;
  }

  private readonly hidePreview = (): void => this.showPreview(-1);

  private showPreview(index: number): void {
    this.unschedule(this.hidePreview);
    if (index >= 0) this.scheduleOnce(this.hidePreview, previewed);
    this.previewed = index;
    const box = this.boxes[index];
    this.preview.active = box !== undefined;
    if (!box) return;
    const isLow = this.node.worldPosition.y < stage.height / 3;
    this.preview.setPosition(box.node.x, isLow ? above : below);
    this.awards.fill(this.rows[index]?.awards);
  }
}

/** How much of the bar is filled, from 0 to 1, when its boxes stand at equal distances. */
export function partOf(points: number, rows: readonly { at: number }[]): number {
  const passed = rows.filter(({ at }) => points >= at).length;
  const next = rows[passed];
  if (!next) return rows.length > 0 ? 1 : 0;
  const last = rows[passed - 1]?.at ?? 0;
  return (passed + (points - last) / (next.at - last)) / rows.length;
}
