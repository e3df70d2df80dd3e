import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { bosses, type WorldBossName } from './bosses';
import { showDates } from './showDates';

/** Describes a world boss: when it comes, and the prizes for the last hit and for the first places. */
export class BossGuide extends Component {
  boss: WorldBossName = 'tiger';
  readonly rules!: Label;
  readonly where!: Label;
  /** Shows the dates of the boss's activity. Hidden while that isn't running. */
  readonly dates!: Node;
  readonly period!: Label;
  /** The name of the talisman that can be won. */
  readonly prize!: Label;
  readonly blows!: readonly CommProp[];
  readonly blowTexts!: readonly Label[];
  readonly places!: readonly CommProp[];
  readonly placeTexts!: readonly Label[];
  readonly times!: readonly Label[];
  /** The background of each time. */
  readonly plates!: readonly Node[];

  override onLoad(): void {
    const { defines } = bosses[this.boss];
    const [rules, blow, place, hours] = defines.map((name) => FuncCfg.getDefineValue(name));
    say(this.rules, rules?.Desc ?? '');
    say(this.prize, blow?.Desc ?? '');
    say(this.where, hours?.Desc ?? '');
    fill(this.blows, this.blowTexts, blow?.Value5);
    fill(this.places, this.placeTexts, place?.Value5);
    for (const [i, plate] of this.plates.entries()) {
      const time = hours?.Value5?.[i] as string | undefined;
      plate.active = time !== undefined;
      const label = this.times[i];
      if (label) label.string = time ?? '';
    }
    showDates(this.boss, this.period, this.dates);
  }

  onBtnRank(): void {
    Mgr.showWin2(bosses[this.boss].windows.ranks);
  }

  onGetBtnClicked(): void {
    Mgr.showWin2(bosses[this.boss].windows.exchange);
  }

  onTaskBtnClicked(): void {
    Mgr.showWin2(bosses[this.boss].windows.chests);
  }
}

function fill(cells: readonly CommProp[], texts: readonly Label[], awards: readonly unknown[] = []): void {
  for (const [i, cell] of cells.entries()) {
    const [id, text] = (awards[i] ?? []) as [id?: number, text?: string];
    cell.node.active = id !== undefined;
    if (id !== undefined) cell.setData({ id }, true);
    const label = texts[i];
    if (label) say(label, text ?? '');
  }
}
