import { RowBase } from '#common/forms/Rows';
import { CaiShenData } from '#data/CaiShenData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { Tables } from '#rules/Tables';

type Level = Tables['CfgCs'][number];

/** A row in the list of the god's levels. The player's own level is highlighted, and every second other row is darker. */
export class godofwealthtype3Item extends RowBase<Level> {
  readonly own!: Node;
  readonly stripe!: Node;
  readonly level!: Label;
  readonly gain!: Label;
  readonly limit!: Label;
  readonly time!: Label;

  override show({ Level, GoldPermin, GoldLimit, TotalTime }: Level): void {
    this.own.active = Level === CaiShenData.getNowData()?.Level;
    this.stripe.active = !this.own.active && Level % 2 === 0;
    this.level.string = String(Level);
    this.gain.string = i18nMgr._getLabel('wealth_per_minute', [fullNumber(GoldPermin)]);
    this.limit.string = fullNumber(GoldLimit);
    this.time.string = fmtSecToHHMMSS(60 * TotalTime);
  }
}
