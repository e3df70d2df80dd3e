import { prizeOf } from '#rules/offerPrize';
import type { OfferRow } from '#rules/Tables';

/** What every card of an offer shows: its price, its title and what it contains. */
export const packFrom = (offer: OfferRow) => ({ goods: offer.id, title: offer.gift_title_res, awards: prizeOf(offer) });
