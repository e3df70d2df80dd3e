import { AppConfig } from '#cfg/AppConfig';
import { clock } from '#engine/time/Clock';
import { SocketMananger } from '#network/socket/SocketMananger';

/**
 * Requests the data that the lobby shows: the player's items, what the god of wealth has collected, and the running events. After a
 * reconnection and at midnight it is requested again.
 */
export function askForLobby(): void {
  SocketMananger.send('WealthInfoResp');
  SocketMananger.send('BackPackResp');
  SocketMananger.send('Task30DayInfosResp');
  askForEvents();
  SocketMananger.send('DailyRecharge');
  clock.after(0, () => SocketMananger.send('ArtifactResp'));
}

/** Requests the list of running activities and festivals. */
export const askForEvents = (): void => SocketMananger.send('ActivityList', { SpreaderID: AppConfig.release.APP_CHANEL });
