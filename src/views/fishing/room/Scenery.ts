import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Action } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { report } from '#engine/report';
import { Sea } from '#GamePrefab/Sea';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { GreatFish } from '#rules/GreatFish';
import { type Rooms, usualRooms } from '#rules/rooms';
import { middle } from '../effects/placeOfCatch';
import { showPrefab } from '../effects/showPrefab';
import type { Follower } from './Followers';
import { FuncFishing } from './FuncFishing';
import { SeaOver, type World } from './SeaOver';

/** The seas that a room can change to. */
export const SceneType = { DEFULT: 0, KULOU: 1, DRAGON: 2, PALACE: 3 } as const;
export type SceneType = (typeof SceneType)[keyof typeof SceneType];

/** The music of each room. The first row that matches is used. Null means that the music doesn't change. */
const music: readonly { rooms: Rooms; track: string | null }[] = [
  { rooms: usualRooms(1), track: 'bg/bgm_3' },
  { rooms: usualRooms(2), track: 'bg/bgm_4' },
  { rooms: usualRooms(3), track: 'bg/bgm_2' },
  { rooms: [['temple', 1]], track: 'bg/bgm_machine' },
  { rooms: [['temple']], track: 'bg/xyjb_bgm' },
  { rooms: [['riches']], track: 'bg/battle_bgm' },
  { rooms: [['deepsea']], track: 'dragon_bgm' },
  { rooms: [['bootybay'], ['jewel']], track: null },
];
const usualTrack = 'bg/bgm_1';
/** The music of the seas that a room can change to. */
const changed: Readonly<Record<number, string | null>> = {
  [SceneType.KULOU]: 'bg/scene1/bgm1',
  [SceneType.DRAGON]: 'bg/L_Bgm1',
  [SceneType.PALACE]: 'bg/LGNVBGM1',
};

/** Bosses of the temple that have a sea of their own. */
const worlds: Readonly<Record<number, World>> = {
  [GreatFish.Marshal]: { name: 'camp', skeleton: 'res/temple/ani/by_sgbg' },
  [GreatFish.LadySkeleton]: { name: 'valley', skeleton: 'res/temple/fishani/by_bg4', picture: 'res/temple/fishani/by_bg4_1' },
};

/** Represents the scene among the kinds of fish in `owners`. */
const scene = 0;

/** The sea behind the fish, its music, and the shaking of the screen. */
export class Scenery implements Follower {
  type: SceneType = SceneType.DEFULT;
  /** The kinds of great fish that want another sea than the room's, and `scene`, in the order in which they came. */
  private owners: readonly number[] = [];
  private readonly over: SeaOver;

  /** `camera` holds everything that shakes. `cont` holds everything that covers the room's own sea. */
  constructor(
    private readonly camera: Node,
    private readonly cont: Node,
  ) {
    this.over = new SeaOver(cont);
    LNotificationCenter.addObserver(cont, NotifyKey.ON_SEA_MOOD, (mood: number) => this.over.light(mood));
  }

  /** Shows the room's own sea. If its pictures can't be loaded, the room can still be played. */
  show(): void {
    const sea = FuncCfg.getSea(GameSceneData.getCacheRoomInfo() ?? {});
    const shown = sea && this.camera.getComponentInChildren(Sea)?.show(sea);
    shown?.catch((error) => report(error, 'sea'));
  }

  begins(): void {
    this.changeTo(SceneType.DEFULT, []);
  }

  changes(sea: SceneType): void {
    this.changeTo(sea);
    showPrefab(this.cont, 'room/seaChange', middle());
    this.chkMusic();
  }

  private changeTo(type: SceneType, owners = this.owners): void {
    this.type = type;
    const others = owners.filter((one) => one !== scene);
    this.owners = type === SceneType.DEFULT ? others : [...others, scene];
    if (type === SceneType.DEFULT) this.over.light(0);
    this.changBackGround();
  }

  /** Called when a great fish has come that may have a sea of its own, or when the last one of its kind has gone. */
  outBossChangeBg(isThere: boolean, kind: number): void {
    if (!isThere && !this.owners.includes(kind)) return;
    const others = this.owners.filter((one) => one !== kind);
    this.owners = isThere ? [...others, kind] : others;
    this.changBackGround();
  }

  /** Shows the sea of the owner that came last, or the room's own sea if there is none. */
  private changBackGround(): void {
    if (GameSceneData.isLittleGame()) return;
    const seas = FuncCfg.findCfg('CfgSea');
    const seaOf = (owner: number) =>
      owner === scene ? seas.find((sea) => sea.scene === this.type) : (worlds[owner] ?? seas.find(({ kinds }) => kinds.includes(owner)));
    const sea = this.owners.map(seaOf).findLast(Boolean);
    this.over.show(sea === FuncCfg.getSea(GameSceneData.getCacheRoomInfo() ?? {}) ? undefined : sea);
  }

  chkMusic(): void {
    const track = this.music();
    if (track) AudioManager.music(track);
  }

  shakeScreen(times = 1): void {
    this.shake(FuncFishing.shakeScreen(times));
  }

  shakeScreenAct(): void {
    this.shake(FuncFishing.getShakeAct());
  }

  private music(): string | null {
    if (this.type !== SceneType.DEFULT) return changed[this.type] ?? null;
    const row = music.find(({ rooms }) => GameSceneData.isIn(rooms));
    return row ? row.track : usualTrack;
  }

  /** Shakes the screen. It starts from the resting place each time, so that the camera never drifts away. */
  private shake(action: Action): void {
    const { camera } = this;
    camera.stopAllActions();
    camera.setPosition(0, 0);
    camera.runAction(action);
  }
}
