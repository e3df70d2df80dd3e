import { VOYAGE_PACKS } from '#rules/voyage';
import type { Feature } from '../../Feature';
import { table } from '../../tables';
import { boughtOf } from '../shop/families';

/** The voyage's packs, each once. */
export default {
  messages: {
    CSQHLBInfos(player) {
      const bought = boughtOf(player, VOYAGE_PACKS);
      const packs = table('CfgPreferential').filter(({ type }) => type === VOYAGE_PACKS);
      return { Infos: packs.map(({ id }) => ({ GiftId: id, IsBuy: Number(bought.includes(id)) })) };
    },
  },
} satisfies Feature;
