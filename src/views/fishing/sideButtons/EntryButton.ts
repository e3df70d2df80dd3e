import { RedPointManager } from '#common/redPoints/RedPointManager';
import { setSpriteFrame } from '#common/res/loading';
import { type Entry, entries } from '#common/windows/entries';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { i18nMgr } from '#i18n/i18nMgr';
import type { Events } from './Events';
import { openSideButton, type SideButton } from './sideButtons';

/** A side button. It is shown as long as its window exists and its row in the table of side buttons says so. */
export class EntryButton extends Component {
  picture!: Sprite;
  text!: Label | RichText;
  gauge!: ProgressBar;
  red!: Node;

  private row!: SideButton;
  private events!: Events;
  private shownPicture = '';

  join(row: SideButton, events: Events): void {
    Object.assign(this, { row, events });
    this.node.name = row.entry;
    this.look();
  }

  /** Whether the red point is shown, because something is waiting behind the button. */
  get isLit(): boolean {
    const { entry, redPart, waits } = this.row;
    const { red } = entries[entry] as Entry;
    return this.node.active && (red ? RedPointManager.getRedState(red, redPart) : (waits?.() ?? false));
  }

  /** The number of places that the button takes in its line. */
  get places(): number {
    return this.row.isWide ? 2 : 1;
  }

  get grown(): number | null {
    return this.row.grown?.(this.events) ?? null;
  }

  /** Updates the button. Must be called regularly. */
  look(): void {
    const { row, events, node } = this;
    node.active = row.shows(events);
    if (!node.active) return;
    const [picture, text] = [row.picture, row.text].map((one) => (typeof one === 'function' ? one(events) : one)) as [string, string];
    if (picture !== this.shownPicture) setSpriteFrame(this.picture, `res/ui/room/${picture}`);
    this.shownPicture = picture;
    this.text.string = row.tells?.(events) || i18nMgr._getLabel(text);
    const { grown } = this;
    this.gauge.node.active = grown !== null;
    this.gauge.progress = grown ?? 0;
    this.red.active = this.isLit;
  }

  onTap(): void {
    openSideButton(this.row, this.events);
  }
}
