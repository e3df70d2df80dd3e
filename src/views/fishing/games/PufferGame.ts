import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import { clock } from '#engine/time/Clock';
import type { ResponseOf } from '#proto/messages';
import type { Room } from '../room/parts';

type Message = ResponseOf<'SpecialGameRespX'>;

/** Seconds from the catch to the game, because the coins are still flying. */
const after = 1;

/** The game with the crazy puffer. Its catcher hits it in a window. The other players see a disc with its prize above that seat. */
export class PufferGame {
  /** The player's own game, and the moment from which on its window waits for its turn. */
  private own: { message: Message; since: number } | null = null;
  /** The message about the player's latest game. */
  private latest: Message | null = null;

  /** `left` is called when the window of the player's latest game has closed, for whatever reason. */
  constructor(
    private readonly room: Pick<Room, 'control' | 'low' | 'turns'>,
    private readonly left: () => void,
  ) {}

  begin(chair: number, message: Message): void {
    const { control, low, turns } = this.room;
    if (GameSceneData.isOwnChair(chair)) this.latest = message;
    control.scheduleOnce(() => {
      if (!isRunning(chair, message)) return;
      if (!GameSceneData.isOwnChair(chair)) {
        low.doCiTunZhuanPanAni(chair, message.GameScore ?? 0);
        return;
      }
      this.own = { message, since: clock.now() };
      turns.whenFree(this.open);
    }, after);
  }

  /** A puffer that has burst stays, because the other players still have to see the burst. */
  end(chair: number, won?: number): void {
    if (won !== 0) this.room.low.stopZhuanpanExit(chair);
  }

  /** Opens the window, unless the game has ended while another win was shown. */
  private readonly open = (): void => {
    const { own } = this;
    this.own = null;
    if (!own || !isRunning(GameSceneData.getUserChairId(), own.message)) return;
    const { GameTime = 0, ...message } = own.message;
    const waited = Math.round((clock.now() - own.since) / 1000);
    Mgr.showWin1('Win1Citun', (window, script) => {
      script?.init({ ...message, GameTime: GameTime && Math.max(1, GameTime - waited) });
      this.room.turns.holdWinsFor(window);
      whenGone(window, () => this.room.control.isValid && this.latest === own.message && this.left());
    });
  };
}

const isRunning = (chair: number | null, { GameType = 0 }: Message) => GameSceneData.getSpecialGameType(chair) === GameType;
