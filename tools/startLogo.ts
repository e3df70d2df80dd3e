import sharp from 'sharp';
import type { Plugin } from 'vite';
import logo from '../resources/res/login/login_logo1.art';
import { renderPicture } from './content/renderPicture';

/** Puts the game's logo into the page itself, so that it is visible before anything else is loaded. */
export function startLogo(): Plugin {
  return {
    name: 'start-logo',
    async transformIndexHtml(html) {
      const { pixels, width, height } = renderPicture(Object.values(logo)[0] as string, 0.45);
      const picture = await sharp(pixels, { raw: { width, height, channels: 4 } })
        .webp({ quality: 60, effort: 6 })
        .toBuffer();
      return html.replace('%LOGO%', `data:image/webp;base64,${picture.toString('base64')}`);
    },
  };
}
