import { Mgr } from '#common/Mgr';
import type { JumpTarget } from '#common/navigation/jump';
import { gameJump } from '#common/navigation/jump';
import { sceneBase } from '#common/navigation/sceneBase';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ExitState } from '#data/room/leaving';

/** A player who has been raised to it in the room goes on where it counts. */
const raisedTo = 100;

/** The room is left: leads to what the player has left it for, else to the lobby. */
export function leaveFor(next: ExitState | null): void {
  const wasRaised = GameSceneData.chkCannon10To100();
  GameSceneData.setSendExitState(null);
  GameSceneData.clearPlayerData();
  if (next && ways[next.key]?.(next)) return;
  if (!next && wasRaised) Mgr.quickGame(raisedTo);
  else Mgr.showMain();
  GameSceneData.setIsExitRoom(true);
}

/** By what the player has left for. False: it was refused, and the player knows why. Whatever isn't here leads to the lobby. */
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
    // A room may have refused the player. A lobby that is loaded already stands by now.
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
