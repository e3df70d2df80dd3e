import { CannonData } from '#data/CannonData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { getAngleByPos, limitAngleRange, rad } from '#GameUtils/angles';
import { G } from '#GameUtils/G';
import type { GameFireResp } from '../../../../.cache/proto/schema';
import type { Room } from '../room/parts';
import { bareCannon, bulletPicture } from '../shots/arms';
import { numbersOfShot, sideAngle } from '../shots/spread';
import { soundAt } from './earshot';

/** What firing needs of a seat. */
interface FiringSeat {
  readonly isSelf: boolean;
  /** What its cannon turns about, on the screen. */
  readonly cannonPoint: Point;
  /** Degrees on the screen, clockwise from straight up. */
  setCannoeRotation(degrees: number): void;
  /** Calls back when the shot leaves the barrel. */
  fire(release: () => void): void;
}

/** From the point that a cannon turns about to its mouth. */
const barrel = 96;
/** Its number, and those that others' ordinary shots don't come from: the rocket, and the launcher of bomb heads. */
const laser = 40;
const silent: readonly number[] = [30, laser, 60];

/** Fires the cannons at the table: the own one where the player points, the others as the server tells. */
export class SeatFiring {
  /** The own cannon is the laser. */
  get isjgping(): boolean {
    return GameSceneData.getSpecialPaoId(GameSceneData.getUserChairId()) === laser;
  }

  /** `seatOf` gives none for a chair that nobody sits on. */
  constructor(
    private readonly room: Room,
    private readonly seatOf: (chair: Chair) => FiringSeat | null,
    private readonly ownSeat: () => FiringSeat | null,
  ) {}

  /** Somebody has sat down, or taken another cannon: loads what its first shot will show and sound like. */
  prepare(chair: number): void {
    const cannon = GameSceneData.getPaoId(chair) ?? 0;
    this.room.nets.prepare(cannon);
    assets.preload('frame', bulletPicture(bareCannon(cannon), GameSceneData.getPaoTimes(chair)));
    AudioManager.preload([soundOf(chair)]);
  }

  /** The own cannon. Its shot leaves it a moment later. */
  doShoot(point: Point): void {
    const seat = this.ownSeat();
    if (!seat) return;
    const angle = aim(seat, point);
    const own = GameSceneData.getUserChairId() ?? 0;
    seat.fire(() => {
      const from = mouth(seat, angle);
      if (this.room.games.fire(own, from, angle)) return;
      this.room.shooting.onShoot(from, angle);
      playShot(own);
    });
  }

  doRotCannon(point: Point): void {
    const seat = this.ownSeat();
    if (seat) aim(seat, point);
  }

  /** Another seat's shot. The own bullets fly already. */
  onGameFire(shot: GameFireResp): void {
    const { ChairID: chair = 0, Angle = 0 } = shot;
    const seat = this.seatOf(chair);
    if (!seat || seat.isSelf || !this.room.bullets.chkCanShoot()) return;
    if (silent.includes(GameSceneData.getSpecialPaoId(chair) ?? 0)) return;
    const angle = turn(seat, chair, Angle / G.BulletAngleConverTo - 270);
    seat.fire(() => {
      this.release(shot, mouth(seat, angle), angle);
      playShot(chair);
    });
  }

  /** The shot of a special cannon, which the server tells apart. */
  fireAt(chair: number, degrees: number): void {
    const seat = this.seatOf(chair);
    if (!seat) return;
    const angle = turn(seat, chair, degrees);
    seat.fire(() => this.room.games.fire(chair, mouth(seat, angle), angle));
  }

  private release(
    { ChairID = 0, BulletID, Speed = 0, FishID = 0, Help = false, Double = false }: GameFireResp,
    from: Point,
    angle: number,
  ): void {
    const { fish, bullets } = this.room;
    const fishId = fish.getFishById(FishID).some((one) => one.chkIsLive()) ? FishID : null;
    // All bullets of such a shot go by the number of its middle one.
    const number = BulletID.find((id) => id % numbersOfShot === 0) ?? 0;
    for (const id of BulletID) {
      const heading = angle + sideAngle(id, fishId !== null);
      bullets.addFirendBullet(from, heading, number, Speed / G.BulletSpeedConverTo, fishId, ChairID, Help, Double);
    }
  }
}

/** Turns a cannon to where its player sees it turned, and tells that as it is seen here. */
function turn(seat: FiringSeat, chair: number, degrees: number): number {
  const angle = degrees + (GameSceneData.getViewChairId(chair) >= 2 ? 180 : 0);
  seat.setCannoeRotation(angle);
  return angle;
}

/** Turns the own cannon, and tells how far. */
function aim(seat: FiringSeat, point: Point): number {
  const angle = limitAngleRange(getAngleByPos(seat.cannonPoint, point));
  seat.setCannoeRotation(angle);
  return angle;
}

function mouth({ cannonPoint: { x, y } }: FiringSeat, angle: number): Point {
  return { x: x + Math.sin(rad(angle)) * barrel, y: y + Math.cos(rad(angle)) * barrel };
}

function playShot(chair: Chair): void {
  soundAt(chair, soundOf(chair));
}

function soundOf(chair: Chair): string {
  return CannonData.getCannonCfg(GameSceneData.getPaoId(chair) ?? 0)?.BulletSound || AudioManager.GAME_SFX.fashe;
}
