import { type Browser, chromium } from 'playwright-core';

/** Starts the browser that `tools/run.mjs` has found. It draws without the graphics card, so that every machine gives the same picture. */
export function launchBrowser(): Promise<Browser> {
  return chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--autoplay-policy=no-user-gesture-required',
      '--disable-background-networking',
    ],
  });
}
