/*
 * Turns the level and the points from the shared season info into a number, a bar and a text,
 * first on load and then on each ZLINFO_UPDATE. Without info it shows level 0 and an empty bar.
 */
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';
import { LEVEL, TOP } from '#rules/season';

/** Shows the player's level in the season, and how much is missing for the next one. */
export class SeasonLevel extends Component {
  readonly expLab!: Label;
  readonly proBar!: ProgressBar;
  readonly proLab!: Label;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ZLINFO_UPDATE, this.show);
    this.show();
  }

  private show(): void {
    const { CurLevel = 0, CurExp = 0 } = SaiJiInfoDate.saiJiInfo ?? {};
    this.expLab.string = `${CurLevel}`;
    const isFull = CurLevel >= TOP;
    // From TOP on, the bar is full whatever CurExp says.
    this.proBar.progress = isFull ? 1 : CurExp / LEVEL;
    say(this.proLab, isFull ? 'game_1294' : `${CurExp}/${LEVEL}`);
  }
}
