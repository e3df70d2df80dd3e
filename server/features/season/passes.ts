import { ChargeKind } from '#rules/ChargeKind';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import { LEVEL, PACKS, passes } from '#rules/season';
import { playerOf } from '../../Player';
import { table } from '../../tables';
import { sellGoods } from '../shop/goods';
import { tellPoints } from './points';
import { seasonOf } from './season';

/** How many levels the deluxe pass adds. */
const LIFT = 20;

sellGoods((id, buyer) => {
  const row = table('CfgPreferential').find((offer) => offer.id === id && offer.type === OfferFamily.Season);
  if (!row) return undefined;
  const { supreme, deluxe } = seasonOf(buyer);
  const isClosed = { [passes.supreme]: supreme || deluxe, [passes.upgrade]: !supreme || deluxe, [passes.deluxe]: supreme || deluxe }[id];
  return {
    items: prizeOf(row),
    kind: ChargeKind.Season,
    limit: { times: id === passes.levels ? PACKS : 1, each: 'season' },
    isClosed,
    isOfRooms: true,
    paid({ account, clock }) {
      const season = seasonOf({ account, clock });
      if (id === passes.levels) season.packs++;
      else if (id === passes.supreme) {
        season.supreme = true;
        // The cannon of this pass comes with the first level. So players get at least that level, and nobody pays in vain, even on the
        // season's last evening.
        season.experience = Math.max(season.experience, LEVEL);
      } else {
        season.deluxe = true;
        season.experience += LIFT * LEVEL;
      }
      const present = playerOf(account);
      if (present) tellPoints(present);
    },
  };
});
