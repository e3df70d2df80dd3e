import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import * as motions from '#engine/actions/shake';
import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { host } from '#engine/host/Host';
import { CalcDistance } from '#rules/sea/curves';
import * as angles from './angles';
import * as dates from './dates';
import * as durations from './durations';
import { G } from './G';
import { LS } from './LS';
import * as numbers from './numbers';
import * as texts from './texts';
import * as values from './values';

/** The client's small helpers under one name. What isn't written here stands in the files that it lists. */
export const Func = {
  ...dates,
  ...durations,
  ...motions,
  ...numbers,
  ...texts,
  ...values,
  ...angles,
  CalcDistance,

  /** Which kind of game server this is. Rooms have another number on each. */
  getServerType(): 1 | 2 | 3 {
    const { SERVER_HOST } = AppConfig.release;
    if (addresses.thirdKind.includes(SERVER_HOST)) return 3;
    return addresses.secondKind.includes(SERVER_HOST) ? 2 : 1;
  },

  saveUserAccount(account: string): void {
    LS.set(G.last_login_account, account);
  },

  getLastLoginAccount(): string | null {
    return LS.get(G.last_login_account);
  },

  /** Loads a prefab; a failure is only logged. */
  getRes(path: string, done?: (prefab: Prefab) => void): void {
    assets.load('prefab', path, (_error, prefab) => prefab && done?.(prefab));
  },

  openUrl(url: string): void {
    host.open(url);
  },
};
