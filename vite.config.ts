import { defineConfig } from 'vite';
import { chunks, compileEarly, isImported, safeImports } from './tools/chunks';
import { contentPlugin } from './tools/content/vitePlugin';
import { earlyFiles } from './tools/earlyFiles';
import { icon } from './tools/icon';
import { startLogo } from './tools/startLogo';

export default defineConfig({
  plugins: [contentPlugin(), startLogo(), icon(), earlyFiles(), compileEarly(), safeImports()],
  oxc: { jsx: { runtime: 'automatic', importSource: '#prefab', development: false } },
  build: {
    // The oldest browsers in the README. Scripts that Safari 16 understands also run in Chrome 90. Listing Chrome 90 for them, too, would
    // only make their classes larger and slower.
    target: ['safari16', 'firefox93', 'edge121'],
    cssTarget: ['chrome90', 'safari16', 'firefox93'],
    // A few classes are looked up by their name.
    rolldownOptions: { checks: { bundlerTimings: false }, output: { keepNames: true, codeSplitting: { groups: chunks } } },
    chunkSizeWarningLimit: 1000,
    modulePreload: { resolveDependencies: (_file, needed, { hostType }) => (hostType === 'html' ? needed : needed.filter(isImported)) },
  },
  worker: { format: 'es' },
});
