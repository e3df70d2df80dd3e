/*
 * Reads the cannon's id from the activity's settings when the window loads, and shows that cannon
 * without a wing.
 */
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { CannonStage } from '../profile/CannonStage';

/** Shows the cannon that an activity brings, firing. */
export class Win2CannonPreview extends WinBase {
  readonly aniNode!: CannonStage;
  readonly nameLabel!: Label;
  readonly desLabel!: Label;

  override onLoad(): void {
    // If the setting is missing, id 0 is used, which is the plain cannon.
    const prize = FuncCfg.getDefineValue('activity_3006')?.Value5?.[2] as number[] | undefined;
    const row = CannonData.getCannonCfg(prize?.[0] ?? 0);
    if (!row) return;
    this.aniNode.show(row, null);
    say(this.nameLabel, row.Name);
    say(this.desLabel, row.ItemDesc);
  }
}
