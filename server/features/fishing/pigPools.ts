import type { Feature } from '../../Feature';
import { pigPoolsOf } from '../../room/rewards/pigPools';
import { atTable } from '../../room/Tables';

/** The rooms whose golden pigs have a pool. */
const levels = [3, 4];

/** Tells what lies in the golden pigs' pools, which the lobby shows over its gates, and who has won most of them. */
export default {
  messages: {
    SearchJinzhuScore(player) {
      const pools = pigPoolsOf(player.clock);
      const PoolInfo = levels.map((Level) => ({ Level, Pool: pools.coins(Level) }));
      return { PoolInfo, RankInfo: [...pools.winners] };
    },
    glodScore: atTable(({ seat, table: { room, clock } }) => seat.send('glodScore', { Pool: pigPoolsOf(clock).coins(room.Level) })),
  },
} satisfies Feature;
