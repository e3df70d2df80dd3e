/*
 * Fills the window once on load from SaiJiInfoDate, so looks and curSaiJi must already be set when
 * it opens; nothing here refreshes it later. The music waits until the window has finished
 * entering.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** Announces a new season and what can be won in it. */
export class Win3SJStart extends WinBase {
  readonly nameLab!: Label;
  /** The descriptions of the cannon and of the wings. */
  readonly stories!: Label[];
  readonly awards!: ItemStrip;

  override onLoad(): void {
    const { looks, curSaiJi } = SaiJiInfoDate;
    this.setTitle(`S${curSaiJi} ${i18nMgr._getLabel('game_1373')}`);
    say(this.nameLab, looks[0]?.Name ?? '');
    this.stories.forEach((label, i) => {
      // Labels and looks are matched by position, cannon first; a missing look gives empty names
      // instead of an error.
      const { Name = '', ShopDesc = '' } = looks[i] ?? {};
      label.string = `${i18nMgr._getLabel(Name)}: ${i18nMgr._getLabel(ShopDesc)}`;
    });
    this.awards.fill(SaiJiInfoDate.rows(0)[0]?.Award1);
  }

  override onEnterComplete(): void {
    AudioManager.sound('effect/seasonpass/Start_Music');
  }
}
