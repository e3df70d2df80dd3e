import { ItemId } from '../../proto/ItemId';

/** Money among items. */
export const { Gold: gold, Diamonds: diamonds, Tickets: tickets, Vouchers: vouchers, RedeemTokens: redeemTokens, Jade: jade } = ItemId;
