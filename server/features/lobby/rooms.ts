import type { Feature } from '../../Feature';
import { isOpen } from '../../room/rooms';
import { table } from '../../tables';

/** Tells a player the game servers before the login is answered, because the client may begin a quick game at once. */
export default {
  entered: (player) => player.send('GameServerInfoResp', { Options: servers() }),
} satisfies Feature;

/** A row for each open room. Copies of a room family go on with its numbers: 1 to 4, 5 to 8 and 9 to 12. */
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
