import type { ItemStrip } from '#common/forms/ItemStrip';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';
import { showItemCard } from '../bag/showItemCard';

/** A chest that players get for their damage to a world boss. */
export class BossChest extends Component {
  /** The card around the chest. The best chest that the player can claim is highlighted. */
  readonly card!: Faces;
  readonly chest!: Faces;
  /** Says whether the chest can be claimed. */
  readonly state!: Faces;
  readonly awards!: ItemStrip;
  readonly at!: Label;

  override onLoad(): void {
    this.awards.explain = showItemCard;
  }

  show(row: ResponseOf<'WorldBossDailyInfoResp'>['Info'][number] | undefined, state: 'claim' | 'ahead' | 'passed' | 'taken'): void {
    this.node.active = row !== undefined;
    if (!row) return;
    this.card.shown = state === 'claim' ? 'best' : 'card';
    this.chest.shown = state === 'claim' ? 'open' : 'closed';
    this.state.shown = state;
    this.awards.fill(row.Award, state === 'taken' || state === 'passed');
    this.at.string = shortNumber(row.Value ?? 0);
  }
}
