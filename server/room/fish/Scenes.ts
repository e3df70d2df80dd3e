import { type Scene, scenes } from '../balance/tables';
import type { Finales } from '../bosses/Finales';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Fish } from './Fish';

const sceneOf = ({ swimmer }: Fish) => scenes.find(({ bosses }) => bosses.includes(swimmer.kind.kind));

/** Some bosses bring a sea of their own: the table changes to it when one comes, and back when it has gone. */
export class Scenes {
  private current?: Omit<Scene, 'bosses'>;
  /** It stays until whoever holds it lets go. */
  private held?: Omit<Scene, 'bosses'>;
  /** When the scene's boss was last there. */
  private seen = 0;

  constructor(private readonly table: TableForParts & { readonly finales: Finales }) {}

  /** Before a school is told: the others make room for a boss with a scene. */
  welcome(school: readonly Fish[]): void {
    const scene = school.map(sceneOf).find(Boolean);
    if (scene) this.change(scene, (fish) => school.includes(fish) || fish.swimmer.role === 'boss' || sceneOf(fish) !== undefined);
  }

  /** The sea isn't the room's own. */
  get isChanged(): boolean {
    return this.current !== undefined;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    if (!this.current) return;
    const { sea, finales } = this.table;
    const left = this.held ?? [...sea.all(), ...finales.fish].map(sceneOf).findLast(Boolean);
    if (left === this.current) this.seen = now;
    else if (now >= this.seen + this.current.lingers * 1000) this.change(left, () => true);
  }

  /** To someone who comes in the middle of it. */
  show(seat: Seat): void {
    if (this.current) seat.send('ChangeSceneResp', this.message());
  }

  /** Somebody has the sea for a while, not only a fish. Without a scene that is over. */
  hold(scene?: Omit<Scene, 'bosses'>): void {
    this.held = scene;
    if (scene) this.change(scene, () => false);
  }

  private change(scene: Omit<Scene, 'bosses'> | undefined, stays: (fish: Fish) => boolean): void {
    if (scene === this.current) return;
    this.current = scene;
    this.seen = this.table.clock.now();
    this.table.sea.changeTo(scene ? { small: scene.small, middling: scene.middling } : {}, stays);
    this.table.tell('ChangeSceneResp', this.message());
  }

  private message() {
    const kinds = this.table.sea.all().map(({ swimmer }) => swimmer.kind.kind);
    return { SceneID: this.current?.scene ?? 0, RetainFishID: [...new Set(kinds)] };
  }
}
