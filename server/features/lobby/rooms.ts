import type { Feature } from '../../Feature';
import { isOpen } from '../../room/rooms';
import { table } from '../../tables';

/** Tells a player the game servers, ahead of the login's answer: a quick game may begin at once. */
export default {
  entered: (player) => player.send('GameServerInfoResp', { Options: servers() }),
} satisfies Feature;

/** A row for each open room. The copies of a kind's levels are numbered on: 1 to 4, 5 to 8 and 9 to 12. */
function servers() {
  const levels = new Map<string, number>();
  return table('CfgStart')
    .filter(isOpen)
    .map(({ GameName, ServerIDA: ServerID, MinScoreLimit, MaxScoreLimit, MinVipLimit, MinCannon, MaxCannon }) => {
      const Level = (levels.get(GameName) ?? 0) + 1;
      levels.set(GameName, Level);
      return { ServerID, GameName, Level, MinScoreLimit, MaxScoreLimit, MinVipLimit, MinCannon, MaxCannon };
    });
}
