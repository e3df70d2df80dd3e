import { readFileSync } from 'node:fs';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import type { ContentIndex } from '#engine/assets/Content';

const content = '.cache/content/public/content/index.json';

/** Has the browser fetch what the page's code asks for first, while that code is still on its way. */
export function earlyFiles(): Plugin {
  return {
    name: 'early-files',
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle }) {
        if (!bundle) return [];
        const { tables, packs = {} }: ContentIndex = JSON.parse(readFileSync(content, 'utf8'));
        const [lists = []] = Object.keys(packs);
        const code = Object.keys(bundle);
        const tags: HtmlTagDescriptor[] = [];
        const add = (rel: string, href: string, attrs = {}) =>
          tags.push({ tag: 'link', attrs: { rel, href, crossorigin: true, ...attrs }, injectTo: 'head' });
        for (const file of code.filter((name) => /\/login-[^/]+\.js$/.test(name))) add('modulepreload', `/${file}`);
        for (const file of ['index.json', lists, tables.config0, tables.config].flat()) add('preload', `/content/${file}`, { as: 'fetch' });
        for (const file of code.filter((name) => name.endsWith('.ttf'))) add('preload', `/${file}`, { as: 'font', type: 'font/ttf' });
        return tags;
      },
    },
  };
}
