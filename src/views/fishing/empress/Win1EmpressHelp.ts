import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { type EmpressAward, type EmpressPart, parts, readEmpressPart } from '#rules/empress';

/** The VIP level from which on players get better awards. */
const honouredFrom = 2;
const shownAtFirst = 3;

/** The awards that this player can get in a part of the challenge. */
export function awardsOf(part: EmpressPart): readonly EmpressAward[] {
  const { honoured, others } = readEmpressPart(FuncCfg.findCfg('CfgConfig'), part);
  return PlayerRecord.VipLevel() < honouredFrom ? others : honoured;
}

/** The window that explains the empress's challenge: its three parts, each with its best awards. */
export class Win1EmpressHelp extends WinBase {
  readonly awards!: Rows<EmpressAward>[];

  override onLoad(): void {
    for (const [i, part] of parts.entries()) this.awards[i]?.fill(awardsOf(part).slice(0, shownAtFirst));
  }

  onMoreBtnClicked(_event: unknown, part: string): void {
    Mgr.showWin2('Win2EmpressAwards', (_window, all) => all.setWinInfo(Number(part) as EmpressPart));
  }
}
