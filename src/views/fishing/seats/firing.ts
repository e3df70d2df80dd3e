import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { GameFireResp } from '../../../../.cache/proto/schema';
import { CannonData } from '../../../data/CannonData';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { getAngleByPos, limitAngleRange, rad } from '../../../GameUtils/func/angles';
import { G } from '../../../GameUtils/G';
import type { Room } from '../room/parts';
import { numbersOfShot, sideAngle } from '../shots/spread';

/** A seat's cannon, as its shots need it. */
export interface FiringCannon {
  /** Its origin is the point that the cannon turns about. */
  readonly node: Node;
  /** The moment in which the shot leaves it. */
  onRelease: (() => void) | null;
  /** Degrees from straight ahead, clockwise. */
  turn(degrees: number): void;
  fire(): void;
}

/** From the point that a cannon turns about to its mouth. */
const barrel = 96;
/** Strength of other seats' shots beside the own ones. */
const othersVolume = 0.35;

/** Fires the cannons at the table: the own one where the player points, the others as the server tells. */
export class Firing {
  /** Where the own cannon fires, in degrees clockwise from straight up. */
  private angle4 = 0;
  /** The shots that the other cannons are firing, by chair. */
  private readonly shots: (GameFireResp | undefined)[] = [];

  constructor(
    private readonly room: Room,
    private readonly cannonOf: (chair: number) => FiringCannon | null,
  ) {}

  /** For a cannon that has just been set up. */
  arm(chair: number, cannon: FiringCannon): void {
    this.room.nets.prepare(GameSceneData.getPaoId(chair) ?? 0);
    cannon.onRelease = () => (GameSceneData.isOwnChair(chair) ? this.releaseOwn(cannon) : this.release(chair, cannon));
  }

  /** The own cannon. Its shot leaves it a moment later. */
  doShoot(point: Point): void {
    const cannon = this.ownCannon;
    if (!cannon) return;
    this.angle4 = aim(cannon, point);
    cannon.fire();
  }

  doRotCannon(point: Point): void {
    if (this.ownCannon) aim(this.ownCannon, point);
  }

  /** Another seat's shot. The own bullets fly already. */
  onGameFire(shot: GameFireResp): void {
    const { ChairID: chair = 0 } = shot;
    const cannon = this.cannonOf(chair);
    if (GameSceneData.isOwnChair(chair) || !cannon || !this.room.bullets.chkCanShoot()) return;
    this.shots[chair] = shot;
    turn(cannon, angleOf(shot));
    cannon.fire();
  }

  private get ownCannon(): FiringCannon | null {
    const chair = GameSceneData.getUserChairId();
    return chair === null ? null : this.cannonOf(chair);
  }

  private releaseOwn(cannon: FiringCannon): void {
    this.room.control.onShoot(mouth(cannon, this.angle4), this.angle4);
    playShot(GameSceneData.getUserChairId());
  }

  private release(chair: number, cannon: FiringCannon): void {
    const shot = this.shots[chair];
    if (!shot) return;
    const { BulletID, Speed = 0, FishID = 0, Help = false, Double = false } = shot;
    const isAcross = GameSceneData.getViewChairId(chair) >= 2;
    const angle = angleOf(shot) + (isAcross ? 180 : 0);
    const fishId = this.room.fish.getFishById(FishID).some((fish) => fish.chkIsLive()) ? FishID : null;
    // The server counts the bullets of others' shots by the middle one.
    const counted = BulletID.find((id) => id % numbersOfShot === 0) ?? 0;
    const from = mouth(cannon, angle);
    for (const id of BulletID) {
      const heading = angle + sideAngle(id, fishId !== null);
      this.room.bullets.addFirendBullet(from, heading, counted, Speed / G.BulletSpeedConverTo, fishId, chair, Help, Double);
    }
    playShot(chair, othersVolume);
  }
}

/** Degrees from the seat's straight ahead. */
function angleOf({ Angle = 0 }: GameFireResp): number {
  return Angle / G.BulletAngleConverTo - 270;
}

/** Turns the own cannon, and tells how far. */
function aim(cannon: FiringCannon, point: Point): number {
  const angle = limitAngleRange(getAngleByPos(pivot(cannon), point));
  turn(cannon, angle);
  return angle;
}

function turn(cannon: FiringCannon, angle: number): void {
  cannon.turn(angle > 180 ? angle - 360 : angle);
}

function pivot({ node }: FiringCannon): Point {
  return node.convertToWorldSpace({ x: 0, y: 0 });
}

function mouth(cannon: FiringCannon, angle: number): Point {
  const { x, y } = pivot(cannon);
  return { x: x + Math.sin(rad(angle)) * barrel, y: y + Math.cos(rad(angle)) * barrel };
}

function playShot(chair: number | null, volume = 1): void {
  const row = CannonData.getCannonCfg(GameSceneData.getPaoId(chair) ?? 0);
  AudioManager.sound(row?.BulletSound || AudioManager.GAME_SFX.fashe, false, volume);
}
