import { WinterPart, winterTasks } from '#rules/winter';
import { WinterSteps } from './WinterSteps';

/** What is to be done in the rooms while the festival runs. */
export class WinterTasks extends WinterSteps {
  protected readonly part = WinterPart.tasks;

  override onLoad(): void {
    this.asks('DoubleDanInfoReq', ({ CatchFishInfo }) => this.fill(winterTasks, CatchFishInfo), { InfoType: this.part });
    this.earns('DoubleDanGetAwardReq');
  }
}
