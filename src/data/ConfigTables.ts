import { assets } from '#engine/assets/Assets';
import { guarded, report } from '#engine/report';
import { clock } from '#engine/time/Clock';
import type { Tables } from '#rules/Tables';

/** Without its tables the game can't go on, so a folder that did not load is asked for again, in milliseconds. */
const askAgainAfter = 3000;

/** The loaded tables by name. Rows are shared: what one reader changes in them, all others see. */
export class ConfigTables {
  private static readonly byName = new Map<string, unknown>();

  /** Loads all tables of a folder of the resources. `loaded` always follows later, as whoever waits for them may only be about to listen. */
  static async load(folder: string, loaded?: () => void): Promise<void> {
    try {
      const tables = await assets.request('tables', folder);
      for (const [name, rows] of Object.entries(tables)) this.byName.set(name, rows);
    } catch (error) {
      report(error, `tables "${folder}"`);
      clock.after(askAgainAfter, () => this.load(folder, loaded));
      return;
    }
    if (loaded) guarded(`tables "${folder}"`, loaded);
  }

  /** Empty while it isn't loaded. */
  static find<Name extends keyof Tables>(name: Name): Tables[Name] {
    const rows = this.byName.get(name) as Tables[Name] | undefined;
    console.assert(rows !== undefined, `没找到配置:${name}`);
    return rows ?? ([] as unknown as Tables[Name]);
  }
}
