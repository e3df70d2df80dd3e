import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { buildPage } from './buildPage';

// Runs everything that must pass before a change is accepted: types, lint, the production build, sizes, unit tests and journeys. With
// `--browsers` there is also a journey in Firefox and one in WebKit.

interface Step {
  name: string;
  /** Arguments for Node.js. */
  args: string[];
}

const reports = '.cache/reports';
const vitest = (project: string): string[] => [
  'node_modules/vitest/vitest.mjs',
  'run',
  ...['--project', project, '--reporter=minimal', '--reporter=json', `--outputFile.json=${reports}/${project}.json`],
];

const quick: Step[] = [
  { name: 'types', args: ['node_modules/typescript/bin/tsc', '--noEmit'] },
  { name: 'lint', args: ['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings', '.'] },
  { name: 'textures', args: ['--import', 'tsx', 'tools/textures.ts'] },
  { name: 'unit tests', args: vitest('unit') },
];
const journeys: Step = { name: 'journeys', args: vitest('journeys') };
if (process.argv.includes('--browsers')) journeys.args.push('--project', 'browsers');

rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });
// The build sets NODE_ENV to production for this process. The tests must not inherit that.
const env = { ...process.env, FORCE_COLOR: '0' };
const started = Date.now();
/** The output of each step that failed, by the step's name. */
const failed = new Map<string, string>();

try {
  await buildPage();
} catch (error) {
  failed.set('build', String(error instanceof Error ? error.message : error));
}
await Promise.all(quick.map(run));
if (!failed.has('build')) await run(journeys);

const counts = { passed: 0, failed: 0 };
for (const name of ['unit', 'journeys']) {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(`${reports}/${name}.json`, 'utf8'));
    counts.passed += numPassedTests;
    counts.failed += numFailedTests;
  } catch {
    // If there is no report, the step has failed and its output says why.
  }
}
for (const [name, output] of failed) console.log(`\n== ${name}\n${output}`);
console.log(
  `\n${failed.size > 0 ? `Failed: ${[...failed.keys()].join(', ')}` : 'All is well'} after ${Math.round((Date.now() - started) / 1000)} s`,
);
console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(failed.size > 0 ? 1 : 0);

/** Prints one line when a step ends. The output of failed steps is printed at the end. */
function run({ name, args }: Step): Promise<void> {
  return new Promise((done) => {
    const child = spawn(process.execPath, args, { env });
    const output: Buffer[] = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => {
      if (code !== 0) failed.set(name, Buffer.concat(output).toString().trim());
      console.log(`${name}: ${code === 0 ? 'passed' : 'FAILED'}`);
      done();
    });
  });
}
