import { LNotificationCenter } from '../GameUtils/LNotificationCenter';
import { NotifyKey } from '../GameUtils/NotifyKey';
import { type HallBtnRow, HallBtnType } from './hallButtons';
import { UserConfigData } from './UserConfigData';

let rows: readonly HallBtnRow[] = [];

/** The table of the lobby's buttons. */
export const HallBtnManager = {
  /** Takes it from the channel's controller, which has just arrived. */
  setJson(): void {
    rows = UserConfigData.getControllerByKey<HallBtnRow[]>('ButtonConfig');
    LNotificationCenter.postNotification(NotifyKey.hallButtonsArrived);
  },

  /** The buttons of a bar in their order. */
  getConfigBySection(section: number): HallBtnRow[] {
    return rows.filter((row) => row.Section === section && row.Type !== HallBtnType.inside).sort((a, b) => a.Order - b.Order);
  },

  getConfigById(id: number | string): HallBtnRow | null {
    return rows.find((row) => row.Id === Number(id)) ?? null;
  },
};
