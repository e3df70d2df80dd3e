import type { Point } from '#engine/Matrix';
import type { GameFireResp, SendBombResp } from '../../../../.cache/proto/schema';
import type { Chair } from '../../../data/room/state';
import { getAngleByPos, limitAngleRange } from '../../../GameUtils/func/angles';
import { G } from '../../../GameUtils/G';
import type { Room } from '../room/parts';
import type { ModulePlayerView } from './ModulePlayerView';

/** What the cannons of the seats fire: own shots, and those that the server tells of. */
export class SeatFiring {
  /** The own laser cannon fires. */
  isjgping = false;

  /** `seatOf` gives none for a chair that nobody sits on. */
  constructor(
    private readonly room: Room,
    private readonly seatOf: (chair: Chair) => ModulePlayerView | null,
    private readonly ownSeat: () => ModulePlayerView | null,
  ) {}

  doRotCannon(point: Point): void {
    const seat = this.ownSeat();
    if (seat && !this.isjgping) seat.setCannoeRotation(limitAngleRange(getAngleByPos(seat.cannonPoint, point)));
  }

  doShoot(point: Point): void {
    const seat = this.ownSeat();
    if (!seat) return;
    const from = seat.cannonPoint;
    const angle = limitAngleRange(getAngleByPos(from, point));
    seat.setCannoeRotation(angle);
    seat.fire(() => this.room.control.onShoot(from, angle));
  }

  onGameFire({ ChairID, Angle = 0 }: GameFireResp): void {
    const seat = this.seatOf(ChairID);
    if (!seat || seat.isSelf) return;
    seat.setCannoeRotation(Angle / G.BulletAngleConverTo - 270 + (seat.at.isTop ? 180 : 0));
    seat.fire(() => {});
  }

  onSendBombBack(_message: SendBombResp): void {}
}
