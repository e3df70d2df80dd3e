import type { PropItemInfo } from '#cache/proto/schema';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { Player } from '#GameUtils/ports/Player';
import { Ui } from '#GameUtils/ports/Ui';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { type Refusals, refusalIn } from '../message/refusals';

/** The texts for codes that are refused. */
const refusals: Refusals<'ActivityUseCode'> = {
  used: 'server_70',
  unknown: 'tip_20',
  taken: 'tip_21',
  needsVip: 'tip_22',
  failed: 'tip_23',
};

/** Shows the awards of a gift code, or why it was refused. */
export function receiveGift(answer: ResponseOf<'ActivityUseCode'>): void {
  const { CanUseVip = 0, Award } = answer;
  const refusal = refusalIn('ActivityUseCode', answer, refusals);
  if (refusal) Ui.toast(refusal, CanUseVip ? [CanUseVip] : []);
  else Ui.showAwards((Award?.Info ?? []).map(withDeadline));
}

/** Awards say how long an item lasts, but the bag needs the time when it ends. */
function withDeadline(item: PropItemInfo): AwardItem {
  const shown = { ...item, ShowExpire: item.Expire };
  if (!item.Expire) return shown;
  const held = item.ID === undefined ? null : Player.itemExpire(item.ID);
  // If the player has the item for ever, that doesn't change. Otherwise, the new time is added to what is left.
  return { ...shown, Expire: held === 0 ? 0 : Math.max(held ?? 0, GlobalTimer.getServerTimeM()) + item.Expire };
}
