import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { G } from '#GameUtils/G';

/** Milliseconds between two updates of the number. */
const countEvery = 1000;

let label: Label | null = null;
let shown = false;
let frames = 0;
let since = 0;

/** Shows in a corner of every scene how many frames per second the device reaches. */
export const frameRate = {
  get isShown(): boolean {
    return shown;
  },
  set isShown(value: boolean) {
    shown = value;
    frames = 0;
    since = clock.now();
    if (!value) label?.node.destroy();
  },
};

loop.afterStep(() => {
  const { scene } = stage;
  if (!shown || !scene) return;
  if (!label?.isValid) {
    const node = new Node('frameRate');
    node.setAnchor(0, 0);
    node.setPosition(8, 8);
    label = node.addComponent(Label);
    label.outline = 3;
    scene.addChild(node, G.DEPTH.GLOBALTOUCH);
  }
  frames++;
  const passed = clock.now() - since;
  if (passed < countEvery) return;
  label.string = `${Math.round((frames * 1000) / passed)} fps`;
  frames = 0;
  since = clock.now();
});
