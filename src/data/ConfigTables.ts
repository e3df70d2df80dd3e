import { assets } from '#engine/assets/Assets';
import { guarded, report } from '#engine/report';
import { clock } from '#engine/time/Clock';
import type { Tables } from '#rules/Tables';

/** How many milliseconds to wait before a folder that failed to load is requested again. The game can't continue without its tables. */
const askAgainAfter = 3000;

/** The loaded tables by name. All callers share the rows, so they also see each other's changes to them. */
export class ConfigTables {
  private static readonly byName = new Map<string, unknown>();

  /** Loads all tables of a folder. `loaded` is never called before this method returns, so callers can still begin to listen for it. */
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

  /** A table's rows. The list is empty while the table hasn't loaded. */
  static find<Name extends keyof Tables>(name: Name): Tables[Name] {
    const rows = this.byName.get(name) as Tables[Name] | undefined;
    console.assert(rows !== undefined, `没找到配置:${name}`);
    return rows ?? ([] as unknown as Tables[Name]);
  }
}
