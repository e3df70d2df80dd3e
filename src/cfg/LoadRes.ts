import { report } from '#engine/report';
import { decode } from '#GameUtils/json';
import { Settings } from '#GameUtils/ports/Settings';
import { HttpManager } from '#network/http/HttpManager';
import { Cfg_Ver } from './Cfg_Ver';

/** Fetches the web backend's configuration for those who hold it. */
export const LoadRes = {
  /** The least VIP level for some things, by their names. A name that isn't here is open to all. */
  areaSwitches: {} as Record<string, number>,

  getAreaSwitch(name: string): number {
    return this.areaSwitches[name] ?? 0;
  },

  /** For shells outside; servers are named by the release. */
  getServer(): void {},
  /** The same: each start of the login scene fetches everything anew. */
  isLoaded: false,

  /** The channel's switches and its lobby buttons. */
  get_controll(): void {
    fetchRecord(Cfg_Ver.URL_CONTROLL(), (switches) => {
      Settings.setTotalController(switches);
      if (switches) Settings.rebuildHallButtons();
    });
  },

  getCfgFromPhp(): void {
    fetchRecord(Cfg_Ver.PhpCfgUrl(), (config) => Settings.setPhpCfg(config));
  },
};

/** Null when there is no answer, or none that can be read. */
export function fetchRecord(address: string, done: (record: Record<string, unknown> | null) => void): void {
  HttpManager.getMessage(address, (text) => done(text === HttpManager.failed ? null : readRecord(text)));
}

function readRecord(text: string): Record<string, unknown> | null {
  try {
    const value = decode(text);
    if (typeof value === 'object' && value !== null && !Array.isArray(value)) return value as Record<string, unknown>;
    throw new Error('not an object');
  } catch (error) {
    report(error, "the web backend's configuration");
    return null;
  }
}
