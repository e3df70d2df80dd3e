import type { Plugin } from 'vite';

/**
 * The page's code in few files, by when a player needs it: each file more costs a slow line a round trip. A file takes along
 * everything that its modules need, unless an earlier one has it. What isn't named stays with its window.
 */
export const chunks = [
  { name: 'start', test: /\/src\/main\.ts$/ },
  { name: 'login', test: /\/resources\/scene\/View(Wecome|Login)\.tsx$|\/\.cache\/proto\/schema/ },
  {
    name: 'lobby',
    test: /\/resources\/(scene\/ViewMain|Prefabs\/(label|hall\/)\w*|Toast\/\w+|Win1\/Win1(Loading|newPlayer|LittleAgreeMent)|Win4\/Win3Alert)\.tsx$/,
  },
  { name: 'room', test: /\/resources\/(scene\/ViewFishing|Prefabs\/tasknewbie)\.tsx$/ },
  // What great catches, bosses and special games bring.
  { name: 'shows', test: /\/resources\/Prefabs\/((room|gameEffect|temple)\/)?\w+\.tsx$/ },
  { name: 'windows', minShareCount: 8 },
].map((group, i, all) => ({ priority: all.length - i, ...group }));

/**
 * Most of what the first files hold runs at once: browsers that know this line compile all of a file while it comes, and not each
 * function when it is called. It counts only where nothing stands before it.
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

/** Whether a file may still be missing when a window is opened. */
export function isLate(file: string): boolean {
  return !/\/(rolldown-runtime|start|login|lobby|room)-/.test(file);
}
