import { AppConfig } from '#cfg/AppConfig';
import { Component } from '#engine/Component';
import { consoleLog } from '#GameUtils/consoleLog';

/** Platforms that show buttons of their own above a part of the screen. */
const covering = [10002, 10005, 10013, 10031, 10041];

/** Moves its node away from the platform's own buttons. */
export class PosFit extends Component {
  /** How far the node moves to the left. */
  xMoveDistance = 0;
  /** How far the node moves down. */
  yMoveDistance = 0;

  override onLoad(): void {
    if (!this.isNeedMove()) return;
    const { node, xMoveDistance, yMoveDistance } = this;
    node.x -= xMoveDistance;
    node.y -= yMoveDistance;
    consoleLog('PosFit', node.x, node.y, xMoveDistance, yMoveDistance);
  }

  isNeedMove(): boolean {
    return covering.includes(AppConfig.release.APP_PLAT);
  }
}
