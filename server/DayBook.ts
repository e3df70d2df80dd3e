import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Clock } from './Clock';
import { addDays, midnight } from './days';
import { replaceFile } from './replaceFile';

/** No activity lasts for more days. After so many days without the server there is nothing left to settle. */
const LONGEST = 50;

/** Remembers, in a file beside the accounts, the last day on which the server was running. */
export class DayBook {
  private readonly file: string;
  private last = 0;

  constructor(
    folder: string,
    private readonly clock: Clock,
    private readonly log: (line: string) => void,
  ) {
    this.file = join(folder, 'day');
    try {
      this.last = Number(readFileSync(this.file, 'utf8'));
    } catch {
      // There is no such file yet: the server runs for the first time and has missed nothing.
    }
  }

  /** Makes up for each midnight that the server has missed, one after the other, so that whatever ended then is settled before it begins anew. */
  makeUp(live: () => void): void {
    for (let passed = 1; this.last > 0 && passed <= LONGEST; passed++) {
      const day = addDays(this.last, passed);
      if (day <= this.clock.present()) this.clock.relive(day, live);
    }
    this.note();
  }

  note(): void {
    const today = midnight(this.clock.now());
    if (today === this.last) return;
    try {
      replaceFile(this.file, String(today));
      this.last = today;
    } catch (fault) {
      this.log(`the day is not saved: ${fault}`);
    }
  }
}
