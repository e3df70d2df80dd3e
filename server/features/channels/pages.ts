/*
 * Builds two HTML documents as text: one where a channel is chosen and shown in a frame, and one
 * that stands in for the channel's page and then turns into the game. Both carry the code of
 * `host.ts` and `frame.ts` inline, which `script` compiles from the TypeScript sources. In
 * `gamePage` the order matters: `playHost` fills `window` first, and only then is the game's own
 * page fetched and written into the same document, so its scripts find the channel's objects.
 */
import { readFile } from 'node:fs/promises';
import { channels } from '#platform/channels/table';
import { table } from '../../tables';
import { HtmlPage } from '../../web/HtmlPage';
import type { Visit } from './host';
import { codes } from './visits';

const style = `* { box-sizing: border-box } body { margin: 0; height: 100vh; display: grid; grid: auto 1fr / 1fr 22em; gap: .5em; padding: .5em; font: 15px/1.5 system-ui, sans-serif; color: #dcecff; background: #0c2a58 }
header { grid-column: 1 / 3; display: flex; gap: 1em; align-items: center } h1 { margin: 0; font-size: 1.3em; color: #ffd25a } select, button { font: inherit; padding: .3em .8em; border: 0; border-radius: .6em }
button { color: #fff; background: #2fa84a; cursor: pointer } iframe { width: 100%; height: 100%; border: 0; border-radius: .6em; background: #072a56 } aside { display: flex; flex-direction: column; gap: .5em; min-height: 0 }
#payment { flex: 1 0 60% } [hidden] { display: none } ol { flex: 1; margin: 0; padding: .8em; overflow: auto; list-style: none; border-radius: .6em; background: #143c78; overflow-wrap: anywhere } li { margin-bottom: .6em; font-size: .85em } li b { display: block; color: #ffe9a8 }`;

/** Goods of very different prices. */
const goods = [1000, 1002, 7002, 7104];

/** A page that shows the game in a frame, as the channels of other companies do. */
export async function channelsPage(): Promise<HtmlPage> {
  // Calling `hostOf` here works although it is declared further down, because this runs on a
  // request, after the whole module has been evaluated.
  const names = codes.map((code) => `<option value="${code}">${code}${hostOf(code)}</option>`);
  const wares = goods.map((id) => {
    const price = table('CfgQuickRecharge').find(({ ID }) => ID === id);
    return `<option value="${id}">${id} ($ ${price?.Mpay})</option>`;
  });
  // Both sources share one module script, so a top-level constant declared in each under the same
  // name would be a syntax error that stops everything.
  return new HtmlPage(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Channels</title><style>${style}</style>
<header><h1>Channels</h1><select id="choice">${names.join('')}</select><label><input type="checkbox" id="wrong"> with a wrong sign</label><button id="open">Open anew</button>
<span>Order <select id="goods">${wares.join('')}</select> <button id="order">through the channel</button></span></header>
<iframe id="game" allow="autoplay; clipboard-write; fullscreen"></iframe><aside><iframe id="payment" hidden></iframe><ol id="heard"></ol></aside>
<script type="module">${await script('host')}${await script('frame')}showChannels(orderIn);</script></html>`,
  );
}

/**
 * Empty for a code that isn't in `channels`, since `codes` also lists those of `shells`.
 */
const hostOf = (code: number) => (channels[code]?.host ? ` – ${channels[code]?.host}` : '');

/** The game's page. Before the game begins, it gets everything that the channel offers. */
export async function gamePage(visit: Visit): Promise<HtmlPage> {
  // Otherwise a text that contains `</script>` would end the script.
  const about = JSON.stringify(visit).replaceAll('<', '\\u003c');
  // Arguments pass through JSON because `postMessage` throws on functions, and the game often
  // hands over callbacks. The `await` at the top level needs a module script.
  return new HtmlPage(
    `<!doctype html><meta charset="utf-8"><script type="module">${await script('host')}${await script('frame')}
const plain = (value) => JSON.parse(JSON.stringify(value) ?? 'null');
const visit = ${about};
prepareGame(visit.code);
playHost(window, visit, (heard, args) => parent.postMessage({ heard, args: plain(args) }, location.origin));
const page = await (await fetch('/')).text();
document.open();
listCalls();
document.write(page);
document.close();</script>`,
  );
}

/** One of the files in this folder, as a script for browsers. */
async function script(name: 'host' | 'frame'): Promise<string> {
  // The source is looked up beside this module and read at each call, so an edit shows at the next
  // load.
  const file = new URL(`${name}.ts`, import.meta.url);
  // Imported here, so vite is loaded only once a page is requested.
  const { transformWithOxc } = await import('vite');
  const { code } = await transformWithOxc(await readFile(file, 'utf8'), `${name}.ts`);
  // Works line by line, so an import must fit on one line. For example, `export function playHost`
  // becomes `function playHost`.
  return code.replace(/^export /gm, '').replace(/^import .*$/gm, '');
}
