import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    // Tests that pass say nothing.
    reporters: ['minimal'],
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        oxc: { jsx: { runtime: 'automatic', importSource: '#prefab', development: false } },
        test: {
          name: 'unit',
          include: ['{src,server,proto,tools,resources}/**/*.test.{ts,tsx}'],
          testTimeout: 30_000,
          isolate: false,
          setupFiles: 'tests/fresh.ts',
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          include: ['tests/**/*.journey.ts'],
          globalSetup: 'tests/server.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
