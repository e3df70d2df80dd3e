import { playStrip } from '#common/animations/strips';
import { setSpriteFrame } from '#common/res/loading';
import { call, moveTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { getAngleByPos, rad } from '#GameUtils/angles';
import { G } from '#GameUtils/G';
import { middle, placeOfCatch } from '../effects/placeOfCatch';
import type { Fishes, Room } from '../room/parts';
import { placeOf } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';

const atlas = 'res/ui/zhadantou';
/** How far the bomb head rises beyond the screen, and the seconds that it needs for that. */
const above = 200;
const rises = 1;
/** Units per frame, and the distance from the fish at which the bomb head has arrived. */
const speed = 20;
const near = 25;
const flameAt = -110;

/** A flying bomb head. It leaves the screen above the seat that has thrown it, then comes down onto its fish. */
export class ModuleZhaDanTouFly extends Component {
  fishes!: Pick<Fishes, 'getWorldPos'>;
  fishId = 0;
  dives!: () => void;
  /** Called with the point of the screen where the bomb head has hit its fish. */
  arrived!: (place: Point) => void;
  private isHoming = false;
  private last: Point = middle();

  /** Starts the flight. `away` is the point of the screen to which the bomb head rises first. */
  playDanTouAni(away: Point): void {
    const { node } = this;
    const to = node.parent?.convertToNodeSpace(away) ?? away;
    node.runAction(
      sequence(
        moveTo(rises, to.x, to.y),
        call(() => {
          this.isHoming = true;
          this.dives();
          this.show('l_shot_25_1');
        }),
      ),
    );
  }

  override onLoad(): void {
    this.show('l_shot_25_0');
    const flame = new Node('flame');
    flame.y = flameAt;
    this.node.addChild(flame, -1);
    playStrip(flame.addComponent(Sprite), atlas, 'l_e25_fire', 1, { loops: true, seconds: 1 / 15 });
  }

  override update(dt: number): void {
    if (!this.isHoming) return;
    const { node, fishes, fishId } = this;
    const seen = fishes.getWorldPos(fishId);
    // If the fish has left, the bomb head hits the place where it was last seen.
    if (seen.x > -1000) this.last = seen;
    const target = node.parent?.convertToNodeSpace(this.last) ?? this.last;
    const heading = getAngleByPos(node, target);
    const way = speed * G.FRAMERATE * dt;
    if (Math.hypot(target.x - node.x, target.y - node.y) <= Math.max(near, way)) {
      this.isHoming = false;
      this.arrived(this.last);
      node.destroy();
      return;
    }
    node.setPosition(node.x + Math.sin(rad(heading)) * way, node.y + Math.cos(rad(heading)) * way);
    node.rotation = heading;
  }

  private show(picture: string): void {
    setSpriteFrame(this.getComponent(Sprite) as Sprite, `${atlas}/${picture}`);
  }
}

export function flyBomb({ high, seats, fish }: Room, chair: number, fishId: number, arrived: (place: Point) => void): void {
  const { yuchangdantou, zhadantou } = AudioManager.GAME_SFX;
  const sound = (path: string) => soundAt(chair, path);
  const from = seats.getCannonWorldPos(chair) ?? middle();
  const { isTop } = placeOf(chair);
  const node = new Node('bomb');
  node.addComponent(Sprite);
  node.rotation = isTop ? 180 : 0;
  node.position = high.plates.convertToNodeSpace(from);
  const flight = node.addComponent(ModuleZhaDanTouFly);
  Object.assign(flight, { fishes: fish, fishId, arrived, dives: () => sound(zhadantou), last: placeOfCatch(fish, fishId) });
  high.plates.addChild(node);
  sound(yuchangdantou);
  flight.playDanTouAni({ x: from.x, y: isTop ? -above : stage.height + above });
}
