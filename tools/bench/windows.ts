import { boot } from '#boot';
import { assets } from '#engine/assets/Assets';
import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';

/** Opens and closes a window so many times, and plays some frames each time. */
async function openAndClose(times: number): Promise<void> {
  const window = await assets.request('prefab', 'Win4/Win3Alert');
  for (let i = 0; i < times; i++) {
    const node = window.instantiate();
    canvas.addChild(node);
    for (let frame = 0; frame < 3; frame++) loop.step(1 / 60);
    node.destroy();
    loop.step(1 / 60);
    // The browser needs a pause now and then to free memory and to do the graphics card's work.
    if (i % 50 === 0) await new Promise((go) => setTimeout(go));
  }
}

declare global {
  interface Window {
    openAndClose: typeof openAndClose;
  }
}

const host = await boot(document.getElementById('game') as HTMLCanvasElement);
host.resize();
const canvas = new Node();
stage.show('windows', canvas);
window.openAndClose = openAndClose;
