/*
 * Renders one vector drawing as a PNG and hands it to Vite under a single address, which the links
 * added to the page's head point to. A build stores the picture as an asset, while the development
 * server draws it on request.
 */
import sharp from 'sharp';
import type { Plugin } from 'vite';
import { down, inset, picture, place, shape } from '#art/draw';
import clownfish from '../resources/Game/fishuv/fishgroup1/clownfish.art';
import { renderPicture } from './content/renderPicture';

const file = 'icon.png';

/** The clownfish of the logo in its sea. Phones round the corners themselves. */
const drawing = picture(
  120,
  120,
  shape('M-60 -60H60V60H-60Z', down('#7fdcff', '#2b8fd6 45%', '#0c4a8c')) +
    place(2, 2, inset(clownfish.clownfish_2 ?? '', 'c'), { scale: 0.78, angle: -8 }),
);

async function draw(): Promise<Buffer> {
  const { pixels, width, height } = renderPicture(drawing);
  // Raw pixels carry no header, so sharp must be told the size and the four channels.
  return sharp(pixels, { raw: { width, height, channels: 4 } })
    .png({ palette: true })
    .toBuffer();
}

/** Draws the icon for browser tabs, bookmarks and home screens of phones. */
export function icon(): Plugin {
  return {
    name: 'icon',
    async generateBundle() {
      this.emitFile({ type: 'asset', fileName: file, source: await draw() });
    },
    configureServer(server) {
      // `generateBundle` doesn't run in the development server, so the same address is answered
      // here.
      server.middlewares.use(`/${file}`, async (_request, response) => {
        response.setHeader('Content-Type', 'image/png');
        response.end(await draw());
      });
    },
    transformIndexHtml: () =>
      ['icon', 'apple-touch-icon'].map((rel) => ({ tag: 'link', attrs: { rel, href: `/${file}` }, injectTo: 'head' as const })),
  };
}
