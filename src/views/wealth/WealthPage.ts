import { PageBase } from '#common/page/PageBase';
import { CaiShenData } from '#data/CaiShenData';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';

/** A page about the god of wealth. It requests his data when it opens, and is drawn again after every answer that changes them. */
export abstract class WealthPage extends PageBase {
  override onLoad(): void {
    this.asks('WealthInfoResp', () => this.RefeshData());
    for (const name of ['WealthGetScoreResp', 'WealthLevelUpResp', 'WealthOrderUpResp'] as const) {
      this.hears(name, () => this.RefeshData());
    }
  }

  override onEnable(): void {
    this.RefeshData();
  }

  abstract RefeshData(): void;
}

/** Shows a bonus. Low levels don't have all bonuses: then the whole row is hidden. */
export function sayExtra(label: Label, text: 'game_1517' | 'game_1518' | 'game_1557' | 'game_1558', bonus: number): void {
  if (label.node.parent) label.node.parent.active = bonus > 0;
  say(label, text, fullNumber(bonus));
}

/** Shows why there is nothing to do. If the cannon's multiple is still too low to wake the god, shows that instead. */
export function sayWhy(label: Label, reason: 'game_1521' | 'game_1592'): void {
  const missing = CaiShenData.getMissingCannon();
  if (missing > 0) say(label, 'tip_912', missing);
  else say(label, reason);
}
