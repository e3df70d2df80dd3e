import { PageBase } from '#common/page/PageBase';
import { CaiShenData } from '#data/CaiShenData';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';

/** A page about the god of wealth: asks how he is when it is shown, and is drawn anew with every answer that changes him. */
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

/** Low levels lack some bonuses: the row on which the text stands goes with it. */
export function sayExtra(label: Label, text: 'game_1517' | 'game_1518' | 'game_1557' | 'game_1558', bonus: number): void {
  if (label.node.parent) label.node.parent.active = bonus > 0;
  say(label, text, fullNumber(bonus));
}

/** Why there is nothing to do. As long as he can't be woken, that comes first. */
export function sayWhy(label: Label, reason: 'game_1521' | 'game_1592'): void {
  const missing = CaiShenData.getMissingCannon();
  if (missing > 0) say(label, 'tip_912', missing);
  else say(label, reason);
}
