import { AppConfig } from './AppConfig';
import { addresses } from './addresses';

/** Which kind of game server this is. Rooms have another number on each. */
export function getServerType(): 1 | 2 | 3 {
  const { SERVER_HOST } = AppConfig.release;
  if (addresses.thirdKind.includes(SERVER_HOST)) return 3;
  return addresses.secondKind.includes(SERVER_HOST) ? 2 : 1;
}
