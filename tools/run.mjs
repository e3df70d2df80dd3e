// Runs every command of this project. It needs nothing but Node.js: it installs missing packages first, and then runs the command's file.
import { execFileSync, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism, totalmem } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const [command, ...args] = process.argv.slice(2);
/** Commands that need a browser. */
const browserCommands = ['check', 'shots', 'bench', 'people', 'phone', 'first'];

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) fail(`Node.js 20.19 or newer is needed; this is ${process.versions.node}.`);

if (!existsSync(join(root, 'tools', `${command}.ts`))) fail(`There is no command “${command ?? ''}”. CONTRIBUTING.md lists them.`);

installPackages();
if (browserCommands.includes(command)) process.env.CHROMIUM = findBrowser();

// Drawing needs large blocks of memory. If Linux took back each of them, a tenth of the build would be spent on getting them again. On small
// machines it must do so, because there the memory wouldn't be enough.
const isSmall = Math.min(totalmem(), process.constrainedMemory() || Infinity) < 3e9;
const memory = isSmall
  ? { MALLOC_MMAP_THRESHOLD_: '131072', MIMALLOC_PURGE_DELAY: '10' }
  : { MALLOC_MMAP_THRESHOLD_: '33554432', MALLOC_TRIM_THRESHOLD_: '2000000000', MALLOC_TOP_PAD_: '67108864' };
// Pictures are compressed on threads of Node.js. By default there are only four of them, and all other processors would have to wait.
const threads = { UV_THREADPOOL_SIZE: String(availableParallelism()) };
// The server that people play on draws nothing, and should give back the memory that it doesn't need.
const forDrawing = command === 'play' ? {} : { ...memory, ...threads };
const child = spawn(process.execPath, ['--import', 'tsx', join(root, 'tools', `${command}.ts`), ...args], {
  cwd: root,
  env: { ...forDrawing, ...process.env },
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
child.on('exit', (code, signal) => {
  if (signal === 'SIGKILL') console.error('\nThe system has ended this command, probably because there was too little memory.');
  process.exit(signal ? 1 : (code ?? 1));
});

/** Runs npm only if the list of packages has changed since the last time. */
function installPackages() {
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const mark = join(root, 'node_modules', '.installed');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  console.log('Installing packages…');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  try {
    execFileSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
      cwd: root,
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
  } catch {
    fail('The packages could not be installed: see above.');
  }
  mkdirSync(dirname(mark), { recursive: true });
  writeFileSync(mark, wanted);
}

/**
 * Finds Chromium and the fonts that screenshots need, with `--browsers` also what the journey through other browsers needs. Installs what is
 * missing, if that is possible. Returns Chromium's path.
 */
function findBrowser() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const present = () => process.env.CHROMIUM || names.map(onPath).find(Boolean);
  const others = { 'firefox-esr': 'firefox', 'webkit2gtk-driver': 'WebKitWebDriver', xvfb: 'Xvfb' };
  /** The names of Debian's packages. */
  const missingOthers = () => (args.includes('--browsers') ? Object.keys(others).filter((name) => !onPath(others[name])) : []);
  const missing = [...(present() ? [] : ['chromium']), ...(hasChineseFont() ? [] : ['fonts-noto-cjk']), ...missingOthers()];
  if (missing.length > 0 && onPath('apt-get') && process.getuid?.() === 0) {
    console.log(`Installing ${missing.join(', ')}…`);
    const options = { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    try {
      execFileSync('apt-get', ['update', '-qq'], options);
      execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...missing], options);
    } catch {
      // What is still missing is reported below.
    }
  }
  const found = present();
  if (!found) fail('Chromium is needed: install it (Debian: sudo apt install chromium fonts-noto-cjk), or set CHROMIUM to its path.');
  const lacking = missingOthers();
  if (lacking.length > 0) {
    const programs = lacking.map((name) => others[name]).join(', ');
    fail(`--browsers needs these programs on the PATH: ${programs} (Debian: sudo apt install ${lacking.join(' ')}).`);
  }
  if (!hasChineseFont()) console.warn('No Chinese font was found (Debian: sudo apt install fonts-noto-cjk): screenshots will show boxes.');
  return found;
}

function hasChineseFont() {
  if (!onPath('fc-list')) return process.platform !== 'linux';
  return execFileSync('fc-list', [':lang=zh-cn', 'family'], { encoding: 'utf8' }).trim() !== '';
}

function onPath(name) {
  for (const folder of (process.env.PATH ?? '').split(process.platform === 'win32' ? ';' : ':')) {
    if (folder && existsSync(join(folder, name))) return join(folder, name);
  }
  return undefined;
}

function fail(message) {
  console.error(message);
  process.exit(1);
}
