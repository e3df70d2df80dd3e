import { afterAll, beforeAll, expect, test } from 'vitest';
import { CommProp } from '#common/items/CommProp';
import { arrival } from '#common/testing/content';
import { enterScene, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { Button } from '#engine/controls/Button';
import { loop } from '#engine/Loop';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { isOver } from '#engine/touch/area';
import { findHolders } from '#engine/touch/findHolders';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { prizeGames, prizeShows } from './fishing/prizes/prizeShows';
import { loadModule, prefabPaths, useRealContent } from './testing/realContent';

/** Prefabs in `Prefabs/` are only parts of others and are tested together with them. */
const isWhole = (path: string) => !path.startsWith('Prefabs/');

const problems: string[] = [];
let clock: ManualClock;

beforeAll(async () => {
  reportErrorsTo((error, where) =>
    problems.push(`${where}: ${error instanceof Error ? error.stack?.split('\n').slice(0, 3).join(' ') : error}`),
  );
  await useRealContent();
}, 120_000);
afterAll(() => stage.scene?.destroy());

/** Plays for some seconds and lets everything that is loaded meanwhile arrive. */
async function play(seconds: number): Promise<void> {
  for (let i = 0; i < seconds * 4; i++) {
    for (let turn = 0; turn < 4; turn++) await arrival();
    clock.play(0.25, 20);
  }
}

/** What could be left over after a window has been destroyed. */
const living = () => ({ timers: loop.timers.count, observers: LNotificationCenter.count });

const isInside = (node: Node | null, root: Node): boolean => node !== null && (node === root || isInside(node.parent, root));

/** The points of a button that are tested, as parts of its width and height: its middle, and half way from there to each edge. */
const touched = [
  [0.5, 0.5],
  [0.5, 0.25],
  [0.5, 0.75],
  [0.25, 0.5],
  [0.75, 0.5],
] as const;

/** Names the buttons of a window that are covered by something else, so that taps on a good part of them never arrive. */
function coveredIn(root: Node): string[] {
  const isCovered = ({ node }: Button) => touched.some(([right, up]) => isCoveredAt(node, right, up));
  const isCoveredAt = (node: Node, right: number, up: number) => {
    const { x, y } = node.convertToWorldSpace({ x: (right - node.anchorX) * node.width, y: (up - node.anchorY) * node.height });
    for (let around = node.parent; around; around = around.parent) if (around.clip?.awake && !isOver(around, x, y)) return false;
    const holders = findHolders(stage.scene as Node, x, y).map((holder) => holder.node);
    // Guides, and the mask that is shown while an answer is awaited, may cover everything.
    return !holders.includes(node) && holders.some((holder) => isInside(holder, root)) && !holders.some(({ name }) => name === 'maskPre');
  };
  const buttons = root.getComponentsInChildren(Button).filter((button) => button.awake && button.cursor === 'pointer');
  // Items are left out: a tap on them only explains them.
  return (
    buttons
      .filter(({ node }) => !node.getComponent(CommProp))
      // A button as wide as the screen closes a tip. It may be covered.
      .filter(({ node }) => node.width < stage.width)
      .filter(isCovered)
      .map(({ node }) => `${node.name} ${textsOf(node)}`)
  );
}

test.each(prefabPaths.filter(isWhole))('%s opens, and leaves nothing behind when it closes', async (path) => {
  const { default: prefab, sample, answers } = await loadModule(path);
  clock = ManualClock.install();
  PlayerRecord.setScore(1_000_000);
  playServer(answers);
  await prefab.prepare();
  problems.length = 0;
  const left: object[] = [];
  // Timers that are started only once may stay. If a page loads too late for the first round, it starts them in the second one.
  const grows = () => JSON.stringify(left.at(-1)) !== JSON.stringify(left.at(-2));
  for (let time = 0; time < 2 || (time < 4 && grows()); time++) {
    const scene = enterScene();
    const root = prefab.instantiate();
    sample?.(root);
    if (path.startsWith('scene/')) stage.show('ViewMain', root);
    else scene.node.addChild(root);
    await play(1);
    for (const text of textsOf(root)) if (/^([a-z]+_|Cfg\w+?)\d+$/.test(text)) problems.push(`there is no text for the key ${text}`);
    if (time === 0 && path.startsWith('Win')) problems.push(...coveredIn(root).map((name) => `this button is covered: ${name}`));
    root.destroy();
    await play(0.25);
    stage.scene?.destroy();
    clock.play(0.1);
    left.push(living());
  }
  expect(problems).toEqual([]);
  expect(left.at(-1)).toEqual(left.at(-2));
});

const prizes = [
  ...Object.values(prizeShows).map((name) => `Prefabs/${name}`),
  ...Object.values(prizeGames).map(({ window }) => `Win1/${window}`),
];

test.each(prizes)('%s ends by itself, even if nobody plays or answers', async (path) => {
  const { default: prefab, sample } = await loadModule(path);
  clock = ManualClock.install();
  playServer({});
  await prefab.prepare();
  problems.length = 0;
  const root = prefab.instantiate();
  const scene = enterScene();
  sample?.(root);
  scene.node.addChild(root);
  await play(2);
  const hasBegun = root.isValid;
  for (let seconds = 0; seconds < 90 && root.isValid; seconds++) await play(1);
  expect([hasBegun, root.isValid, problems]).toEqual([true, false, []]);
  scene.node.destroy();
});
