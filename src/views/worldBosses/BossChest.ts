import type { ItemStrip } from '#common/forms/ItemStrip';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';
import { showItemCard } from '../bag/showItemCard';

/** One of the chests for harm done to a world boss. */
export class BossChest extends Component {
  /** The card: the best that the player can have stands out. */
  readonly card!: Faces;
  readonly chest!: Faces;
  /** What can be done about it. */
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
