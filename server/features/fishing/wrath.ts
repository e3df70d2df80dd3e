import type { Feature } from '../../Feature';
import { wrathsOf } from '../../keptForRooms/wrath';
import { ofAll } from '../../ofAll';
import { happenings } from '../../room/robots/rivals';

const listed = 20;
/** Robots call the sea king, too: one every so many milliseconds. The more luck they have, the more they win. */
const APART = 7 * 60_000;
const WINS = { least: 12_000, most: 160_000 };

const callsOfAll = ofAll(({ account }) => wrathsOf(account).calls.map((call) => ({ account, ...call })));

/** Lists the latest calls of the sea king. */
export default {
  messages: {
    QueryHaiWangLogsResp({ world, clock }) {
      const now = clock.now();
      const robots = happenings('wrath', APART, now - listed * APART, now).map(({ at, who, luck }) => {
        const gold = Math.round((WINS.least + (WINS.most - WINS.least) * luck ** 3) / 100) * 100;
        return { account: who.account, time: at, gold, points: Math.round(gold * (1 + luck / 4)) };
      });
      const latest = [...callsOfAll(world), ...robots].sort((a, b) => b.time - a.time).slice(0, listed);
      return { Logs: latest.map(({ account, gold, points }) => ({ NickName: account.profile.NickName, Score: gold, Integral: points })) };
    },
  },
} satisfies Feature;
