import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Awards } from '#common/items/awardItems';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';

export interface WinterDay {
  readonly number: number;
  readonly awards: Awards;
  readonly state: 'ahead' | 'today' | 'taken';
}

/** A day of the winter festival, and what it brings. */
export class WinterDayCard extends RowBase<WinterDay> {
  readonly day!: Faces;
  readonly awards!: ItemStrip;
  readonly stamp!: Node;
  /** Over what can be claimed; else a tap on an award explains it. */
  readonly claim!: Node;

  show({ number, awards, state }: WinterDay): void {
    this.day.shown = state;
    this.day.string = i18nMgr._getLabel('common_49', [number]);
    this.awards.fill(awards, state === 'taken');
    this.stamp.active = state === 'taken';
    this.claim.active = state === 'today';
  }
}
