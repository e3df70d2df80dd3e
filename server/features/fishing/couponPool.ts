import type { Feature } from '../../Feature';
import { Dice } from '../../room/Dice';
import { draw, tellPool } from '../../room/rewards/pool';
import { atTable } from '../../room/Tables';

/** The pool that fills as a player catches fish. */
export default {
  messages: {
    PoolInfoResp: atTable(({ seat }) => tellPool(seat)),
    PoolAwardReq: atTable(({ seat }, { ID = 0 }, { world }) => draw(seat, ID, new Dice(world.random))),
  },
} satisfies Feature;
