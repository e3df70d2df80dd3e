import { host } from '#engine/host/Host';
import { addresses } from './addresses';

/** Describes this build and the server that it connects to. The start and the login scene change the channel and the platform. */
export interface Release {
  APP_RELEASE_CODE: number;
  APP_RELEASE_VER: string;
  /** With the scheme, but without the port. */
  SERVER_HOST: string;
  SERVER_PORT: number;
  /** 1 means that payments only run as a test. */
  CHARGE_TEST: number;
  APP_CHANEL: number;
  /** Decides which channel's SDK is used. */
  APP_PLAT: number;
  /** If true, the log is written to the console, the login shows buttons for accounts, and the development backend is used. */
  DE_BUG: boolean;
}

/** The release at the start. The page around the game can set some of the values. */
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
  /** Whether nothing can be bought for real money. Vouchers still pay for everything that is sold. */
  isVouchersOnly: import.meta.env?.VITE_VOUCHERS_ONLY === '1',
};
