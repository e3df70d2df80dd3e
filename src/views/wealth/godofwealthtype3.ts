/*
 * Draws the page at two speeds. RefeshData fills what depends on the god's level, including the
 * list of levels, while showHunt runs ten times a second and redraws just the gathered gold, the
 * time left and the face of the button. The list stays out of the fast path, so it isn't rebuilt
 * on each tick.
 */
import type { Rows } from '#common/forms/Rows';
import { CaiShenData } from '#data/CaiShenData';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';
import { sayWhy, WealthPage } from './WealthPage';

/** Shows the gold that the god of wealth gathers over time, and how much he would gather at higher levels. */
export class godofwealthtype3 extends WealthPage {
  readonly time!: Label;
  readonly limit!: Label;
  readonly gain!: Label;
  readonly left!: Label;
  readonly gold!: Label;
  readonly way!: Faces;
  readonly why!: Label;
  readonly levels!: Rows<Tables['CfgCs'][number]>;

  override onLoad(): void {
    super.onLoad();
    this.schedule(this.showHunt, 0.1);
  }

  RefeshData(): void {
    const now = CaiShenData.getNowData();
    if (!now) return;
    this.levels.fill(CaiShenData.getNext50Data());
    // TotalTime is in minutes and the formatter takes seconds, so 90 is passed as 5400.
    this.time.string = fmtSecToHHMMSS(60 * now.TotalTime);
    this.limit.string = `${fullNumber(now.GoldLimit)} ${i18nMgr._getLabel('CfgItem1410')}`;
    say(this.gain, 'game_1559', fullNumber(now.GoldPermin));
    sayWhy(this.why, 'game_1592');
    this.showHunt();
  }

  onBtnGetScore(): void {
    this.sends('WealthGetScoreResp');
  }

  /**
   * An arrow function in a field keeps `this` when the scheduler calls it.
   */
  private readonly showHunt = (): void => {
    const { gold, left, isOver } = CaiShenData.getHunt();
    this.gold.string = fullNumber(gold);
    // Rounding up keeps a last 0.4 seconds visible as 1, so zero appears when no time is left.
    this.left.string = fmtSecToHHMMSS(Math.ceil(left));
    this.way.shown = isOver ? 'over' : 'collect';
  };
}
