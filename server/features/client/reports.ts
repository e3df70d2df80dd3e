import type { Feature } from '../../Feature';
import { table } from '../../tables';
import type { World } from '../../World';

const longest = 2000;
const points = new WeakMap<World, Record<number, number>>();

/** Takes what clients report: the steps that players have reached, and errors. */
export default {
  web: {
    'GET /api/task/user_Burying_point'({ query }, world) {
      const counts = countsOf(world);
      const point = table('CfgMaiDian', 'config0').find(({ Id }) => Id === Number(query.point_ID))?.Id;
      if (point !== undefined) counts[point] = (counts[point] ?? 0) + 1;
    },
    'GET /home/log/info_log': ({ address, query }, world) => write(world, address, `client: ${query.msg}`),
    'POST /home/log/error_log': ({ address, body }, world) => write(world, address, `fault of ${body.key}: ${body.msg}`),
  },
  director: {
    /** `{}`: returns how often each tracking point has been reached. */
    points: (_order, world) => countsOf(world),
  },
} satisfies Feature;

function countsOf(world: World): Record<string, number> {
  const counts = points.get(world) ?? {};
  points.set(world, counts);
  return counts;
}

/** Everybody can call this, so a text must neither break the line in the log nor fill it up. */
function write(world: World, address: string, text: string): void {
  world.logCall(address, JSON.stringify(text.slice(0, longest)));
}
