import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { EmpressAward, EmpressPart } from '#rules/empress';
import { awardsOf } from './Win1EmpressHelp';

const names: Readonly<Record<EmpressPart, string>> = { 1: 'art_131', 2: 'art_132', 3: 'art_133' };

/** The window with all awards of one part of the empress's challenge. */
export class Win2EmpressAwards extends WinBase {
  readonly who!: Label;
  readonly awards!: Rows<EmpressAward>;

  /** Must be called before the node is added to the scene. */
  setWinInfo(part: EmpressPart): void {
    say(this.who, names[part]);
    this.awards.fill(awardsOf(part));
  }
}
