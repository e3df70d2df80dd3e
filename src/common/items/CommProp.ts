import { CannonData } from '#data/CannonData';
import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import type { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { shortNumber } from '#GameUtils/numbers';
import { showItemTipsByID } from '../navigation/tips';
import { asItem } from '../res/cannons';
import { Res } from '../res/Res';
import { doubleClickAvoid, getClickEventHandle } from '../windows/clicks';
import { addTeXiao } from './decorations';

/** An item, and how a cell shows it. */
export interface PropInfo {
  id: number;
  /** The number of items. A text is shown as it is, a number in its short form. */
  num?: number | string;
  /** The effect on the cell: 1 sparkles; 2 and 3 also have a light that runs around the cell; 0 is none. */
  effId?: number;
  /** Which of the cell's marks is shown, from 1, or 0 for none. */
  markt?: number;
}

const sparkle = 1;
const lightScale = 0.65;

/** Cannons and wings whose drawings are larger, lower or upside down compared with the others. */
const odd: Readonly<Partial<Record<number, { y?: number; scaleX?: number; scaleY?: number }>>> = {
  10234: { y: -10 },
  10235: { y: 15, scaleY: -asItem },
  10236: { y: -10 },
  10237: { y: -10 },
  10321: { scaleX: 0.4, scaleY: 0.4 },
  10322: { scaleX: 0.4, scaleY: 0.4 },
  10323: { scaleX: 0.4, scaleY: 0.4 },
};

/** A cell that shows an item and how many of it there are. */
export class CommProp extends Component {
  /** The node that holds the item. */
  propNd: Node | null = null;
  /** The node that holds the sparkling effect above the item. */
  effNd: Node | null = null;
  label: Label | null = null;
  /** A mark in the corner. Its picture is one of `markSfm`. */
  mark: Sprite | null = null;
  markSfm: SpriteFrame[] = [];
  /** Explains the item when the cell is tapped. */
  explain: (cell: Node, id: number) => void = showItemTipsByID;

  private shownId = -1;
  private shownEffect = 0;

  /** Shows an item. If the cell shows this item already, only its number changes. A tap on a clickable cell explains the item. */
  setData(info: PropInfo | null | undefined, clickable = false): void {
    if (!info) return;
    const { id, num = '', effId = 0, markt = 0 } = info;
    if (this.label) this.label.string = typeof num === 'number' ? shortNumber(num) : num;
    if (id === this.shownId) return;
    this.shownId = id;
    this.showItem(id);
    this.sparkle(effId);
    this.showMark(markt);
    if (clickable) this.explainWhenTapped(id);
  }

  /** Sets the cell's effect, from 0 to 3: see `effId`. */
  sparkle(kind: number): void {
    if (kind === this.shownEffect) return;
    this.shownEffect = kind;
    this.effNd?.destroyAllChildren();
    if (this.effNd) this.addIconAni(this.effNd, kind);
  }

  /** Shows one of the cell's marks, from 1, or none with 0. */
  showMark(number: number): void {
    const { mark } = this;
    if (!mark) return;
    const frame = this.markSfm[number - 1] ?? null;
    mark.node.active = frame !== null;
    mark.frame = frame;
  }

  addIconAni(node: Node, kind: number): void {
    if (kind === 0) return;
    addTeXiao(node, sparkle, 1);
    if (kind !== sparkle) addTeXiao(node, kind, lightScale);
  }

  onAwardItemClicked(event: TouchEvent, id: string): void {
    doubleClickAvoid(event);
    this.explain(this.node, Number(id));
  }

  private showItem(id: number): void {
    if (!this.propNd) return;
    this.propNd.destroyAllChildren();
    const item = Res.imgItem(id);
    if (CannonData.isCannonorWing(id)) Object.assign(item, { scaleX: asItem, scaleY: asItem }, odd[id]);
    this.propNd.addChild(item);
  }

  private explainWhenTapped(id: number): void {
    const button = this.getComponent(Button) ?? this.node.addComponent(Button);
    button.clicks = [getClickEventHandle(this.node, CommProp, 'onAwardItemClicked', String(id))];
  }
}
