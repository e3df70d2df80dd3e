import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { sayPeriod } from '../activities/ActivityTab';
import type { FestivalTab } from './FestivalWindow';

/** A page of a festival's window. It shows from when to when its part of the festival runs. */
export abstract class FestivalPage extends PageBase {
  readonly period!: Label;

  setTab({ time }: FestivalTab): void {
    if (time) sayPeriod(this.period, time);
  }
}
