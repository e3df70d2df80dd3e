import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    projects: [
      {
        oxc: { jsx: { runtime: 'automatic', importSource: '#prefab', development: false } },
        test: { name: 'unit', testTimeout: 30_000, include: ['{src,server,proto,tools,resources}/**/*.test.{ts,tsx}'] },
      },
      {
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
