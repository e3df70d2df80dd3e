import { report } from '#engine/report';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';

const longest = 10;

/** Returns the announcements of rare items from eggs, the latest first. They are lines of rich text and are stored on the device. */
export function hatchLog(): readonly string[] {
  const saved = LS.get(G.Dragon_egg_record, '');
  if (!saved) return [];
  try {
    const lines: unknown = JSON.parse(saved);
    if (Array.isArray(lines)) return lines.filter((line) => typeof line === 'string');
  } catch (error) {
    report(error, 'log of hatched eggs');
  }
  return [];
}

export function addHatch(line: string): void {
  LS.set(G.Dragon_egg_record, JSON.stringify([line, ...hatchLog()].slice(0, longest)));
}
