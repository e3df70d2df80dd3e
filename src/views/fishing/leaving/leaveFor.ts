import { Mgr } from '#common/Mgr';
import type { JumpTarget } from '#common/navigation/jump';
import { gameJump } from '#common/navigation/jump';
import { sceneBase } from '#common/navigation/sceneBase';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ExitState } from '#data/room/leaving';
import { GameState, gamestate } from '#GameUtils/gamestate';

/** If the player's multiple was raised from 10 to 100 in this room, the player goes on to a room for that multiple. */
const raisedTo = 100;

/** Leaves the room and goes where the player wanted to go, or to the lobby. */
export function leaveFor(next: ExitState | null): void {
  // If the connection was lost meanwhile, the room's scene has arrived once more, as if the player stayed.
  gamestate.changeState(GameState.isexiting);
  const wasRaised = GameSceneData.chkCannon10To100();
  GameSceneData.setSendExitState(null);
  GameSceneData.clearPlayerData();
  if (next && ways[next.key]?.(next)) return;
  if (!next && wasRaised) Mgr.quickGame(raisedTo);
  else Mgr.showMain();
  GameSceneData.setIsExitRoom(true);
}

/**
 * How to reach each destination. The functions return false if the player isn't allowed to go there, which the player has been told then.
 * All other destinations lead to the lobby.
 */
const ways: Readonly<Record<string, (next: ExitState) => boolean>> = {
  temple: () => Mgr.enterRoom('temple', 1),
  by: ({ key, value }) => Mgr.enterRoom(key, value),
  cpl: ({ key, value }) => Mgr.enterRoom(key, value),
  riches: enterLittleGame,
  bootybay: enterLittleGame,
  deepsea: enterLittleGame,
  jewel: enterLittleGame,
  jump({ params: [target] }) {
    const here = sceneBase();
    gameJump(target as JumpTarget);
    // If nothing has changed, a room has refused the player. A lobby that was already loaded has replaced the scene by now.
    return here !== sceneBase() || here?.isLeaving === true || GameSceneData.getCacheRoomInfo() !== null;
  },
  enter({ params: [go] }) {
    (go as () => void)();
    return true;
  },
};

function enterLittleGame({ key }: ExitState): boolean {
  const server = GameServiceOptionData.getSerConf(key, 1);
  if (!server) return false;
  GameSceneData.cacheRoomInfo(server);
  const BulletTimes = Mgr.getBatterCannon('riches', 1);
  Mgr.showViewFishing({ UserID: PlayerRecord.UserID(), ServerID: server.ServerID, BulletTimes });
  return true;
}
