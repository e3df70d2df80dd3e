import { OfferFamily } from '#rules/OfferFamily';
import type { Feature } from '../../Feature';
import { table } from '../../tables';
import { boughtOf } from '../shop/families';

/** Tells players which packs of the voyage they have bought. Each is sold once. */
export default {
  messages: {
    CSQHLBInfos(player) {
      const bought = boughtOf(player, OfferFamily.Voyage);
      const packs = table('CfgPreferential').filter(({ type }) => type === OfferFamily.Voyage);
      return { Infos: packs.map(({ id }) => ({ GiftId: id, IsBuy: Number(bought.includes(id)) })) };
    },
  },
} satisfies Feature;
