/*
 * Draws the named parts of the game in a browser and saves each as a PNG file. A local game server
 * and a Vite server run for this one command; Vite serves a stage page that offers `window.shots`,
 * which lists the known names and shows one of them. Each name is shown once for every pair of
 * language and time, and then photographed. Faults are printed and counted in `failures` without
 * ending the loop, and the count decides the exit code.
 */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { createServer } from 'vite';
import { startServer } from '../server/main';
import { launchBrowser } from './browser';
import { buildNames } from './names';
import { buildProto } from './proto/build';

const usage = `npm run shots -- NAME…   Renders prefabs, scenes, skeletons, fonts, atlases and pictures to shots/*.png.
  NAME       the path by which the game loads it, or the path's end; with / at its end, everything below it; without a name, all names are listed;
             kinds/SEA shows the fish of a sea in the size that they have in play, sorted by role and worth; swim/SEA shows them swimming,
             swim/KIND a single one, swim/KIND/comes its arrival; with /hit, /caught or /leaves, that happens after half a second
  --lang     en (default), zh_CN, zh_TW, id; several joined by commas
  --shape    16:9 (default), 4:3, 2.17:1
  --time     seconds played before the picture (default 1); several joined by commas show it in motion
  --hits     draws the hit areas over the fish of kinds/
  --sheet    draws all pictures on one, shots/sheet.png
  --out      the folder for the pictures (default shots)`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    lang: { type: 'string', default: 'en' },
    shape: { type: 'string', default: '16:9' },
    time: { type: 'string', default: '1' },
    hits: { type: 'boolean', default: false },
    sheet: { type: 'boolean', default: false },
    out: { type: 'string', default: 'shots' },
    help: { type: 'boolean', default: false },
  },
});

if (values.help) {
  console.log(usage);
  process.exit();
}

/**
 * The height stays at 750 and only the width follows the shape: 16:9 gives 1333 and 4:3 gives
 * 1000.
 */
const [across = 16, up = 9] = values.shape.split(':').map(Number);
const viewport = { width: Math.round((750 * across) / up), height: 750 };
/**
 * Must be set before anything below can call `complain`, which adds to it.
 */
let failures = 0;

// The page is opened only after this, as `buildProto` writes a module into `.cache`.
await Promise.all([buildProto(), buildNames()]);
// Some windows load notices and agreements from the server.
const data = mkdtempSync(join(tmpdir(), 'shots-'));
/**
 * Port 0 lets the system choose a free one, so this can run beside a game that is being played.
 * The data folder is a fresh one for the same reason.
 */
const backend = await startServer({ port: 0, page: 'dist', data, log: () => {} });
// Vite takes variables that start with VITE_ from the environment while it reads its
// configuration, so this has to come before `createServer`.
process.env.VITE_LOCAL_SERVER_PORT = String(backend.port);
/**
 * Without watching and hot reloading, a file that is saved during the run can't reload the page
 * between two pictures.
 */
const server = await createServer({ configLoader: 'native', logLevel: 'error', server: { port: 0, watch: null, hmr: false } });
await server.listen();
const browser = await launchBrowser();
const page = await browser.newPage({ viewport });
// An error in the page makes the command fail, even if the picture itself is still written.
page.on('pageerror', (error) => complain(error.stack ?? error.message));
page.on('console', (message) => {
  // The address is added because the browser's text about a failed request doesn't name the file.
  if (message.type() === 'error') complain(`${message.text()} ${message.location().url}`);
});
await page.goto(`${server.resolvedUrls?.local[0]}tools/stage.html?run=/tools/shots/page.ts`);
// The stage's script may still be loading when `goto` returns, so this waits up to two minutes for
// it.
await page.waitForFunction(() => 'shots' in window, null, { timeout: 120_000 });

const known = await page.evaluate(() => window.shots.names());
/**
 * One argument can stand for many names or for none. Without arguments the list stays empty, so
 * the loop below draws nothing and the command only prints the names.
 */
const names = positionals.flatMap(find);
if (positionals.length === 0) console.log(`${usage}\n\n${known.join('\n')}`);

const files: { file: string; name: string }[] = [];
const times = values.time.split(',');
/**
 * With `--lang en,id --time 1,2` there are four takes: en 1, en 2, id 1, id 2.
 */
const takes = values.lang.split(',').flatMap((language) => times.map((time) => ({ language, time })));
for (const name of names) {
  for (const { language, time } of takes) {
    // The time is part of the file's name only if there are several, as they would otherwise
    // overwrite each other. Names contain slashes, so the pictures land in subfolders that must be
    // made first.
    const file = join(values.out, `${name}.${language}${times.length > 1 ? `.${time}` : ''}.png`);
    mkdirSync(join(file, '..'), { recursive: true });
    try {
      // This function runs inside the browser and can't see the variables of this module, so all
      // it needs is passed as an argument.
      await page.evaluate(([name, language, time, hits]) => window.shots.show(name, language as 'en', Number(time), hits), [
        name,
        language,
        time,
        values.hits,
      ] as const);
      await page.screenshot({ path: file, timeout: 180_000 });
      files.push({ file, name: `${name} ${language}` });
      if (!values.sheet) console.log(file);
    } catch (error) {
      // Only the first line is kept, because Playwright puts its call log below it. The loop goes
      // on with the next take.
      complain(`${name}: ${error instanceof Error ? error.message.split('\n')[0] : error}`);
    }
  }
}
if (values.sheet && files.length > 0) console.log(await contactSheet());
await browser.close();
await server.close();
// The folder with the data is deleted only after the server that uses it has stopped.
await backend.stop();
rmSync(data, { recursive: true, force: true });
process.exit(failures > 0 ? 1 : 0);

/**
 * Tries the exact name, then the end of a path or a whole folder. The slashes put in front make
 * sure that only whole parts of a path match: `ish/` doesn't find `fish/`. Other names with
 * something after a slash go to the page unchecked.
 */
function find(name: string): string[] {
  if (known.includes(name)) return [name];
  // A folder may also be named by the end of its path.
  const found = known.filter((one) => (name.endsWith('/') ? `/${one}`.includes(`/${name}`) : one.endsWith(`/${name}`)));
  if (found.length > 0) return found;
  // The list doesn't contain single pictures, nor what a single fish does.
  if (/\/./.test(name)) return [name];
  const similar = known.filter((one) => one.toLowerCase().includes(name.toLowerCase())).slice(0, 10);
  complain(`There is no ${name}${similar.length > 0 ? `; is it ${similar.join(' or ')}?` : ''}`);
  return [];
}

function complain(what: string): void {
  failures++;
  console.error(what);
}

/**
 * Puts all pictures on a grid about as wide as it is high in cells, row by row in the order in
 * which they were taken. Seven pictures in 16:9 give 3 columns of 666 pixels, 3 rows of 375 and a
 * sheet of 1998 × 1125. It needs at least one picture, which the caller checks.
 */
async function contactSheet(): Promise<string> {
  const columns = Math.ceil(Math.sqrt(files.length));
  const width = Math.floor(2000 / columns);
  const height = Math.round((width * viewport.height) / viewport.width);
  const composite = await Promise.all(
    files.map(async ({ file }, i) => ({
      input: await sharp(file)
        .resize(width - 6, height - 6)
        .toBuffer(),
      left: (i % columns) * width + 3,
      top: Math.floor(i / columns) * height + 3,
    })),
  );
  const sheet = join(values.out, 'sheet.png');
  const rows = Math.ceil(files.length / columns);
  await sharp({ create: { width: columns * width, height: rows * height, channels: 3, background: '#000' } })
    .composite(composite)
    .toFile(sheet);
  return sheet;
}
