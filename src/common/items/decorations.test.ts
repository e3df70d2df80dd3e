/*
 * Checks the effects and price tags that are added to icons, with a small set of pictures and a
 * price tag prefab made here. Content arrives later than it is asked for, so each test awaits its
 * arrival before it looks at the nodes, and the clock moves only when a test plays it.
 */
import { beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { PriceTag } from '#GamePrefab/PriceTag';
import { arrival, useContent } from '../testing/content';
import { addTeXiao, getRechargePricetag } from './decorations';

let clock: ManualClock;
let icon: Node;
let played: unknown[];

const priceTag = {
  instantiate: () => {
    const node = new Node();
    // The spine only records the arguments of setAnimation in `played`, so that the test can
    // compare them.
    Object.assign(node.addComponent(PriceTag), {
      label: node.addComponent(Label),
      spine: { setAnimation: (...how: unknown[]) => played.push(how) },
    });
    return node;
  },
};

beforeEach(() => {
  played = [];
  const numbered = (name: string, last: number) => Array.from({ length: last }, (_, i) => `${name}${i + 1}`);
  useContent({
    atlases: { 'res/img/chkin/ani': [...numbered('star_', 9), ...numbered('z_', 10)], 'res/ui/fish_ui': ['u66'] },
    prefabs: { 'Prefabs/biaoqian': priceTag },
  });
  clock = ManualClock.install();
  icon = new Node();
  const canvas = new Node();
  canvas.addChild(icon);
  stage.show('test', canvas);
});

test('a price tag is created only for a colour that exists', async () => {
  const tags: Node[] = [];
  // Null and the empty pair have no colour, and PriceTag.hasColor turns down 0 and 5, so only
  // colour 3 reaches `created`.
  for (const tag of [null, [], [0, 'hot'], [5, 'hot'], [3, 'hot']] as const) getRechargePricetag(tag, null, (node) => tags.push(node));
  await arrival();
  const { label } = tags[0]?.getComponent(PriceTag) ?? {};
  expect([tags.length, played, label?.string, label?.outlineColor]).toEqual([1, [[0, 'blue', true]], 'hot', 0x0045b6]);
});

test('sparkles are above an icon, and rays turn behind it', async () => {
  icon.addChild(new Node('picture'));
  addTeXiao(icon, 2, 1.5);
  addTeXiao(icon, 4, 2, 1);
  // Kind 0 is neither a sparkle nor the rays, so it must add no child.
  addTeXiao(icon, 0, 1);
  await arrival();
  // The rays come first, though added last, because their z-order is -1. The skipped child is the
  // picture.
  const [rays, , sparkle] = icon.children;
  clock.play(0.25);
  // A turn of 360 degrees takes one second, so 0.25 seconds give 90.
  expect([icon.children.length, rays?.scaleX, rays?.scaleY, Math.round(rays?.rotation ?? 0)]).toEqual([3, 2, 1, 90]);
  expect([sparkle?.y, sparkle?.scaleY]).toEqual([3, 1.5]);
});
