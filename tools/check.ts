import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { buildPage } from './buildPage';

/** Everything that must hold before a change is taken: types, lint, the production build, unit tests and journeys. */
interface Step {
  name: string;
  /** A program of an installed package. */
  program: string;
  args: string[];
}

const reports = '.cache/reports';
const report = (name: string) => ['--reporter=default', '--reporter=json', `--outputFile.json=${reports}/${name}.json`];

const quick: Step[] = [
  { name: 'types', program: 'typescript/bin/tsc', args: ['--noEmit'] },
  { name: 'lint', program: '@biomejs/biome/bin/biome', args: ['check', '--error-on-warnings', '.'] },
  { name: 'unit tests', program: 'vitest/vitest.mjs', args: ['run', '--project', 'unit', ...report('unit')] },
];
const journeys: Step = { name: 'journeys', program: 'vitest/vitest.mjs', args: ['run', '--project', 'journeys', ...report('journeys')] };

rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });
// The build declares this process a production one; the tests are none.
const env = { ...process.env, FORCE_COLOR: '0' };
const started = Date.now();
const failed: string[] = [];

try {
  await buildPage();
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  failed.push('build');
}
await Promise.all(quick.map(run));
if (!failed.includes('build')) await run(journeys);

const counts = { passed: 0, failed: 0 };
for (const name of ['unit', 'journeys']) {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(`${reports}/${name}.json`, 'utf8'));
    counts.passed += numPassedTests;
    counts.failed += numFailedTests;
  } catch {
    // Without a report the step has failed, and said why.
  }
}
console.log(`\n${failed.length > 0 ? `Failed: ${failed.join(', ')}` : 'All is well'} after ${Math.round((Date.now() - started) / 1000)} s`);
console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(failed.length > 0 ? 1 : 0);

/** Prints a step's output as a whole, so that those that run side by side stay readable. */
function run({ name, program, args }: Step): Promise<void> {
  return new Promise((done) => {
    const child = spawn(process.execPath, [`node_modules/${program}`, ...args], { env });
    const output: Buffer[] = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => {
      console.log(`\n== ${name}: ${code === 0 ? 'passed' : 'FAILED'}\n${Buffer.concat(output).toString().trim()}`);
      if (code !== 0) failed.push(name);
      done();
    });
  });
}
