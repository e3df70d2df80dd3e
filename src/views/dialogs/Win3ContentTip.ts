import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';

/** Space above and below the text, together. */
const padding = 40;

/** Shows the terms that players accept when they redeem real goods. */
export class Win3ContentTip extends WinBase {
  readonly desLabel!: Label;

  override onEnable(): void {
    const { desLabel } = this;
    desLabel.string = i18nMgr._getLabel(FuncCfg.getDefineValue('Change_Desc')?.Desc ?? '');
    const page = desLabel.node.parent;
    if (page) page.height = desLabel.node.height + padding;
  }
}
