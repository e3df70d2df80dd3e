import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import type { ContentIndex } from '#engine/assets/Content';

const read = <T>(file: string): T => JSON.parse(readFileSync(`.cache/content/public/content/${file}`, 'utf8'));

/** Has the browser fetch what the page's code asks for first, while that code is still on its way. */
export function earlyFiles(): Plugin {
  return {
    name: 'early-files',
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle }) {
        if (!bundle) return [];
        const index = read<ContentIndex>('index.json');
        const [lists = ''] = Object.keys(index.packs ?? {});
        const code = Object.keys(bundle);
        const tags: HtmlTagDescriptor[] = [];
        const add = (rel: string, href: string, attrs = {}) => tags.push({ tag: 'link', attrs: { rel, href, ...attrs }, injectTo: 'head' });
        for (const file of code.filter((name) => /\/login-[^/]+\.js$/.test(name))) add('modulepreload', `/${file}`, { crossorigin: true });
        // An open page learns by the digest that what it would load is gone.
        const digest = createHash('sha256').update(JSON.stringify(index)).digest('hex').slice(0, 16);
        add('preload', '/content/index.json', { as: 'fetch', crossorigin: true, 'data-digest': digest });
        for (const file of [lists, index.tables.config0, index.tables.config]) {
          if (file) add('preload', `/content/${file}`, { as: 'fetch', crossorigin: true });
        }
        for (const file of code.filter((name) => name.endsWith('.ttf'))) {
          add('preload', `/${file}`, { as: 'font', type: 'font/ttf', crossorigin: true });
        }
        return tags;
      },
    },
  };
}
