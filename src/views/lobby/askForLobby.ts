import { AppConfig } from '#cfg/AppConfig';
import { clock } from '#engine/time/Clock';
import { SocketMananger } from '#network/socket/SocketMananger';

/** What the lobby shows of the player's things and of the events that run. Who has lost the line may have lost the answers. */
export function askForLobby(): void {
  SocketMananger.send('BackPackResp');
  SocketMananger.send('Task30DayInfosResp');
  askForEvents();
  SocketMananger.send('DailyRecharge');
  clock.after(0, () => SocketMananger.send('ArtifactResp'));
}

/** Which activities and festivals run. */
export const askForEvents = (): void => SocketMananger.send('ActivityList', { SpreaderID: AppConfig.release.APP_CHANEL });
