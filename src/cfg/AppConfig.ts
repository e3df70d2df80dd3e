import { host } from '#engine/host/Host';
import { addresses } from './addresses';

/** Which build this is and where it connects. The start-up and the login scene change the channel and the platform. */
export interface Release {
  APP_RELEASE_CODE: number;
  APP_RELEASE_VER: string;
  /** Scheme and host, without the port. */
  SERVER_HOST: string;
  SERVER_PORT: number;
  /** 1: payments take their test road. */
  CHARGE_TEST: number;
  APP_CHANEL: number;
  /** Chooses the channel adapter. */
  APP_PLAT: number;
  /** Writes the log to the console, shows the account buttons, and uses the development backend. */
  DE_BUG: boolean;
}

/** The release as it begins. The page around the game may have set some of it. */
export function readRelease(page: Record<string, unknown> = host.globals): Release {
  const { SERVER_HOST, Pay, APP_CHANEL, APP_PLAT } = page;
  const server = typeof SERVER_HOST === 'string' && SERVER_HOST ? SERVER_HOST : addresses.game;
  const { local } = addresses;
  return {
    APP_RELEASE_CODE: 10000,
    APP_RELEASE_VER: '2.1.0.12',
    SERVER_HOST: server ?? local.game,
    SERVER_PORT: server ? 30000 : local.port,
    CHARGE_TEST: numberOr(Pay, 0),
    APP_CHANEL: numberOr(APP_CHANEL, 800004),
    APP_PLAT: numberOr(APP_PLAT, 800004),
    DE_BUG: false,
  };
}

function numberOr(value: unknown, fallback: number): number {
  const number = typeof value === 'string' && value ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : fallback;
}

export const AppConfig = {
  release: readRelease(),
  /** Nothing is sold for money: vouchers pay for whatever is sold all the same. */
  isVouchersOnly: import.meta.env?.VITE_VOUCHERS_ONLY === '1',
};
