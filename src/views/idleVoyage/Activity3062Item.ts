import type { Countdown } from '#common/counters/Countdown';
import { Mgr } from '#common/Mgr';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';
import { back, inPort, sailing } from '#rules/idleVoyage';

export type Ship = ResponseOf<'GuaJiInfoResp'>['ShipInfo'][number];

/** How much higher the ship is drawn at the end of its voyage. */
const rise = 26;

/** One of the idle voyage's three ships. It shows where the ship is, how long its voyage still takes, and what it has brought. */
export class Activity3062Item extends Component {
  readonly ani!: Skeleton;
  readonly state!: Faces;
  readonly choosed!: Node;
  readonly baoxiang!: Node;
  readonly timeLab!: Countdown;
  readonly numLab!: Label;
  /** Called when the ship's voyage is over. */
  home: () => void = () => {};

  private ship: Ship = { SelectInfo: [] };
  private until = 0;

  setItemInfo(ship: Ship): void {
    const { ShipID = 1, State = inPort, Countdown: left = 0, FinishScore = 0, BoxCount = 0 } = ship;
    this.ship = ship;
    this.state.shown = `${State}`;
    this.baoxiang.active = State === back && BoxCount > 0;
    this.ani.setSkin(`${ShipID}`);
    this.ani.setAnimation(0, `${ShipID}-${State}`, true);
    this.numLab.string = `+${fullNumber(FinishScore)}`;
    this.until = GlobalTimer.getServerTimeM() + left;
    if (State === sailing) this.timeLab.count(this.until, () => this.home());
    this.place();
  }

  override update(): void {
    if (this.ship.State === sailing) this.place();
  }

  onBaoXiangClicked(): void {
    Mgr.showWin3('Win3GuaJiAwards', (_window, script) => script.setWinInfo(1, this.ship));
  }

  private place(): void {
    const { State, SelectInfo, UserSelectID } = this.ship;
    const { Hours = 24 } = SelectInfo.find(({ SelectID }) => SelectID === UserSelectID) ?? {};
    const left = (this.until - GlobalTimer.getServerTimeM()) / (Hours * 3600);
    const part = State === sailing ? 1 - Math.min(1, Math.max(0, left)) : Number(State === back);
    this.ani.node.y = this.berth + rise * part;
  }

  /** The ship's y in the port. */
  private berth = 0;

  override onLoad(): void {
    this.berth = this.ani.node.y;
  }
}
