/*
 * Answers questions about the shared pools, whose state belongs to the clock of the world and not
 * to this code. The pools are named after the sea and its level, such as 'sea 4'. Some requests
 * work without a seat and name their pools themselves, while those wrapped in `atTable` take the
 * pool of the room where the player sits.
 */
import type { Feature } from '../../Feature';
import { poolsOf, recallPools } from '../../room/rewards/pools';
import { type PoolWinner, poolIn } from '../../room/rewards/SharedPools';
import { atTable } from '../../room/Tables';

/** The rooms whose golden pigs have a pool. */
const pigRooms = [3, 4] as const;
/** The pool that the lobby shows. */
const greatest = 'sea 4';
/**
 * The longest list of winners that is sent.
 */
const listed = 20;

/** Tells players how much is in the pools that all tables share, and who has won most of them this week. */
export default {
  connected: ({ world }) => recallPools(world),
  messages: {
    SearchJinzhuScore({ clock }) {
      const { pigs } = poolsOf(clock);
      const PoolInfo = pigRooms.map((Level) => ({ Level, Pool: pigs.coins(`sea ${Level}`) }));
      // Winners of all pig pools come in one list, so `Scene` tells them apart by the last
      // character of the pool's name: 'sea 3' gives 3. Times are turned from milliseconds into
      // whole seconds.
      const RankInfo = pigs
        .winners()
        .slice(0, listed)
        .map(({ account: { profile }, pool, time, share, prize }) => ({
          NickName: profile.NickName,
          VipLevel: profile.VipLevel,
          TimeStamp: Math.floor(time / 1000),
          Scene: Number(pool.at(-1)),
          Proportion: share,
          Score: prize,
        }));
      return { PoolInfo, RankInfo };
    },
    glodScore: atTable(({ seat, table: { room, clock } }) => seat.send('glodScore', { Pool: poolsOf(clock).pigs.coins(poolIn(room)) })),
    GhostKingPoolResq: atTable(({ seat, table: { room, clock } }) =>
      seat.send('GhostKingPoolResq', { Pool: poolsOf(clock).star.coins(poolIn(room)) }),
    ),
    GhostKingBossRankGameResp: atTable(({ seat, table: { room, clock } }) => {
      const [{ star }, pool] = [poolsOf(clock), poolIn(room)];
      seat.send('GhostKingBossRankGameResp', {
        NowPoolScore: star.coins(pool),
        RankInfo: star.winners(pool).slice(0, listed).map(recordOf),
      });
    }),
    RankGhostKingWeekInfoResp({ clock }) {
      const { star } = poolsOf(clock);
      // Both the amount and the winners are those of the greatest pool, wherever the player is.
      return { PoolVal: star.coins(greatest), Infos: star.winners(greatest).slice(0, listed).map(recordOf) };
    },
  },
} satisfies Feature;

function recordOf({ account: { profile }, time, share, prize }: PoolWinner) {
  const { FaceID, VipLevel, NickName } = profile;
  return { FaceID, VipLevel, NickName, RecordTime: Math.floor(time / 1000), ReturnMul: share, Score: prize };
}
