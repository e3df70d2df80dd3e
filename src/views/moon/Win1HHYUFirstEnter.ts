import type { ItemStrip } from '#common/forms/ItemStrip';
import { rememberMoonGreeting } from '#common/navigation/specialRoom';
import { tellRefusal } from '#common/page/refusals';
import { WinBase } from '#common/windows/WinBase';
import { outcomeOf } from '#proto/answers';
import { activityRow } from '#rules/activities';
import { moonGift } from '#rules/moon';
import { endsWith } from '../festivals/endFestival';

/** Welcomes players who open the moon festival for the first time with a gift. */
export class Win1HHYUFirstEnter extends WinBase {
  readonly gift!: ItemStrip;

  override onLoad(): void {
    this.gift.fill(moonGift);
    this.needsRoom();
    endsWith(this, [activityRow('moon').id ?? 0]);
    this.earns('HuaHaoYueYuanBeginResp');
  }

  onClaim(): void {
    this.plays(async () => {
      const answer = await this.ask('HuaHaoYueYuanBeginResp');
      const outcome = outcomeOf('HuaHaoYueYuanBeginResp', answer);
      // If the festival is over, the player is welcomed at the next one.
      if (outcome !== 'over') rememberMoonGreeting();
      const isRefused = tellRefusal('HuaHaoYueYuanBeginResp', answer, { taken: 'tip_13', over: 'tip_13' }, 'tip_13');
      await this.celebrate();
      if (!isRefused || outcome === 'taken') this.close();
    });
  }
}
