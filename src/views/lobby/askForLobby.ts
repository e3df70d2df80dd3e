import { AppConfig } from '#cfg/AppConfig';
import { clock } from '#engine/time/Clock';
import { SocketMananger } from '#network/socket/SocketMananger';

/**
 * Requests the data that the lobby shows: the player's items and the running events. After a reconnection it is requested again, because
 * answers may have been lost.
 */
export function askForLobby(): void {
  SocketMananger.send('BackPackResp');
  SocketMananger.send('Task30DayInfosResp');
  askForEvents();
  SocketMananger.send('DailyRecharge');
  clock.after(0, () => SocketMananger.send('ArtifactResp'));
}

/** Requests the list of running activities and festivals. */
export const askForEvents = (): void => SocketMananger.send('ActivityList', { SpreaderID: AppConfig.release.APP_CHANEL });
