import { boot } from '#boot';
import { loseAll } from '#common/page/requests';
import { ActivityData } from '#data/ActivityData';
import { CannonData } from '#data/CannonData';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { Skeleton } from '#engine/animation/Skeleton';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import { assets } from '#engine/assets/Assets';
import type { Atlas } from '#engine/assets/Atlas';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { ManualClock } from '#engine/time/ManualClock';
import { Sea } from '#GamePrefab/Sea';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { i18nMgr, type LanguageCode } from '#i18n/i18nMgr';
import { AnsweringServer, type Answers } from '#network/testing/Answers';
import type { ScriptedPrefab } from '#prefab/prefab';
import { Codec } from '#proto/codec';
import { type ActivityRow, activityNames, activityRow } from '#rules/activities';
import type { SeaRow } from '#rules/Tables';
import { drawnArea, kindsOf, showKinds } from './kinds';
import { showSwimmers } from './swim';

interface PrefabModule {
  default: ScriptedPrefab;
  /** Fills the prefab with examples. */
  sample?: (root: Node) => void;
  /** The server's answers to the prefab's messages. */
  answers?: Answers;
}

const prefabs = import.meta.glob<PrefabModule>(['/resources/**/*.tsx', '/tools/shots/*.tsx']);

/** Whether frames are drawn. Only the last one is, because drawing takes by far the most time. */
let draws = false;
const host = await boot(document.getElementById('game') as HTMLCanvasElement, { draws: () => draws });
host.resize();
// Items and cannons can only be shown when the tables are loaded.
await Promise.all(['config0', 'config', 'config2'].map((folder) => new Promise<void>((loaded) => ConfigTables.load(folder, loaded))));
CannonData.init();
ActivityData.init();
const server = new AnsweringServer(await Codec.load());

/** The player who looks at everything, unless a sample replaces them. */
const player = {
  UserID: 10000001,
  NickName: 'Marina',
  FaceID: 5,
  Level: 24,
  VipLevel: 3,
  TotalRecharge: 250,
  Score: 12_480_000,
  Diamond: 860,
  Cannon: 1000,
  RegisterDays: 9,
};
const day = 86_400;
/** The activities or festivals with these numbers, as if they had begun two days ago. */
const running = (idsOf: (row: ActivityRow) => number | readonly number[] | undefined) => {
  const now = GlobalTimer.getServerTimeM();
  const ids = activityNames.flatMap((name) => idsOf(activityRow(name)) ?? []);
  return ids.map((ID) => ({ ID, StartTime: now - 2 * day, EndTime: now + 5 * day }));
};
/** Replaces a prefab's own answers: its activities run at the time of the picture. */
const times: Answers = { DoubleDanTimeListResp: () => ({ Info: running(({ parts }) => parts) }) };

/** The functions that `tools/shots.ts` calls in this page. */
const shots = {
  /** The names of everything that can be shown. */
  names(): string[] {
    const paths = Object.keys(prefabs).map((file) => file.replace(/^\/resources\/|^\/tools\/shots\/|\.tsx$/g, ''));
    const seas = ['sea', 'kinds', 'swim'].flatMap((view) => ConfigTables.find('CfgSea').map(({ name }) => `${view}/${name}`));
    return [...paths, ...seas, ...assets.list('skeleton', ''), ...assets.list('font', ''), ...assets.list('atlas', '')];
  },

  async show(name: string, language: LanguageCode, seconds: number, colliders: boolean): Promise<void> {
    await assets.request('texts', language).catch(() => {});
    i18nMgr.setLanguage(language);
    // Nodes must be on the stage when they are filled, because their animations only start there.
    const canvas = new Node();
    loop.time = 0;
    time = ManualClock.install(begin);
    stage.show('shots', canvas);
    // Otherwise this window's requests would wait behind those that the last window's server never answered.
    loseAll();
    // After a picture of a room, windows would send the room's messages, which their samples don't answer.
    gamestate.changeState(GameState.notInFishing);
    GameSceneData.clearPlayerData();
    tidy();
    PlayerRecord.replace({ ...player, PropInfo: [], CrabProp: [] });
    server.push('ActivityList', { Info: running(({ id }) => id).map(({ ID, ...time }) => ({ ActivityID: ID, ...time })) });
    const prefab = prefabs[`/resources/${name}.tsx`] ?? prefabs[`/tools/shots/${name}.tsx`];
    if (prefab) await showPrefab(canvas, await prefab(), name.startsWith('scene/'));
    else if (name.startsWith('sea/')) await showSea(canvas, name.slice(4));
    else if (name.startsWith('kinds/')) await showKinds(canvas, await showSea(canvas, name.slice(6)), colliders);
    else if (name.startsWith('swim/')) await showSwim(canvas, name.slice(5));
    else if (assets.list('skeleton', name).includes(name)) showSkeleton(canvas, await assets.request('skeleton', name));
    else if (assets.list('font', name).includes(name)) await showFont(canvas, name);
    else if (assets.list('atlas', name).includes(name)) showAtlas(canvas, await assets.request('atlas', name));
    else grid(canvas, [[name.slice(name.lastIndexOf('/') + 1), picture(await assets.request('frame', name))]]);
    await play(seconds);
  },
};

declare global {
  interface Window {
    shots: typeof shots;
  }
}
window.shots = shots;
/** The game runs by a clock that is moved by hand, so that every run shows the same moment, however busy the machine is. */
const begin = clock.now();
let time = ManualClock.install(begin);

/** Everything that was loaded before this moment is needed again and again, and stays. */
const started = assets.moment;

/** Releases the pictures of earlier windows when they fill the graphics card. Otherwise it would drop some that a later window needs. */
function tidy(): void {
  const pixels = assets.textures.reduce((sum, { width, height }) => sum + width * height, 0);
  if (pixels > 20e6) assets.releaseSince(started, assets.moment);
}

/** Moves the game on step by step, with pauses for loading, so that every run shows the same moment. */
async function play(seconds: number): Promise<void> {
  const steps = Math.ceil(seconds * 60);
  for (let i = 0; i < steps; i++) {
    if (i % 6 === 0) await loads();
    draws = i === steps - 1;
    time.play(1 / 60);
  }
  if (!Texture.isMissed()) return;
  // The graphics card had dropped some of the pictures. They were requested when they should have been drawn, so another frame shows them.
  while (Texture.isMissed()) await loads();
  loop.step(0);
}

/** Waits until everything that was asked for is loaded, including what is asked for meanwhile. */
async function loads(): Promise<void> {
  do await new Promise((go) => setTimeout(go, 15));
  while (assets.loads.ended < assets.loads.begun);
}

async function showPrefab(canvas: Node, module: PrefabModule, isScene: boolean): Promise<void> {
  const prefab = await module.default.prepare();
  server.answers = { ...module.answers, ...times };
  const root = prefab.instantiate();
  module.sample?.(root);
  if (isScene) {
    stage.show('shots', root);
    return;
  }
  await showSea(canvas);
  canvas.addChild(root);
}

async function showSea(canvas: Node, name = ''): Promise<SeaRow> {
  const seas = ConfigTables.find('CfgSea');
  const sea = (seas.find((sea) => sea.name === name) ?? seas[0]) as SeaRow;
  const behind = new Node('sea');
  canvas.addChild(behind);
  await behind.addComponent(Sea).show(sea);
  return sea;
}

/** Shows all kinds of fish in a sea, or a single kind and what it does, as in "46/caught". */
async function showSwim(canvas: Node, name: string): Promise<void> {
  const [kind = '', act] = name.split('/');
  const sea = await showSea(canvas, kind);
  const lists = kindsOf(sea);
  // Bosses are left out, because they come alone.
  if (lists.length > 1) lists.pop();
  showSwimmers(canvas, Number(kind) ? [Number(kind)] : lists.flat(), act);
}

function picture(frame: SpriteFrame | null): Node {
  const node = new Node();
  node.addComponent(Sprite).frame = frame;
  return node;
}

/** Shows each animation of a skeleton at four moments. */
function showSkeleton(canvas: Node, data: SkeletonData): void {
  const moments = [...new Set(data.animations.values())].flatMap((animation) => [0, 0.25, 0.5, 0.75].map((part) => ({ animation, part })));
  const cells = moments.map(({ animation: { name, duration }, part }): [string, Node] => {
    const node = new Node();
    const skeleton = node.addComponent(Skeleton);
    skeleton.data = data;
    canvas.addChild(node);
    skeleton.setAnimation(0, name, true);
    skeleton.update(duration * part);
    skeleton.paused = true;
    return [`${name} ${(duration * part).toFixed(2)}s`, node];
  });
  // The node of a skeleton has no size, so take the size of what is drawn.
  const reach = Math.max(...cells.flatMap(([, node]) => drawnArea(node).map(Math.abs)));
  for (const [, node] of cells) node.setSize(reach * 2, reach * 2);
  grid(canvas, cells);
}

async function showFont(canvas: Node, name: string): Promise<void> {
  const node = new Node();
  const label = node.addComponent(Label);
  label.font = await assets.request('font', name);
  label.fontSize = 60;
  label.string = '+0123456789 x,.%-/KM万亿';
  grid(canvas, [[name, node]]);
}

function showAtlas(canvas: Node, atlas: Atlas): void {
  grid(
    canvas,
    atlas.names.map((name) => [name, picture(atlas.frame(name))]),
  );
}

/** Shows nodes with their names in a grid, as large as possible. */
function grid(canvas: Node, cells: [string, Node][]): void {
  const cellWidth = Math.max(80, ...cells.map(([, node]) => node.width)) + 16;
  const cellHeight = Math.max(40, ...cells.map(([, node]) => node.height)) + 36;
  let columns = 1;
  const scaleOf = (count: number) =>
    Math.min(stage.width / (count * cellWidth), stage.height / (Math.ceil(cells.length / count) * cellHeight));
  while (columns < cells.length && scaleOf(columns + 1) > scaleOf(columns)) columns++;
  const scale = Math.min(2, scaleOf(columns));
  const rows = Math.ceil(cells.length / columns);
  const table = new Node();
  table.scale = scale;
  canvas.addChild(table);
  cells.forEach(([name, node], i) => {
    const cell = new Node();
    cell.setPosition(((i % columns) - (columns - 1) / 2) * cellWidth, ((rows - 1) / 2 - Math.floor(i / columns)) * cellHeight);
    table.addChild(cell);
    node.setPosition((node.anchorX - 0.5) * node.width, 10 + (node.anchorY - 0.5) * node.height);
    cell.addChild(node);
    const caption = new Node();
    caption.y = 12 - cellHeight / 2;
    const label = caption.addComponent(Label);
    label.fontSize = Math.min(40, 13 / Math.min(1, scale));
    label.string = name;
    cell.addChild(caption);
  });
}
