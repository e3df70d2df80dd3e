import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { draw, tellPool } from '../../room/rewards/couponPool';
import { atTable } from '../../room/Tables';

/** The pool of fish coupons, which fills as a player catches fish. */
export default {
  messages: {
    PoolInfoResp: atTable(({ seat }) => tellPool(seat)),
    PoolAwardReq: atTable(({ seat }, { ID = 0 }, player) => {
      draw(seat, ID, player.dice);
      tellDeed(player, { what: 'draw', where: 'couponPool', count: 1 });
    }),
  },
} satisfies Feature;
