import { readFileSync, statSync } from 'node:fs';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import type { AtlasFile, ContentIndex } from '#engine/assets/Content';
import { hashOf } from './content/FileHashes';
import { type FirstScreens, firstScreens } from './content/first';

const content = '.cache/content/public/content/';
const read = <T>(file: string): T => JSON.parse(readFileSync(content + file, 'utf8'));
const sizeOf = (file: string) => statSync(content + file).size;

/** The files with the pictures that a screen shows. English is assumed, because a first visit is in English. */
function pagesOf(screen: FirstScreens[string], { atlases, skeletons, fonts }: ContentIndex): string[] {
  return Object.entries(screen).flatMap(([general, names]) => {
    const path = general.replace('*', 'en');
    const file = read<AtlasFile | { atlas: AtlasFile }>(atlases[path] ?? skeletons[path] ?? fonts[path] ?? '');
    const { pages, frames } = 'atlas' in file ? file.atlas : file;
    const isShown = (name: string) =>
      names.length === 0 || names.some((one) => name === one || (one.endsWith('_') && name.startsWith(one)));
    const shown = new Set(Object.entries(frames).flatMap(([name, [page]]) => (isShown(name) ? [page] : [])));
    return pages.flatMap((page, i) => (shown.has(i) ? [page.file] : []));
  });
}

/**
 * A script for the first visit. It loads everything that a new player will need, one file after the other, so that the connection is never
 * idle. When the game asks for a file, it is in the browser's cache already.
 */
const bringAll = (files: readonly string[]) => `
      document.querySelector('link[href*="/start-"]')?.addEventListener('load', async () => {
        try {
          if (localStorage.length > 0) return;
        } catch {}
        const files = ${JSON.stringify(files)};
        const ways = {
          js: (href) => new Promise((onload) => {
            document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', crossOrigin: '', href, onload, onerror: onload }));
          }),
          other: (file) => fetch(file).then((answer) => answer.blob()).catch(() => {}),
        };
        // Firefox never loads a script again that it once couldn't load.
        if (/firefox/i.test(navigator.userAgent)) ways.js = ways.other;
        // Browsers open six connections. Two of them stay free for files that the game asks for meanwhile.
        for (let i = 0; i < 4; i++) (async () => {
          for (let file = files.shift(); file; file = files.shift()) await (ways[file.split('.').pop()] ?? ways.other)(file);
        })();
      });
    `;

/**
 * The index is named by its hash, so browsers can keep it without asking whether it has changed. A page that was opened before an update
 * finds that its index is gone.
 */
const nameOf = (index: ContentIndex) => `index.${hashOf(JSON.stringify(index))}.json`;

/** Tells the browser to load the files that the page's code needs first while the code itself is still loading. */
export function earlyFiles(): Plugin {
  return {
    name: 'early-files',
    generateBundle() {
      const index = read<ContentIndex>('index.json');
      this.emitFile({ type: 'asset', fileName: `content/${nameOf(index)}`, source: JSON.stringify(index) });
    },
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle }) {
        if (!bundle) return [];
        const index = read<ContentIndex>('index.json');
        const lists = Object.keys(index.packs ?? {});
        const code = Object.keys(bundle);
        const tags: HtmlTagDescriptor[] = [];
        const add = (rel: string, href: string, attrs = {}) => tags.push({ tag: 'link', attrs: { rel, href, ...attrs }, injectTo: 'head' });
        for (const file of code.filter((name) => /\/login-[^/]+\.js$/.test(name))) add('modulepreload', `/${file}`, { crossorigin: true });
        for (const file of [nameOf(index), lists[0], index.tables.config0, index.tables.config]) {
          if (file) add('preload', `/content/${file}`, { as: 'fetch', crossorigin: true });
        }
        for (const file of code.filter((name) => name.endsWith('.ttf'))) {
          add('preload', `/${file}`, { as: 'font', type: 'font/ttf', crossorigin: true });
        }
        const [login = {}, lobby = {}, room = {}] = Object.values(firstScreens('.'));
        const chunk = (name: string) => code.filter((file) => file.startsWith(`assets/${name}-`) && file.endsWith('.js'));
        // The sea is shown when all its files are there. Large files come first, so that the connections finish at about the same time.
        const way = [
          ...[index.texts.en, ...pagesOf(login, index), lists[1]].map((file) => `content/${file}`),
          ...[...chunk('lobby'), ...pagesOf(lobby, index).map((file) => `content/${file}`)],
          ...[
            ...chunk('room'),
            ...[lists[2], ...pagesOf(room, index).sort((a, b) => sizeOf(b) - sizeOf(a))].map((file) => `content/${file}`),
          ],
        ];
        tags.push({ tag: 'script', children: bringAll(way.map((file) => `/${file}`)), injectTo: 'body' });
        return tags;
      },
    },
  };
}
