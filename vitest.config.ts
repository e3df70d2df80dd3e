import { existsSync, readdirSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { defineConfig, type TestProjectInlineConfiguration } from 'vitest/config';
import type { Vite } from 'vitest/node';

/** Where translated modules are kept for the next run. */
const keptModules = join(import.meta.dirname, '.cache/modules');
/** Each change of a file adds one. */
const mostKept = 15_000;

/** A translated module names the files that it imports: it is out of date when one of them has got another ending. */
const keyWithEndings: Vite.Plugin = {
  name: 'key-with-endings',
  configureVitest({ experimental_defineCacheKeyGenerator: define }) {
    if (existsSync(keptModules) && readdirSync(keptModules).length > mostKept) rmSync(keptModules, { recursive: true, force: true });
    define(({ id, sourceCode }) => {
      // What it finds may be another next time.
      if (sourceCode.includes('import.meta.glob')) return false;
      const folder = dirname(id);
      const imports = sourceCode.matchAll(/\bfrom '(\.[^'\n]+)'/g);
      return Array.from(imports, ([, path = '']) =>
        ['.ts', '.tsx', '/index.ts'].find((ending) => existsSync(join(folder, path + ending))),
      ).join();
    });
  },
};

/** The journey through Firefox and WebKit. It only runs with `npm test -- --browsers`. */
const otherBrowsers = 'tests/otherBrowsers.journey.ts';

const journeys: TestProjectInlineConfiguration['test'] = {
  globalSetup: 'tests/server.ts',
  // Players have a patience of their own: these end only what hangs.
  testTimeout: 300_000,
  hookTimeout: 300_000,
  expect: { poll: { timeout: 60_000 } },
};

export default defineConfig({
  plugins: [keyWithEndings],
  test: {
    experimental: { fsModuleCache: true, fsModuleCachePath: keptModules },
    // Tests that pass say nothing.
    reporters: ['minimal'],
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        oxc: { jsx: { runtime: 'automatic', importSource: '#prefab', development: false } },
        test: {
          name: 'unit',
          include: ['{src,server,rules,proto,tools,art,resources}/**/*.test.{ts,tsx}'],
          // They end only what hangs: on a busy machine, everything takes many times as long.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          isolate: false,
          setupFiles: 'tests/fresh.ts',
          // Nobody answers there: a server that a developer has running hears nothing of the tests.
          env: { VITE_LOCAL_SERVER_PORT: '1' },
        },
      },
      { extends: true, test: { ...journeys, name: 'journeys', include: ['tests/*.journey.ts'], exclude: [otherBrowsers] } },
      { extends: true, test: { ...journeys, name: 'browsers', include: [otherBrowsers] } },
    ],
  },
});
