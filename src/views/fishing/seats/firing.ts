import type { GameFireResp } from '#cache/proto/schema';
import { CannonData } from '#data/CannonData';
import { SpecialCannon } from '#data/room/cannons';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { getAngleByPos, limitAngleRange, rad } from '#GameUtils/angles';
import { G } from '#GameUtils/G';
import type { Room } from '../room/parts';
import { bareCannon, bulletPicture } from '../shots/arms';
import { numbersOfShot, sideAngle } from '../shots/spread';
import { soundAt } from './earshot';

/** A seat, as far as it is needed for firing. */
interface FiringSeat {
  readonly isSelf: boolean;
  /** The point on the screen around which the cannon turns. */
  readonly cannonPoint: Point;
  /** Turns the cannon. `degrees` is the direction on the screen, clockwise from straight up. */
  setCannoeRotation(degrees: number): void;
  /** Fires the cannon. `release` is called when the shot leaves the barrel. */
  fire(release: () => void): void;
}

/** The distance from the point around which a cannon turns to the end of its barrel. */
const barrel = 96;

/** Fires the cannons at the table: the player's own where the player touches, the others as the server says. */
export class SeatFiring {
  /** Whether the player's cannon is the laser at the moment. */
  get isjgping(): boolean {
    return GameSceneData.getSpecialPaoId(GameSceneData.getUserChairId()) === SpecialCannon.Laser;
  }

  /** `seatOf` returns null for a free chair. */
  constructor(
    private readonly room: Room,
    private readonly seatOf: (chair: Chair) => FiringSeat | null,
    private readonly ownSeat: () => FiringSeat | null,
  ) {}

  /** Loads the pictures and sounds of a chair's first shot. Called when a player has sat down or changed the cannon. */
  prepare(chair: number): void {
    const cannon = GameSceneData.getPaoId(chair) ?? 0;
    this.room.nets.prepare(cannon);
    assets.preload('frame', bulletPicture(bareCannon(cannon), GameSceneData.getPaoTimes(chair)));
    AudioManager.preload([soundOf(chair)]);
  }

  /** Fires the player's cannon. The shot leaves the barrel a moment later. */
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

  /** Fires another player's cannon. The player's own shots are ignored, because their bullets already fly. */
  onGameFire(shot: GameFireResp): void {
    const { ChairID: chair = 0, Angle = 0 } = shot;
    const seat = this.seatOf(chair);
    if (!seat || seat.isSelf || !this.room.bullets.chkCanShoot()) return;
    // Special cannons fire no ordinary bullets.
    if ((GameSceneData.getSpecialPaoId(chair) ?? 0) in SpecialCannon) return;
    // In messages, straight up is 270 degrees.
    const angle = turn(seat, chair, Angle / G.BulletAngleConverTo - 270);
    seat.fire(() => {
      this.release(shot, mouth(seat, angle), angle);
      playShot(chair);
    });
  }

  /** Fires a special cannon. The server has a message of its own for its shots. */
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
    // All bullets of such a shot get the number of the middle one.
    const number = BulletID.find((id) => id % numbersOfShot === 0) ?? 0;
    for (const id of BulletID) {
      const heading = angle + sideAngle(id, fishId !== null);
      bullets.addFirendBullet(from, heading, number, Speed / G.BulletSpeedConverTo, fishId, ChairID, Help, Double);
    }
  }
}

/** Turns a cannon. `degrees` is the direction that its own player sees. Returns the direction that is seen on this screen. */
function turn(seat: FiringSeat, chair: number, degrees: number): number {
  const angle = degrees + (GameSceneData.getViewChairId(chair) >= 2 ? 180 : 0);
  seat.setCannoeRotation(angle);
  return angle;
}

/** Turns the player's cannon to a point and returns the direction. */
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
