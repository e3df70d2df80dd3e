import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import type { GameFireResp, SendBombResp, UserInfoPush } from '../../../../.cache/proto/schema';
import { GameSceneData } from '../../../data/room/GameSceneData';
import type { Chair } from '../../../data/room/state';
import type { Part, Room, Seats } from '../room/parts';
import { besideCannon, placeOf, seatPlace } from '../room/seatPlaces';
import { SeatFiring } from './firing';
import type { ModulePlayerView } from './ModulePlayerView';

/** The four seats around the table. */
export class ModuleFishUInfoLayer extends Component implements Part, Seats {
  /** By view chair: the own seat is always at the bottom. */
  seats!: ModulePlayerView[];

  private firing!: SeatFiring;
  private width = 0;

  join(room: Room): void {
    this.firing = new SeatFiring(
      room,
      (chair) => this.takenSeat(chair),
      () => this.takenSeat(GameSceneData.getUserChairId()),
    );
  }

  get isjgping(): boolean {
    return this.firing.isjgping;
  }

  override update(): void {
    if (stage.width !== this.width) this.arrange();
  }

  /** Shows who sits on a chair, and with what. */
  crtPlayerInfoView(chair: number, _entering: boolean): void {
    const seat = this.seatAt(chair);
    const player = GameSceneData.getPlayerData(chair);
    if (player) seat.crtPlayerCannonView(player);
    else seat.crtWaitEnter();
  }

  onUserInfoPush({ ChairID = 0 }: UserInfoPush): void {
    this.crtPlayerInfoView(ChairID, false);
  }

  onUserDataRefresh(): void {
    for (const seat of this.seats) seat.onUserDataRefresh();
  }

  doShoot(side: string, point: Point): void {
    if (side === 'left') this.firing.doShoot(point);
  }

  doRotCannon(_side: string, point: Point): void {
    this.firing.doRotCannon(point);
  }

  onGameFire(message: GameFireResp): void {
    this.firing.onGameFire(message);
  }

  onSendBombBack(message: SendBombResp): void {
    this.firing.onSendBombBack(message);
  }

  getCannonWorldPos(chair: number): Point | null {
    return this.seatAt(chair).cannonPoint;
  }

  getIconWorldPos(chair: number, kind: 0 | 1 | 2): Point {
    const seat = this.takenSeat(chair);
    if (!seat) return { x: 0, y: 0 };
    if (kind === 0) return seat.cannonPoint;
    const { upIcon, dwIcon } = seat.plate;
    return (kind === 1 ? upIcon : dwIcon).node.convertToWorldSpace({ x: 0, y: 0 });
  }

  getPlayerViewPosOffset(chair: number, dx: number, dy: number): Point | null {
    return this.takenSeat(chair) && besideCannon(chair, dx, dy);
  }

  doCoinAni(chair: number): void {
    this.takenSeat(chair)?.plate.pulse();
  }

  doCoinAddAni(_amount: number, chair: number): void {
    this.takenSeat(chair)?.plate.pulseNumber();
  }

  crtQicaiJinliTip(_times: number, _chair: number, _fishId?: number, _kindId?: number, done?: () => void): void {
    done?.();
  }

  crtBossInfoNode(_seconds: number | null): void {}

  crtCharityTip(): void {}

  /** Seats keep their distance from the edges of the screen. */
  private arrange(): void {
    this.width = stage.width;
    for (let chair = 0; chair < this.seats.length; chair++) {
      const { x, y } = seatPlace(chair);
      this.seatAt(chair).place(placeOf(chair), { x, y: y - stage.height });
    }
  }

  private seatAt(chair: number): ModulePlayerView {
    return this.seats[GameSceneData.getViewChairId(chair)] as ModulePlayerView;
  }

  private takenSeat(chair: Chair): ModulePlayerView | null {
    const seat = chair === null || chair === undefined ? null : this.seatAt(chair);
    return seat && !seat.freeTag ? seat : null;
  }
}
