import { OfferFamily } from '#rules/OfferFamily';
import { keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { table } from '../../tables';
import { mostSavings, savings } from './savings';

/** Which part of the gold that a player shoots goes into the bank, and which part of a full bank can come in a day. */
const [saved, daily] = [0.05, 0.3];

const today = keptToday('piggyBankToday', () => ({ gold: 0 }));

followDeeds((player, deed) => {
  const bank = savings(player);
  if (deed.what === 'fire') {
    const most = mostSavings(player.account);
    const day = today(player);
    const gold = Math.max(0, Math.min(deed.gold * saved, most - bank.gold, most * daily - day.gold));
    bank.gold += gold;
    day.gold += gold;
  }
  if (deed.what === 'buy' && table('CfgPreferential').some(({ id, type }) => id === deed.goods && type === OfferFamily.Hammers))
    bank.gold = 0;
});

/** A piggy bank that fills while the player shoots. It is opened with a hammer, which costs money. */
export default {
  messages: {
    BankerInfoResp(player) {
      const { account } = player;
      const most = mostSavings(account);
      return {
        NowMaxBankerScore: Math.floor(savings(account).gold),
        LimitMaxBankerScore: most,
        NowDayBankerScore: Math.floor(today(player).gold),
        LimitDayBankerScore: most * daily,
      };
    },
  },
} satisfies Feature;
