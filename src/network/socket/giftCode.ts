import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import type { PropItemInfo } from '../../../.cache/proto/schema';

/** Why a code was refused, by the reply's `ResCode`. */
const refusals: Record<number, string> = { 1: 'server_70', 2: 'tip_20', 3: 'tip_21', 4: 'tip_22', 5: 'tip_23' };

/** Shows what a gift code brought, or why it brought nothing. */
export function receiveGift({ ResCode = 0, CanUseVip = 0, Award }: ResponseOf<'ActivityUseCode'>): void {
  const refusal = refusals[ResCode];
  if (refusal) Ui.toast(refusal, ResCode === 4 ? [CanUseVip] : []);
  else Ui.showAwards((Award?.Info ?? []).map(withDeadline));
}

/** The award tells how long an item lasts; the bag wants to know until when. */
function withDeadline(item: PropItemInfo): AwardItem {
  const shown = { ...item, ShowExpire: item.Expire };
  if (!item.Expire) return shown;
  const held = item.ID === undefined ? null : Player.itemExpire(item.ID);
  // What the player has for good stays so; time that is left is added to.
  return { ...shown, Expire: held === 0 ? 0 : Math.max(held ?? 0, GlobalTimer.getServerTimeM()) + item.Expire };
}
