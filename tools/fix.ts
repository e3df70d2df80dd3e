import { fileURLToPath } from 'node:url';
import { fishOf } from '../server/room/balance/manual';
import { table } from '../server/tables';
import { buildNames } from './names';
import { buildProto } from './proto/build';
import { writeWhole } from './writeWhole';

/** Brings the players' fish manual up to date with the rooms' fish and their worths. */
async function updateManual(): Promise<void> {
  const pages = table('CfgTuJian').map((page) => JSON.stringify({ ...page, Fish: fishOf(page) }).replace(/":|,/g, '$& '));
  await writeWhole(fileURLToPath(new URL('../resources/config/CfgTuJian.json', import.meta.url)), `[\n  ${pages.join(',\n  ')}\n]\n`);
}

// Writes everything that follows from other files.
await Promise.all([buildProto(), buildNames()]);
await updateManual();
