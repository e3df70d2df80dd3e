import { afterAll, beforeAll, expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { ownPurse } from '#data/room/ownPurse';
import { assets, type Loaded } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import type { ConcreteComponent } from '#engine/Component';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { Win3Alert } from '#views/dialogs/Win3Alert';
import reconnectTip from '../../../resources/Toast/reconnectTip';
import Win1Loading from '../../../resources/Win1/Win1Loading';
import { Mgr } from '../Mgr';
import { arrival } from '../testing/content';
import { loadWindows } from '../testing/scene';
import { Alert } from '../windows/Alert';
import { type Layer, SceneBase } from '../windows/SceneBase';
import { WinBase } from '../windows/WinBase';
import { gotoScene } from './gotoScene';
import { sceneBase, sceneName } from './sceneBase';

/** `RUNS=5000 SEED=1000 npx vitest run anyOrder` plays more games, and different ones. */
const runs = Number(process.env.RUNS ?? 200);
const firstSeed = Number(process.env.SEED ?? 1);

const layers: readonly Layer[] = [1, 2, 3, 4];
/** The prefabs that the real game loads when it starts. */
const overlays = ['Toast/Toast', 'Toast/LoadingTips', 'Toast/reconnectTip'];
/** Errors that the test causes on purpose. */
class Fault extends Error {}

let session: Session;

class Plain extends WinBase {}
/** A window whose end sets off something else. */
class Trigger extends WinBase {
  override onDisable(): void {
    session.act();
  }
}
const prefabOf = (script: ConcreteComponent): Prefab => ({ instantiate: () => new Node().addComponent(script).node });
const windows = {
  plain: prefabOf(Plain),
  trigger: prefabOf(Trigger),
  broken: {
    instantiate() {
      throw new Fault('broken');
    },
  } as Prefab,
};
/** A scene with nothing but a sea that can be tapped. */
const scene: Prefab = {
  instantiate() {
    const canvas = new Node().addComponent(SceneBase).node;
    const sea = new Node('sea');
    sea.setSize(1334, 750);
    sea.events.on('touchstart', () => session.touched++);
    canvas.addChild(sea);
    return canvas;
  },
};
const room: Prefab = {
  instantiate() {
    session.rooms++;
    return scene.instantiate();
  },
};

/** One player's game of random steps. The same seed gives the same steps. */
class Session {
  touched = 0;
  /** The number of rooms that were entered, minus the rooms whose callback was called. */
  rooms = 0;
  private readonly clock = ManualClock.install();
  private readonly finger = new Finger(this.clock);
  private readonly random: () => number;
  /** Prefabs that have loaded once. From then on they are available at once. */
  private readonly loaded = new Set(overlays);
  /** The prefabs that are loading. Each of these functions lets one of them arrive or fail. */
  private readonly coming: ((fails: boolean) => void)[] = [];
  /** How often each callback was called, and whether it must be called. */
  private readonly calls: { what: string; count: number; isDue: boolean }[] = [];
  /** The gold that the player has won, as the server knows it. */
  private won = 0;

  constructor(seed: number) {
    this.random = pseudoRandom(seed);
    PlayerRecord.setScore(0);
    Object.assign(ownPurse, { addScore: PlayerRecord.addScore });
  }

  load(path: string, load: () => void, done: Loaded<unknown>): void {
    const arrive = (fails: boolean) => {
      if (fails) return done(new Fault(path), null);
      this.loaded.add(path);
      load();
    };
    if (this.has(path) || this.below(2) === 0) arrive(false);
    else this.coming.push(arrive);
  }

  has(path: string): boolean {
    return this.loaded.has(path);
  }

  private open(): void {
    const name = this.pick(Object.keys(windows));
    sceneBase()?.showWin(this.pick(layers), name, this.call('prepare'), { gone: this.call('gone', true) });
  }

  /** Does one random thing. */
  act(): void {
    if (this.below(3) === 0) this.open();
    else this.pick(this.acts)();
  }

  /** Lets some time pass, or none: then the next steps happen in the same moment. */
  wait(): void {
    if (this.below(3) === 0) this.pick(this.waits)();
  }

  /** Repairs the network, and lets the player close every window until no new one opens. */
  calmDown(): void {
    for (let quiet = 0, rounds = 0; quiet < 4 && rounds < 500; rounds++) {
      Mgr.showReconnectTip(false);
      while (this.coming.length > 0) this.arrive();
      this.clock.play(0.5, 20);
      const top = layers.findLast((layer) => sceneBase()?.getWin(layer));
      const script = top && sceneBase()?.getWin(top)?.getComponent(WinBase);
      if (script instanceof Win3Alert) this.answer();
      else if (top && (script instanceof Plain || script instanceof Trigger)) sceneBase()?.closeWin(top);
      else if (sceneName() === 'ViewLogin') this.logIn();
      quiet = this.left().length > 0 || this.coming.length > 0 || sceneName() === 'ViewLogin' ? 0 : quiet + 1;
    }
  }

  /** Everything that could be wrong after a game. */
  faults(): object {
    const before = this.touched;
    this.finger.tap(stage.scene?.find('Canvas/sea') as Node);
    return {
      isBlocked: this.touched === before,
      left: this.left(),
      rooms: this.rooms,
      calls: this.calls.filter(({ count, isDue }) => count > 1 || (isDue && count === 0)),
      gold: PlayerRecord.Score() - this.won,
    };
  }

  private readonly acts: (() => void)[] = [
    () => this.pick([Mgr.showWin1, Mgr.showWin2, Mgr.showWin3, Mgr.showWin4])(this.pick(Object.keys(windows)), this.call('prepare')),
    () => this.pick([Mgr.closeWin1, Mgr.closeWin2, Mgr.closeWin3, Mgr.closeWin4])(),
    () => Mgr.closeCurWin('plain'),
    () => {
      const answer = this.call('answer');
      Alert.confirm('sure?', answer, answer);
    },
    () => this.answer(),
    () => {
      const items = this.items(this.pick([1, 13]));
      for (const { Counts } of items) this.won += Counts;
      Mgr.showWin3AlertDrop(items, null, true, this.call('awards closed', true));
    },
    () => Mgr.alertTxt('hello' as string),
    () => this.pick([Mgr.waiting, Mgr.waitingNoLoading, Mgr.showReconnectTip])(this.below(3) > 0),
    () => gotoScene('ViewMain'),
    () => gotoScene('ViewFishing', () => this.rooms--),
    () => this.below(3) === 0 && Mgr.showConnectionLost('lost'),
    () => sceneName() === 'ViewLogin' && this.logIn(),
    () => Mgr.showLogin(),
    () => this.arrive(),
  ];

  private readonly waits: (() => void)[] = [
    () => this.clock.play(this.below(20) / 20, 20),
    () => this.clock.play(this.below(4), 20),
    // The page is hidden meanwhile.
    () => this.clock.pass(this.below(20)),
  ];

  /** The names of everything on the screen except the sea. */
  private left(): string[] {
    const nodes = [stage.scene, stage.scene?.getChildByName('Canvas')];
    return nodes.flatMap((node) => node?.children.map((child) => child.name) ?? []).filter((name) => name !== 'Canvas' && name !== 'sea');
  }

  /** Logs in: the server then tells the player's balance. */
  private logIn(): void {
    PlayerRecord.setScore(this.won);
    Mgr.showMain();
  }

  private answer(): void {
    const dialog = Mgr.getWin4()?.getComponent(Win3Alert);
    const button = dialog && [dialog.oneBtn, dialog.okBtn, dialog.cancleBtn].find((one) => one?.active);
    if (button) this.finger.tap(button);
  }

  private arrive(): void {
    const [arrive] = this.coming.splice(this.below(this.coming.length), 1);
    arrive?.(this.below(4) === 0);
  }

  private call(what: string, isDue = false): () => void {
    const call = { what, count: 0, isDue };
    this.calls.push(call);
    return () => call.count++;
  }

  private items(count: number, ID = 0): { ID: number; Counts: number }[] {
    return Array.from({ length: count }, () => ({ ID, Counts: 1 + this.below(1000) }));
  }

  private below(end: number): number {
    return Math.floor(((this.random() + 1) / 2) * end);
  }

  private pick<T>(from: readonly T[]): T {
    return from[this.below(from.length)] as T;
  }
}

const errors: unknown[] = [];

beforeAll(async () => {
  const more: Record<string, Prefab> = { 'Toast/reconnectTip': reconnectTip, 'Win1/Win1Loading': Win1Loading };
  for (const layer of layers) for (const [name, prefab] of Object.entries(windows)) more[`Win${layer}/${name}`] = prefab;
  await loadWindows({ ...more, 'scene/ViewMain': scene, 'scene/ViewLogin': scene, 'scene/ViewFishing': room });

  const load = assets.load.bind(assets);
  const get = assets.get.bind(assets);
  assets.load = (kind, path, done) => {
    if (kind === 'prefab') session.load(path, () => load(kind, path, done), done as Loaded<unknown>);
    else load(kind, path, done);
  };
  assets.get = (kind, path) => (kind === 'prefab' && !session.has(path) ? null : get(kind, path));
  SocketMananger.send = () => true;
  SocketMananger.disconnect = () => {};
  console.debug = () => {};
  reportErrorsTo((error) => {
    if (!(error instanceof Fault)) errors.push(error);
  });
  gamestate.changeState(GameState.fishing);
});
afterAll(() => stage.scene?.destroy());

test('in whatever order things open, close and fail, the screen is free in the end, and each award and callback comes once', async () => {
  for (let seed = firstSeed; seed < firstSeed + runs; seed++) {
    session = new Session(seed);
    stage.show('ViewMain', scene.instantiate());
    for (let i = 0; i < 50; i++) {
      session.act();
      session.wait();
    }
    session.calmDown();
    await arrival();
    expect({ ...session.faults(), errors }, `SEED=${seed}`).toEqual({
      isBlocked: false,
      left: [],
      rooms: 0,
      calls: [],
      gold: 0,
      errors: [],
    });
  }
}, 0);
