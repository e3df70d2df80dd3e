import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

/** The id of the special ceremony's page. */
const ceremony = 2;
const supreme = 2;

/** Announces that the player has reached a new level of the special ceremony. */
export class Win4HHYYLvUp extends WinBase {
  readonly level!: Label;
  readonly track!: Label;

  setWinInfo({ Level = 0, UpType = 0 }: ResponseOf<'ZhongQiuTeDianLevelUpResp'>): void {
    this.level.string = fullNumber(Level);
    say(this.track, UpType >= supreme ? 'art_174' : 'art_175');
  }

  onClaim(): void {
    LNotificationCenter.postNotification(NotifyKey.ChangeActivity, ceremony);
    this.close();
  }
}
