import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import type { PropItemInfo } from '../../../.cache/proto/schema';
import { type Refusals, refusalIn } from '../message/refusals';

/** Why a code was refused. */
const refusals: Refusals<'ActivityUseCode'> = {
  used: 'server_70',
  unknown: 'tip_20',
  taken: 'tip_21',
  needsVip: 'tip_22',
  failed: 'tip_23',
};

/** Shows what a gift code brought, or why it brought nothing. */
export function receiveGift(answer: ResponseOf<'ActivityUseCode'>): void {
  const { CanUseVip = 0, Award } = answer;
  const refusal = refusalIn('ActivityUseCode', answer, refusals);
  if (refusal) Ui.toast(refusal, CanUseVip ? [CanUseVip] : []);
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
