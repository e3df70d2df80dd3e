/*
 * Renders two labels from the shared season info, once on load and again after every
 * ZLINFO_UPDATE, so it can load before that info exists.
 */
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';

/** Shows the season's first and last day, and the current week. */
export class SeasonDates extends Component {
  readonly timeLab!: Label;
  readonly dayLab!: Label;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ZLINFO_UPDATE, this.show);
    this.show();
  }

  private show(): void {
    const { CurWeek = 1, CurDay = 1, SeasonStartTime = '', SeasonEndTime = '' } = SaiJiInfoDate.saiJiInfo ?? {};
    // Dots replace the hyphens inside each date, so the one hyphen left can only be the separator.
    this.timeLab.string = [SeasonStartTime, SeasonEndTime].map((date) => date.replaceAll('-', '.')).join('-');
    say(this.dayLab, 'game_1292', CurWeek, CurDay);
  }
}
