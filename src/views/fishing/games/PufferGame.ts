import { Mgr } from '#common/Mgr';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ResponseOf } from '#proto/messages';
import type { Room } from '../room/parts';

/** Seconds from the catch to the game, because the coins are still flying. */
const after = 1;

/** The game with the crazy puffer. Its catcher hits it in a window. The other players see a disc with its prize above that seat. */
export class PufferGame {
  constructor(private readonly room: Pick<Room, 'control' | 'low' | 'turns'>) {}

  begin(chair: number, message: ResponseOf<'SpecialGameRespX'>): void {
    const { control, low, turns } = this.room;
    const { GameType = 0, GameScore = 0 } = message;
    control.scheduleOnce(() => {
      if (GameSceneData.getSpecialGameType(chair) !== GameType) return;
      if (!GameSceneData.isOwnChair(chair)) {
        low.doCiTunZhuanPanAni(chair, GameScore);
        return;
      }
      Mgr.showWin1('Win1Citun', (window, script) => {
        script?.init(message);
        turns.holdWinsFor(window);
      });
    }, after);
  }

  end(chair: number): void {
    this.room.low.stopZhuanpanExit(chair);
  }
}
