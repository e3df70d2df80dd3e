import { readRecord } from '#GameUtils/json';
import { Settings } from '#GameUtils/ports/Settings';
import { HttpManager } from '#network/http/HttpManager';
import { Cfg_Ver } from './Cfg_Ver';

/** Loads settings from the web backend and passes them on. */
export const LoadRes = {
  /** The lowest VIP levels for certain features, by the features' names. Everything else is open to all players. */
  areaSwitches: {} as Record<string, number>,

  getAreaSwitch(name: string): number {
    return this.areaSwitches[name] ?? 0;
  },

  /** For shells outside of this repository. Does nothing, because the release says which server is used. */
  getServer(): void {},
  /** Also for shells outside. Always false, because the login scene loads everything again each time it starts. */
  isLoaded: false,

  /**
   * Loads the channel's settings, and updates the lobby's buttons. If that fails, earlier settings stay: on a slow connection the lobby asks
   * several times, and the first request may be the last to fail.
   */
  get_controll(): void {
    fetchRecord(Cfg_Ver.URL_CONTROLL(), (switches) => {
      if (!switches) return;
      Settings.setTotalController(switches);
      Settings.rebuildHallButtons();
    });
  },

  getCfgFromPhp(): void {
    fetchRecord(Cfg_Ver.PhpCfgUrl(), (config) => Settings.setPhpCfg(config));
  },
};

/** Requests a record. Calls `done` with null if there is no answer or if it can't be parsed. */
export function fetchRecord(address: string, done: (record: Record<string, unknown> | null) => void): void {
  HttpManager.getMessage(address, (text) => {
    done(text === '' || text === HttpManager.failed ? null : readRecord(text, "the web backend's configuration"));
  });
}
