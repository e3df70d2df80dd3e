/*
 * Shows the festival's tasks as a list of steps and sets the page's red point. The inherited fill
 * has to run before the red point is set, because it updates waits.
 */
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { WinterPart, winterTasks } from '#rules/winter';
import { WinterSteps } from './WinterSteps';

/** Tasks that can be done in the rooms during the festival. */
export class WinterTasks extends WinterSteps {
  protected readonly part = WinterPart.tasks;

  override onLoad(): void {
    this.asks(
      'DoubleDanInfoReq',
      ({ CatchFishInfo }) => {
        this.fill(winterTasks, CatchFishInfo);
        RedPointManager.productPointInfo('hzjActive', this.waits, this.part);
      },
      { InfoType: this.part },
    );
    this.earns('DoubleDanGetAwardReq');
  }
}
