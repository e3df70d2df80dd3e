import { AppConfig } from './AppConfig';
import { addresses } from './addresses';

/** Returns the kind of the game server. The same room has a different id on each kind. */
export function getServerType(): 1 | 2 | 3 {
  const { SERVER_HOST } = AppConfig.release;
  if (addresses.thirdKind.includes(SERVER_HOST)) return 3;
  return addresses.secondKind.includes(SERVER_HOST) ? 2 : 1;
}
