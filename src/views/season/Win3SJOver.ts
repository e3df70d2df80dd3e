import type { ItemStrip } from '#common/forms/ItemStrip';
import { wear } from '#common/items/wear';
import { WinBase } from '#common/windows/WinBase';
import { AudioManager } from '#GameUtils/AudioManager';
import { i18nMgr } from '#i18n/i18nMgr';
import type { AwardItem } from '#rules/AwardItem';

/** Shows the awards of the last season that the player hadn't claimed. They have been paid now. */
export class Win3SJOver extends WinBase {
  readonly list!: ItemStrip;

  onSetDropInfos(awards: readonly AwardItem[], season: number): void {
    this.setTitle(`S${season} ${i18nMgr._getLabel('title_season_over')}`);
    this.list.fill(awards);
    for (const { ID = 0 } of awards) wear(ID);
  }

  override onEnterComplete(): void {
    AudioManager.sound('effect/seasonpass/End_Music');
  }
}
