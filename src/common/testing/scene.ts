import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { Label } from '#engine/text/Label';
import type { ManualClock } from '#engine/time/ManualClock';
import LoadingTips from '../../../resources/Toast/LoadingTips';
import maskPre from '../../../resources/Toast/maskPre';
import Toast from '../../../resources/Toast/Toast';
import Win3AlertDrop from '../../../resources/Win3/Win3AlertDrop';
import Win3Alert from '../../../resources/Win4/Win3Alert';
import { loseAll } from '../page/requests';
import { SceneBase } from '../windows/SceneBase';
import { useContent } from './content';

const prefabs: Record<string, Prefab> = {
  'Toast/LoadingTips': LoadingTips,
  'Toast/maskPre': maskPre,
  'Toast/Toast': Toast,
  'Win3/Win3AlertDrop': Win3AlertDrop,
  'Win4/Win3Alert': Win3Alert,
  'Win1/plain': { instantiate: () => new Node() },
};

const numbered = (name: string, first: number, count: number) => Array.from({ length: count }, (_, i) => `${name}${first + i}`);
/** The pictures that the award pages show. */
const atlases = {
  'res/img/chkin/ani': numbered('star_', 1, 9),
  'res/img/item': [...numbered('item_', 0, 3), ...numbered('item_', 10000, 50)],
};

/** Loads the game's own small windows, and further prefabs for a test. */
export async function loadWindows(more: Record<string, Prefab> = {}): Promise<void> {
  const all = { ...prefabs, ...more };
  useContent({ prefabs: all, atlases });
  await Promise.all(Object.keys(all).map((path) => assets.request('prefab', path)));
}

/** Shows an empty scene at once. */
export function enterScene(name = 'ViewMain'): SceneBase {
  // Requests of an earlier test would wait forever, because its clock has stopped.
  loseAll();
  const canvas = new Node();
  const base = canvas.addComponent(SceneBase);
  stage.show(name, canvas);
  return base;
}

/** The texts in a part of the scene that the player can read, from back to front. */
export function textsOf(node: Node | null): string[] {
  const labels = node?.getComponentsInChildren(Label) ?? [];
  return labels.filter((label) => label.node.awake && label.string).map((label) => label.string);
}

/** Taps the node that shows this text. If there are several, it is the one in front. */
export function tapText(text: string, clock: ManualClock): void {
  const all = (node: Node): Node[] => (node.awake ? [node, ...node.children.flatMap(all)] : []);
  const shows = ({ components }: Node) => components.some((one) => 'string' in one && one.string === text);
  const node = stage.scene && all(stage.scene).findLast(shows);
  if (!node) throw new Error(`nothing shows "${text}"; the texts on the screen are: ${textsOf(stage.scene).join(', ')}`);
  new Finger(clock).tap(node);
}
