import type { Plugin } from 'vite';

/**
 * The page's code is packed into a few files, by the moment when a player needs them: on a slow connection, each further file costs a round
 * trip. A file also contains the modules that its own ones import, unless an earlier file has them. Modules that aren't named here stay in
 * the file of the window that uses them.
 */
export const chunks = [
  { name: 'start', test: /\/src\/main\.ts$/ },
  { name: 'login', test: /\/resources\/scene\/View(Wecome|Login)\.tsx$|\/\.cache\/proto\/schema/ },
  {
    name: 'lobby',
    test: /\/resources\/(scene\/ViewMain|Prefabs\/(label|hall\/)\w*|Toast\/\w+|Win1\/Win1(Loading|newPlayer|LittleAgreeMent)|Win4\/Win3Alert)\.tsx$/,
  },
  { name: 'room', test: /\/resources\/(scene\/ViewFishing|Prefabs\/tasknewbie)\.tsx$/ },
  // The animations for great catches, bosses and special games.
  { name: 'shows', test: /\/resources\/Prefabs\/((room|gameEffect|temple)\/)?\w+\.tsx$/ },
  { name: 'windows', minShareCount: 8 },
].map((group, i, all) => ({ priority: all.length - i, ...group }));

/**
 * Most functions in the first files run at once. A browser that knows this comment compiles the whole file while it loads, instead of each
 * function when it is called. The comment only works in the first line of a file.
 */
export function compileEarly(): Plugin {
  return {
    name: 'compile-early',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk' && !isLate(`/${file.fileName}`)) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        }
      },
    },
  };
}

/** Whether a file may still be loading when a window is opened. */
export function isLate(file: string): boolean {
  return !/\/(rolldown-runtime|start|login|lobby|room)-/.test(file);
}

/** Whether a file isn't among those that the page itself loads at the start. */
export function isImported(file: string): boolean {
  return !/\/(rolldown-runtime|start|login)-/.test(file);
}

/** Lets `importScript` run each dynamic import. Vite passes the names of its files to the function that is wrapped here. */
export function safeImports(): Plugin {
  const name = 'export const __vitePreload =';
  return {
    name: 'safe-imports',
    transform: {
      filter: { id: /vite\/preload-helper/ },
      handler(code) {
        if (!code.includes(name)) this.error('Vite has renamed the function that loads scripts');
        return `import { importScript } from '/src/engine/host/importScript.ts';
          ${code.replace(name, 'const load =')}
          export const __vitePreload = (run, files, from) => importScript(() => load(run, files, from), files);`;
      },
    },
  };
}
