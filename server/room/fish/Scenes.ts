import { type Scene, scenes } from '../balance/tables';
import type { Finales } from '../bosses/Finales';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Fish } from './Fish';

const sceneOf = ({ swimmer }: Fish) => scenes.find(({ bosses }) => bosses.includes(swimmer.kind.kind));

/** Some bosses bring a sea of their own. The table changes to it when such a boss comes, and back when he has gone. */
export class Scenes {
  private current?: Omit<Scene, 'bosses'>;
  /** A scene that stays until `hold` is called again. */
  private held?: Omit<Scene, 'bosses'>;
  /** When a boss of the current scene was last there. */
  private seen = 0;

  constructor(private readonly table: TableForParts & { readonly finales: Finales }) {}

  /** To be called before clients are told of a school. If it contains a boss with a scene, other fish make room for him. */
  welcome(school: readonly Fish[]): void {
    const scene = school.map(sceneOf).find(Boolean);
    if (scene) this.change(scene, (fish) => school.includes(fish) || fish.swimmer.role === 'boss' || sceneOf(fish) !== undefined);
  }

  /** Whether a scene has replaced the room's own sea. */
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

  /** Tells a player who sits down which scene it is. */
  show(seat: Seat): void {
    if (this.current) seat.send('ChangeSceneResp', this.message());
  }

  /** Changes to a scene that doesn't depend on a boss in the sea. Without a scene, ends it. */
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
