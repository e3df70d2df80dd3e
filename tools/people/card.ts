import type { Page } from 'playwright-core';

declare global {
  interface Window {
    /** The bytes that all textures take on the graphics card, now and at most, and whether the page draws. */
    card: { bytes: number; most: number; draws: boolean };
  }
}

/**
 * Counts the memory of the page's textures. The page only draws for `takePicture`: without a graphics card, that would take most of the time,
 * and the game would be too slow to miss pictures.
 */
export async function watchCard(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const card = { bytes: 0, most: 0, draws: false };
    window.card = card;
    const sizes = new WeakMap<WebGLTexture, number>();
    const gl = WebGL2RenderingContext.prototype;
    const { texStorage2D, deleteTexture, drawElements } = gl;
    gl.texStorage2D = function (target, levels, format, width, height) {
      texStorage2D.call(this, target, levels, format, width, height);
      let size = 0;
      for (let level = 0; level < levels; level++) size += 4 * Math.max(1, width >> level) * Math.max(1, height >> level);
      sizes.set(this.getParameter(this.TEXTURE_BINDING_2D), size);
      card.bytes += size;
      card.most = Math.max(card.most, card.bytes);
    };
    gl.deleteTexture = function (texture) {
      card.bytes -= (texture && sizes.get(texture)) ?? 0;
      deleteTexture.call(this, texture);
    };
    gl.drawElements = function (...all) {
      if (card.draws) drawElements.apply(this, all);
    };
  });
}

export async function takePicture(page: Page, path: string): Promise<void> {
  const draw = (draws: boolean) => page.evaluate((on) => Object.assign(window.card, { draws: on }), draws);
  await draw(true);
  // The first frame that is drawn now must have reached the screen.
  await page.waitForTimeout(500);
  await page.screenshot({ path });
  await draw(false);
}
