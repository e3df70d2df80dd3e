import sharp from 'sharp';
import type { Plugin } from 'vite';
import logo from '../resources/res/login/login_logo1.art';
import { renderPicture } from './content/renderPicture';

/**
 * Puts the game's logo into the page itself, so that it is visible before anything else is loaded. It has the format of the first screens'
 * pictures, so the page learns from it whether the browser can show them.
 */
export function startLogo(): Plugin {
  return {
    name: 'start-logo',
    async transformIndexHtml(html) {
      const { pixels, width, height } = renderPicture(Object.values(logo)[0] as string, 0.45);
      const picture = await sharp(pixels, { raw: { width, height, channels: 4 } })
        .avif({ quality: 45, effort: 9 })
        .toBuffer();
      return html.replace('%LOGO%', `data:image/avif;base64,${picture.toString('base64')}`);
    },
  };
}
